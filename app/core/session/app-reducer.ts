import { createReducer } from '@reduxjs/toolkit';

import type { Language } from '@/i18n';
import type { BiometricMethod } from '@/platform/biometrics/types';

import * as overlays from '../overlay-actions';
import type { Alert, DatePicker, FilterView, OpenSheet, Toast } from '../overlay-actions';
import { forgetPersisted } from '../store/root-reducer';
import * as regions from './region-actions';
import type { Region } from './region-actions';
import * as session from './session-actions';
import type { BirthdayInfo, BookedBuilding, Person, Tokens } from './session-actions';

export interface AppState {
  isLoading: boolean;
  /** How many workers cover the screen. The overlay goes when the last one has ended. */
  loaderCallers: number;
  alert: Alert;
  toast: Toast;
  datePicker: DatePicker;
  filterView: FilterView;
  bottomSheets: Record<string, OpenSheet>;
  latestBookedBuilding?: BookedBuilding;
  tokens: Tokens;
  /** Undefined until it was loaded. */
  profile?: Person;
  birthdayInfo?: BirthdayInfo;
  provinceList: Region[];
  initialDeepLink?: { linkUrl: string };
  /** A company user is signing out, and the identity provider does not know it yet. */
  requestLogout: boolean;
  /** What the backend has got. If the phone has another one, home sends that when it opens. */
  pushToken: { token: string } | null;
  /** The phone still gets push messages for the user who has signed out. */
  hasOldPushToken: boolean;
  /** A record to check the PIN against, never the PIN itself. */
  PIN: string;
  pinCreated: boolean;
  /** PINs tried since the last right one. */
  failedPinCount: number;
  biometric: BiometricMethod | '';
  onboarded: boolean;
  /** The user has seen the introduction. True from the start, since no screen leads there. */
  intro: boolean;
  /** Who the PIN, the biometric choice and the onboarding belong to. They stay after signing out, for this user only. */
  pinOwner?: string;
  selectedLanguage: Language;
}

const withoutPin = { PIN: '', pinCreated: false, failedPinCount: 0, biometric: '' } as const;

const initialState: AppState = {
  isLoading: false,
  loaderCallers: 0,
  alert: { show: false },
  toast: { show: false },
  datePicker: { visible: false },
  filterView: {
    visible: false,
    showOrderFilter: false,
    showDateFilter: false,
    order: 'DESC',
    startDate: '',
    endDate: '',
    maxDate: '',
    sections: [],
    chosen: {},
  },
  bottomSheets: {},
  tokens: {},
  provinceList: [],
  requestLogout: false,
  pushToken: null,
  hasOldPushToken: false,
  ...withoutPin,
  onboarded: false,
  intro: true,
  selectedLanguage: 'EN',
};

export const appReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(overlays.setLoading, (state, { payload }) => {
      state.loaderCallers = Math.max(0, state.loaderCallers + (payload ? 1 : -1));
      state.isLoading = state.loaderCallers > 0;
    })
    .addCase(overlays.showCustomAlert, (state, { payload }) => {
      const isOffline = state.alert.type === 'NO_NETWORK';
      if (isOffline && payload.type !== 'NO_NETWORK') return;
      state.alert = { show: true, ...payload };
    })
    .addCase(overlays.hideCustomAlert, (state) => {
      if (state.alert.type !== 'VERSION_UPDATE') state.alert = initialState.alert;
    })
    .addCase(overlays.setToaster, (state, { payload }) => {
      state.toast = { ...state.toast, show: true, ...payload };
    })
    .addCase(overlays.setDatePickerVisible, (state, { payload }) => {
      Object.assign(state.datePicker, payload);
    })
    .addCase(overlays.showFilterView, (state, { payload }) => {
      state.filterView = { ...initialState.filterView, ...payload };
    })
    .addCase(overlays.openBottomSheet, (state, { payload }) => {
      state.bottomSheets[payload.id] = payload;
    })
    .addCase(overlays.hideBottomSheet, (state, { payload }) => {
      delete state.bottomSheets[payload];
    })
    .addCase(session.setLatestBookedBuilding, (state, { payload }) => {
      state.latestBookedBuilding = payload;
    })
    .addCase(session.saveProfile, (state, { payload }) => {
      state.profile = payload;
    })
    .addCase(session.saveBirthdayInfo, (state, { payload }) => {
      state.birthdayInfo = payload;
    })
    .addCase(regions.setProvinceList, (state, { payload }) => {
      state.provinceList = payload;
    })
    .addCase(session.setDeepLinkUrl, (state, { payload }) => {
      state.initialDeepLink = payload;
    })
    .addCase(session.removeDeepLinkUrl, (state) => {
      state.initialDeepLink = undefined;
    })
    .addCase(session.saveTokens, (state, { payload }) => {
      state.tokens = payload;
      state.failedPinCount = 0;
      if (payload.id === state.pinOwner) return;
      Object.assign(state, withoutPin, { onboarded: false, pinOwner: payload.id });
      state.latestBookedBuilding = undefined;
    })
    .addCase(session.saveRefreshedTokens, (state, { payload }) => {
      state.tokens = { ...state.tokens, ...payload };
    })
    .addCase(session.resetToken, (state) => {
      const { tokens, pushToken, profile, birthdayInfo } = initialState;
      Object.assign(state, { tokens, pushToken, profile, birthdayInfo });
      state.hasOldPushToken = true;
      // These layers would stay open above the sign-in screen.
      const { bottomSheets, datePicker, filterView } = initialState;
      Object.assign(state, { bottomSheets, datePicker, filterView });
    })
    .addCase(session.requestLogout, (state) => {
      state.requestLogout ||= state.tokens.userType !== 'ExternalUser';
      state.latestBookedBuilding = undefined;
    })
    .addCase(forgetPersisted, (state) => {
      state.profile = undefined;
      state.latestBookedBuilding = undefined;
    })
    .addCase(session.resetLogout, (state) => {
      state.requestLogout = false;
    })
    .addCase(session.pushTokenSent, (state, { payload }) => {
      state.pushToken = payload;
    })
    .addCase(session.pushTokenForgotten, (state) => {
      state.hasOldPushToken = false;
    })
    .addCase(session.savePin, (state, { payload }) => {
      state.PIN = payload;
      state.pinCreated = true;
      state.failedPinCount = 0;
    })
    .addCase(session.removePin, (state) => {
      Object.assign(state, withoutPin);
    })
    .addCase(session.countPinAttempt, (state) => {
      state.failedPinCount += 1;
    })
    .addCase(session.forgetPinAttempts, (state) => {
      state.failedPinCount = 0;
    })
    .addCase(session.saveBiometric, (state, { payload }) => {
      state.biometric = payload;
    })
    .addCase(session.onboardingCompleted, (state) => {
      state.onboarded = true;
    })
    .addCase(session.introCompleted, (state) => {
      state.intro = true;
    })
    .addCase(session.changeSelectedLanguage, (state, { payload }) => {
      state.selectedLanguage = payload;
    }),
);

declare module '../store/state' {
  interface RootState {
    appReducer: AppState;
  }
}
