import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';

import { getProvinceList, requestProfile } from '@/core/app-actions';
import { now } from '@/core/clock';
import { useSelector } from '@/core/state';
import {
  getErtType,
  getErtWorkPlaces,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
} from '@/features/health/public';
import { requestMentorSpotlight } from '@/features/mentoring/public';
import { requestUserPoint } from '@/features/points/public';

import * as actions from './actions';
import { isCompanyUserSelector } from './selectors';

/**
 * Loads what home shows: all at the start, and what may have changed whenever the user comes back.
 * Returns what loads all of it once more.
 */
export function useHomeLoading() {
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const hasMenu = useSelector((state) => !!state.homeReducer.featureMenu);

  const loadOnce = useCallback(() => {
    dispatch(actions.getBanners());
    dispatch(getProvinceList());
  }, [dispatch]);

  const loadContent = useCallback(() => {
    const loadStatus = (isCallTree: boolean) => {
      dispatch(isCallTree ? getSubmittedHealthData() : getWorkingStatus());
      dispatch(getErtWorkPlaces());
    };
    dispatch(
      getErtType({
        callback: ({ data }) => isCompanyUser && loadStatus(!!data?.healthAssessment),
      }),
    );
    dispatch(actions.getHomeConfig());
    dispatch(actions.getLatestArticles());
    if (!isCompanyUser) return;
    dispatch(actions.getLatestMarketData());
    dispatch(actions.getLatestAuctionData());
    dispatch(requestMentorSpotlight());
    dispatch(requestGetVaccineValidation());
    dispatch(requestUserPoint());
  }, [dispatch, isCompanyUser]);

  useEffect(loadOnce, [loadOnce]);
  useFocusEffect(loadContent);

  const refresh = useCallback(() => {
    if (!hasMenu) dispatch(actions.getUserMenu());
    loadOnce();
    loadContent();
  }, [dispatch, hasMenu, loadOnce, loadContent]);
  useNewDay(() => {
    // Somebody may have their birthday.
    dispatch(requestProfile());
    refresh();
  });
  return refresh;
}

const today = () => now().format('YYYY-MM-DD');

/** The app may have slept over night with yesterday on the screen. */
function useNewDay(handle: () => void) {
  const begin = useEffectEvent(handle);
  useEffect(() => {
    let day = today();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active' || day === today()) return;
      day = today();
      begin();
    });
    return () => subscription.remove();
  }, []);
}
