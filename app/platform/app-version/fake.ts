/**
 * Answers '2.9' unless a test sets another version or undefined.
 */
export const appVersion = jest.fn((): string | undefined => '2.9');
