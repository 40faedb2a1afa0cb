/** Browsers do without the phones' library, which every start would read. */
export const randomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));
