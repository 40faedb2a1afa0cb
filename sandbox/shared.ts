const kept = new Map<() => unknown, unknown>();

/**
 * What several features keep together until the sandbox is reset. A file of `records` says
 * `const seats = shared(() => new Map())`, and then reads and changes `seats()`.
 */
export const shared =
  <Value>(create: () => Value) =>
  () => {
    if (!kept.has(create)) kept.set(create, create());
    return kept.get(create) as Value;
  };

export const forgetShared = () => kept.clear();
