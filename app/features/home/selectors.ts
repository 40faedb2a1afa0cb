import type { RootState } from '@/core/state';

/** The profile is the newer of the two, but may still be on its way. */
export const isCompanyUserSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  (profile?.userType ?? tokens.userType) === 'AzureUser';
