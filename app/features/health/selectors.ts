import type { RootState } from '@/core/store/state';

/** The name to greet by. The profile is the newer source, but may still be on its way. */
export const nameSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  profile?.name ?? tokens.name ?? '';
