let count = 0;

/** Grows with everything that is sent to the backend, since what a screen has loaded before may then be outdated. */
export const changeCount = () => count;

export const noteChange = () => void (count += 1);
