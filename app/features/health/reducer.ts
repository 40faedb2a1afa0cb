/*
 * Holds what the health screens have loaded, one field per kind of data, and adds that slice to
 * the app's state type. Most cases put the payload into their field as it comes. The others drop
 * the answers of an earlier day, pick the field by a code, or add up a total. Readers have to tell
 * undefined, which means not loaded, from stored answers such as false or an empty list.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import {
  EMERGENCY,
  type AppValue,
  type ConfigEntry,
  type CovidTestInfo,
  type DailyHealth,
  type ErtType,
  type HealthTips,
  type LocationData,
  type MemberCounts,
  type OfficeBeacon,
  type UserMood,
  type VaccineValidation,
  type WfoReservationSummary,
  type WorkingStatus,
} from './types';

/** Whatever is missing has not been loaded yet: nobody may take it for an answer. */
interface HealthState extends Partial<MemberCounts> {
  ertType?: ErtType;
  /** The choices of the present mode. */
  ert_workplace?: AppValue[];
  /** The one that the next two tell about. */
  day?: string;
  /** False when there is none today. */
  dailyHealthData?: DailyHealth | false;
  hybridReservationDetails?: WorkingStatus;
  locationData: LocationData;
  mood?: UserMood;
  vaccineValidationInfo?: VaccineValidation;
  /** The text "true" while an emergency is declared. */
  emergency_status: string;
  emergencyTypes?: AppValue[];
  helpResponses?: AppValue[];
  needsList?: AppValue[];
  totalMemberCount?: number;
  /** How many of the user's team have reserved an office day; -1 when it is not known. */
  reservationCount: number;
  wfoReservationInfo?: WfoReservationSummary;
  covidTestInfo?: CovidTestInfo;
  config?: ConfigEntry[];
  tips?: HealthTips;
  beaconList: OfficeBeacon[];
}

/**
 * Optional fields are left out, so they start as undefined. The count starts at -1 because 0 is a
 * real answer: nobody has reserved.
 */
const initialState: HealthState = {
  locationData: {},
  emergency_status: '',
  reservationCount: -1,
  beaconList: [],
};

export const healthReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setErtType, (state, { payload }) => {
      state.ertType = payload;
    })
    .addCase(actions.saveErtWorkPlaces, (state, { payload }) => {
      state.ert_workplace = payload;
    })
    .addCase(actions.saveDailyHealthAssessment, (state, { payload }) => {
      state.dailyHealthData = payload;
    })
    .addCase(actions.setWorkingStatus, (state, { payload }) => {
      state.hybridReservationDetails = payload;
    })
    .addCase(actions.startDay, (state, { payload }) => {
      // Only a change from one stored day to another clears the two daily answers. If the fifth is
      // stored and the sixth arrives, both become undefined, not false, which would claim that
      // nothing was submitted. The first day, or the same day again, leaves them alone.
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
    })
    .addCase(actions.saveEmergencyStatus, (state, { payload }) => {
      state.emergency_status = payload;
    })
    .addCase(actions.setEmergencyData, (state, { payload: { code, data } }) => {
      // EMERGENCY turns the code into the name of the field that takes the list, so one case
      // serves several lists.
      state[EMERGENCY[code]] = data;
    })
    .addCase(actions.setMemberCounts, (state, { payload }) => {
      // With 3 submitted and 2 not submitted the total is 5. The healthy and unwell counts play no
      // part in it.
      const totalMemberCount = payload.submitMemberCount + payload.notSubmitMemberCount;
      Object.assign(state, payload, { totalMemberCount });
    })
    .addCase(actions.setReservationCount, (state, { payload }) => {
      state.reservationCount = payload;
    })
    .addCase(actions.setWFOReservationInfo, (state, { payload }) => {
      state.wfoReservationInfo = payload;
    })
    .addCase(actions.setCovidTestInfo, (state, { payload }) => {
      state.covidTestInfo = payload;
    })
    .addCase(actions.setConfigInfo, (state, { payload }) => {
      state.config = payload;
    })
    .addCase(actions.setTips, (state, { payload }) => {
      state.tips = payload;
    })
    .addCase(actions.setBeaconList, (state, { payload }) => {
      state.beaconList = payload;
    }),
);

declare module '@/core/state' {
  interface RootState {
    healthReducer: HealthState;
  }
}
