const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Reads "?category=Health%20Tips&page=2". A name without "=" has no value. */
export const getParsedQueryParams = (query: string): Record<string, string | undefined> =>
  Object.fromEntries(
    query
      .replace(/^\?/, '')
      .split('&')
      .map((piece) => {
        const [name, ...value] = piece.split('=');
        return [decoded(name), value.length > 0 ? decoded(value.join('=')) : undefined];
      }),
  );

/** The value as it stands in the address, not decoded; undefined where there is none. */
export const parseUrlQuery = (name: string, address: string) =>
  new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1];
