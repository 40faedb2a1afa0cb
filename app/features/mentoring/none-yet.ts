/** The backend refuses to list the sessions of somebody who has none, or has never been a mentor. */
export const NO_SESSIONS = [70004, 70005];
