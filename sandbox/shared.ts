const kept = new Map<() => unknown, unknown>();

/**
 * What the backends of several features keep together: `const bookings = roomBookings()` in each of them, after
 * `export const roomBookings = shared(() => …)` in a file beside this one.
 */
export const shared =
  <Value>(create: () => Value) =>
  () => {
    if (!kept.has(create)) kept.set(create, create());
    return kept.get(create) as Value;
  };

export const forgetShared = () => kept.clear();
