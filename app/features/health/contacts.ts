import type { ConfigEntry } from './types';

const NUMBERS = ['EmergencyNo1', 'EmergencyNo2', 'EmergencyNo3'];

/** The phone numbers and links that the company has configured. */
export const contactsIn = (config: ConfigEntry[]) => ({
  contactNumbers: NUMBERS.flatMap((wanted) =>
    config.filter(({ code, value }) => code === wanted && value).map(({ value }) => value),
  ),
  covidInfoUrl: config.find(({ code }) => code === 'CovidInfo')?.value,
});
