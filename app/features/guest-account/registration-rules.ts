/*
 * Holds the pattern for each typed text of a registration and tells whether a set of texts fulfils
 * them all.
 */
import { regexEmail, regexNoEmptyString, regexPassword, regexText } from '@/core/validations';

import type { Registration } from './types';

/** The pattern for each text. None may be blank. */
export const rules: Record<Exclude<keyof Registration, 'roleID'>, RegExp> = {
  name: regexText,
  nik: /^\d{16}$/,
  employeeId: regexNoEmptyString,
  email: regexEmail,
  password: regexPassword,
  partnerName: regexText,
  workplace: regexNoEmptyString,
};

export type Texts = Record<keyof typeof rules, string>;

export const areRight = (texts: Texts) => {
  // The wider type allows a lookup by the plain string keys that `Object.entries` returns.
  const typed: Record<string, string> = texts;
  return Object.entries(rules).every(
    ([name, rule]) => typed[name].trim() !== '' && rule.test(typed[name]),
  );
};
