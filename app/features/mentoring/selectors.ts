import type { RootState } from '@/core/store/state';

import type { ShownPerson } from './types';

/** The signed-in user. Until the profile has loaded, with the data from the sign-in. */
export const userSelector = ({ appReducer: { profile, tokens } }: RootState): ShownPerson =>
  profile ?? tokens;
