import type { RootState } from '@/core/store/state';

import type { ShownPerson } from './types';

/** The signed-in user; until the profile has come, as the sign-in told. */
export const userSelector = ({ appReducer: { profile, tokens } }: RootState): ShownPerson =>
  profile ?? tokens;
