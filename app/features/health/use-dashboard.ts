/*
 * Gathers the dashboard's data into one object, with an entry for each part and the facts about
 * the user that decide what is shown. Session and mode are read first, because they determine
 * which of the later entries are wanted. An unwanted entry is still present in the object, but its
 * hook is told not to load.
 */
import { useList, useRecord } from '@/core/loading/loaded';
import { useShared } from '@/core/loading/use-shared';
import { isCompanyUserSelector, tokenObject } from '@/core/session/app-selectors';
import { isErtMember } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import { requestLastFamilyUpdate } from '@/features/family-members/public';
import { requestReservationConfig } from '@/features/office-reservation/public';
import {
  getCovidTestInfo,
  getErtWorkPlaces,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
  requestToGetUserMood,
} from '@/today/actions';
import * as selectors from '@/today/selectors';
import { useMode } from '@/today/use-mode';

import * as actions from './actions';

/**
 * Derived from the hook's result, so renaming or removing an entry shows up as a type error where
 * it is read, such as in `todayOf`.
 */
export type Dashboard = ReturnType<typeof useDashboard>;

/** Loads everything on the dashboard, and decides which parts this user sees. */
export function useDashboard() {
  const tokens = useSelector(tokenObject);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const isSupervisor = tokens.isSupervisor === true;
  const watchesOthers = isSupervisor || isErtMember(tokens);
  const mode = useMode();
  const isCallTree = mode.value;
  // Both comparisons are strict: while the mode is undefined, neither the health answer nor the
  // status is wanted.
  const tellsHealth = isCompanyUser && isCallTree === true;
  const tellsStatus = isCompanyUser && isCallTree === false;
  // The hooks run in the order of these entries and on every render, as React requires. A
  // condition therefore goes in as an argument instead of around the call: `isCompanyUser && {}`
  // gives false or the request's parameters. For `workPlaces`, an unknown mode gives false, while
  // a company user in the status mode gives `{ isCallTree: false }`.
  return {
    isCompanyUser,
    isSupervisor,
    watchesOthers,
    mode,
    // The most important ones first: on a bad connection they load one after the other.
    health: useShared(getSubmittedHealthData, selectors.dailyHealthSelector, {
      isWanted: tellsHealth,
    }),
    status: useShared(getWorkingStatus, selectors.workingStatusSelector, { isWanted: tellsStatus }),
    vaccines: useShared(requestGetVaccineValidation, selectors.vaccinesSelector, {
      isWanted: tellsHealth,
      reload: 'always',
    }),
    mood: useShared(requestToGetUserMood, selectors.moodSelector, { isWanted: isCompanyUser }),
    /** These two are preloaded for the next pages. */
    workPlaces: useList(
      getErtWorkPlaces,
      (tellsHealth || tellsStatus) && { isCallTree: tellsHealth },
      { reload: 'always' },
    ),
    reservationConfig: useRecord(requestReservationConfig, {}, { reload: 'always' }),
    emergency: useRecord(actions.getEmergencyStatus, isCompanyUser && {}, { reload: 'always' }),
    officeDays: useRecord(actions.getWFOReservationInfo, isCompanyUser && {}, { reload: 'always' }),
    familyUpdate: useRecord(requestLastFamilyUpdate, tellsHealth && {}),
    antigenTest: useRecord(getCovidTestInfo),
    contacts: useRecord(actions.getConfigInfo),
    reservations: useRecord(actions.getReservationCount, tellsHealth && isSupervisor && {}),
    memberCounts: useRecord(actions.getMemberCounts, watchesOthers && {}),
  };
}
