import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type {
  DailyHealth,
  ErtType,
  LocationData,
  UserMood,
  VaccineValidation,
  WorkingStatus,
} from './types';

/** A missing field has not been loaded yet, which does not mean that there is no record. */
interface HealthState {
  ertType?: ErtType;
  /** The day of `dailyHealthData` and `hybridReservationDetails`. */
  day?: string;
  /** False if the user has reported nothing today. */
  dailyHealthData?: DailyHealth | false;
  hybridReservationDetails?: WorkingStatus;
  locationData: LocationData;
  mood?: UserMood;
  vaccineValidationInfo?: VaccineValidation;
}

const initialState: HealthState = { locationData: {} };

export const healthReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setErtType, (state, { payload }) => {
      state.ertType = payload;
    })
    .addCase(actions.saveDailyHealthAssessment, (state, { payload }) => {
      state.dailyHealthData = payload;
    })
    .addCase(actions.setWorkingStatus, (state, { payload }) => {
      state.hybridReservationDetails = payload;
    })
    .addCase(actions.startDay, (state, { payload }) => {
      if (state.day && state.day !== payload) {
        state.dailyHealthData = undefined;
        state.hybridReservationDetails = undefined;
      }
      state.day = payload;
    })
    .addCase(actions.setLocationData, (state, { payload }) => {
      state.locationData = payload;
    })
    .addCase(actions.setUserMood, (state, { payload }) => {
      state.mood = payload;
    })
    .addCase(actions.setVaccineValidation, (state, { payload }) => {
      state.vaccineValidationInfo = payload;
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    healthReducer: HealthState;
  }
}
