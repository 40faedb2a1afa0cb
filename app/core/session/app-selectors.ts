import type { RootState } from '../store/state';

export const tokenObject = (state: RootState) => state.appReducer.tokens;
export const token = (state: RootState) => state.appReducer.tokens.accessToken;
export const selectedLanguage = (state: RootState) => state.appReducer.selectedLanguage;
/**
 * Everybody but guests, also while nothing is known of the user yet. The profile is the newer of the
 * two, but may still be on its way.
 */
export const isCompanyUserSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  (profile?.userType ?? tokens.userType) !== 'ExternalUser';
export const latestBookedBuilding = (state: RootState) => state.appReducer.latestBookedBuilding;
