/** A browser loads the newest one each time: there is nothing to update. */
export const appVersion = (): string | undefined => undefined;
