/** With its first letter in upper case; the rest stays as the server wrote it. */
export const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
