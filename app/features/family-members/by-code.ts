/** Finds the entry of a list of choices: records may write its code in other letters, large or small. */
export const byCode =
  (wanted: string | undefined) =>
  ({ code }: { code?: string }) =>
    !!wanted && code?.toLowerCase() === wanted.toLowerCase();
