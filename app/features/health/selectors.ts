import type { RootState } from '@/core/store/state';

/** The name for the greeting. The profile is more up to date, but may still be loading. */
export const nameSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  profile?.name ?? tokens.name ?? '';
