/*
 * Dispatches the requests that the dashboard needs for this kind of user, and returns the same
 * facts about the user so that the page can pick its parts. The mode decides much of the list and
 * may itself still have to be requested.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { isCompanyUserSelector, tokenObject } from '@/core/app-selectors';
import { isErtMember } from '@/core/layers';
import { useLoading } from '@/core/navigation';
import { useSelector } from '@/core/state';
import { requestLastFamilyUpdate } from '@/features/family-members/public';

import * as actions from './actions';
import { isCallTreeSelector } from './selectors';

/** Loads what the dashboard shows, and tells which parts of it this user sees. */
export function useDashboardLoading() {
  const dispatch = useDispatch();
  const isCallTree = useSelector(isCallTreeSelector);
  const tokens = useSelector(tokenObject);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const isSupervisor = tokens.isSupervisor === true;
  const watchesOthers = isSupervisor || isErtMember(tokens);

  const load = useCallback(() => {
    // An undefined mode makes both of these false, so neither daily answer is requested before the
    // mode is known.
    const tellsHealth = isCompanyUser && isCallTree === true;
    const tellsStatus = isCompanyUser && isCallTree === false;
    // In the order of need: a bad connection takes them one after the other.
    const requests: [isNeeded: boolean, request: () => UnknownAction][] = [
      [isCallTree === undefined, actions.getErtType],
      [tellsHealth, actions.getSubmittedHealthData],
      [tellsStatus, actions.getWorkingStatus],
      [tellsHealth, actions.requestGetVaccineValidation],
      [isCompanyUser, actions.requestToGetUserMood],
      [isCompanyUser, actions.getErtWorkPlaces],
      [isCompanyUser, actions.getEmergencyStatus],
      [isCompanyUser, actions.getWFOReservationInfo],
      [tellsHealth, requestLastFamilyUpdate],
      [true, actions.getCovidTestInfo],
      [true, actions.getConfigInfo],
      [tellsHealth && isSupervisor, actions.getReservationCount],
      [watchesOthers, actions.getMemberCounts],
    ];
    // No record is kept of earlier requests, so each call of `load` dispatches the needed ones
    // again. For a company user who watches nobody, with the mode unknown, that is seven: the
    // mode, mood, work places, emergency, office days, test and config.
    requests.forEach(([isNeeded, request]) => isNeeded && dispatch(request()));
  }, [dispatch, isCallTree, isCompanyUser, isSupervisor, watchesOthers]);
  useLoading(load);
  return { load, isCompanyUser, isSupervisor, watchesOthers };
}
