import { shared } from './shared';

/** Which forms of the portal have been filled in, as "ayu/office-feedback". */
export const sentForms = shared(() => new Set<string>());
