/** Error codes for users who have no sessions, or are not a mentor. */
export const NO_SESSIONS = [70004, 70005];
