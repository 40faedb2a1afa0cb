import { createAction } from '@reduxjs/toolkit';

import type { Language } from '@/i18n';
import type { BiometricMethod } from '@/platform/biometrics/types';

export type UserType = 'AzureUser' | 'ExternalUser';

export interface Tokens {
  accessToken?: string;
  refreshToken?: string;
  /** The identity provider's own token. Guests have none. */
  azureToken?: string;
  userType?: UserType;
  id?: string;
  name?: string;
  email?: string;
  /** "Layer 0", the highest, to "Layer 4"; halves like "Layer 1.5" too. */
  layer?: string;
  role?: string[];
  isSupervisor?: boolean;
}

/** The signed-in person as the backend knows them. */
export interface Person {
  id: string;
  userType?: UserType;
  name?: string;
  email?: string;
  employeeId?: string;
  nik?: string;
  /** Company users have a title, guests a partner. */
  title?: string;
  partnerName?: string;
  department?: string;
  directorate?: string;
  layer?: string;
  roles?: string[];
  mobilePhone?: string;
  address?: string;
  city?: string;
  isSupervisor?: boolean;
}

export interface BookedBuilding {
  id: string;
  name: string;
}

export interface BirthdayInfo {
  isToday?: boolean;
  isNotify?: boolean;
}

export const saveTokens = createAction<Tokens>('SAVE_TOKENS');
export const saveRefreshedTokens = createAction<Tokens>('SAVE_REFRESHED_TOKENS');
export const resetToken = createAction('RESET_TOKENS');
export const requestLogout = createAction('REQUEST_LOGOUT');
export const resetLogout = createAction('RESET_LOGOUT');
export const savePin = createAction<string>('STORE_PIN');
export const removePin = createAction('REMOVE_PIN');
/** Before a PIN is checked. */
export const countPinAttempt = createAction('COUNT_PIN_ATTEMPT');
/** After a right PIN, finger or face. */
export const forgetPinAttempts = createAction('FORGET_PIN_ATTEMPTS');
export const saveBiometric = createAction<BiometricMethod | ''>('SAVE_BIOMETRIC');
export const onboardingCompleted = createAction('ONBOARDING_COMPLETED');
export const introCompleted = createAction('INTRO_COMPLETED');
export const changeSelectedLanguage = createAction<Language>('LANGUAGE_CHANGED');

/** `inBackground`: a failure raises no alert. */
export const requestProfile = createAction<{ inBackground: true } | undefined>('REQUEST_PROFILE');
export const saveProfile = createAction<Person>('SAVE_PROFILE');
export const saveBirthdayInfo = createAction<BirthdayInfo | undefined>('SAVE_BIRTHDAY_INFO');
export const setPushToken = createAction<{ token: string }>('SET_PUSH_TOKEN');
export const pushTokenSent = createAction<{ token: string }>('PUSH_TOKEN_SENT');
/** Deletes the push token of the user who has signed out, as soon as there is a connection. */
export const forgetPushToken = createAction('FORGET_PUSH_TOKEN');
export const pushTokenForgotten = createAction('PUSH_TOKEN_FORGOTTEN');
export const setLatestBookedBuilding = createAction<BookedBuilding>('GET_LATEST_BOOKED_BUILDING');
/** A link that arrived while nobody was signed in. */
export const setDeepLinkUrl = createAction<{ linkUrl: string }>('SAVE_DEEP_LINK');
export const removeDeepLinkUrl = createAction('REMOVE_DEEP_LINK');
