import type { ConfigEntry } from './types';

const NUMBERS = ['EmergencyNo1', 'EmergencyNo2', 'EmergencyNo3'];

/** Whom to call and where to read on, as far as the company has set it. */
export const contactsIn = (config: ConfigEntry[]) => ({
  contactNumbers: NUMBERS.flatMap((wanted) =>
    config.filter(({ code, value }) => code === wanted && value).map(({ value }) => value),
  ),
  covidInfoUrl: config.find(({ code }) => code === 'CovidInfo')?.value,
});
