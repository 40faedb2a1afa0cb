import { useSelector } from '../store/state';
import type { Person } from './session-actions';

/** Keeps the height of a line whose text is still loading. Browsers ignore an ordinary blank. */
export const BLANK = '\u00A0';

const coming = {
  nik: BLANK,
  mobilePhone: BLANK,
  title: BLANK,
  partnerName: BLANK,
  department: BLANK,
};

/** The signed-in user for a card. Lines that only the profile can fill are blank until it has come. */
export function useShownUser(): Partial<Person> {
  const { profile, tokens } = useSelector(({ appReducer }) => appReducer);
  return profile ?? { ...tokens, ...coming };
}
