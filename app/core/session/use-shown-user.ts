import { useSelector } from '../store/state';
import type { Person } from './session-actions';

/** Keeps the line of a text that has not come yet. Browsers drop an ordinary blank. */
export const BLANK = '\u00A0';

const coming = {
  nik: BLANK,
  mobilePhone: BLANK,
  title: BLANK,
  partnerName: BLANK,
  department: BLANK,
};

/** The signed-in user for a card: what only the profile tells has its line already. */
export function useShownUser(): Partial<Person> {
  const { profile, tokens } = useSelector(({ appReducer }) => appReducer);
  return profile ?? { ...tokens, ...coming };
}
