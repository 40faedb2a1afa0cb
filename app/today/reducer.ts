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

/** Drops what was reported on an earlier day. */
function startDay(state: HealthState, day: string) {
  if (state.day === day) return;
  Object.assign(state, { day, dailyHealthData: undefined, hybridReservationDetails: undefined });
}

export const healthReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setErtType, (state, { payload }) => {
      state.ertType = payload;
    })
    .addCase(actions.saveDailyHealthAssessment, (state, { payload, meta }) => {
      startDay(state, meta.day);
      state.dailyHealthData = payload;
    })
    .addCase(actions.setWorkingStatus, (state, { payload, meta }) => {
      startDay(state, meta.day);
      state.hybridReservationDetails = payload;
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
