/** Finds the entry of a list by its code. Upper and lower case may differ between records and lists. */
export const byCode =
  (wanted: string | undefined) =>
  ({ code }: { code?: string }) =>
    !!wanted && code?.toLowerCase() === wanted.toLowerCase();
