import type { RootState } from '../store/state';

export const tokenObject = (state: RootState) => state.appReducer.tokens;
export const token = (state: RootState) => state.appReducer.tokens.accessToken;
export const selectedLanguage = (state: RootState) => state.appReducer.selectedLanguage;
/** False for guests only. The profile is newer than the tokens, but may still be loading. */
export const isCompanyUserSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  (profile?.userType ?? tokens.userType) !== 'ExternalUser';
export const latestBookedBuilding = (state: RootState) => state.appReducer.latestBookedBuilding;
