/** Writes it as the backend wants it. Any closer to zero, a number would be written with an exponent. */
export const coordinateText = (value: number | string) =>
  String(typeof value === 'number' && Math.abs(value) < 1e-6 ? 0 : value);
