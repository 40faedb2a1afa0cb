/*
 * Decides when the data of home is requested. Banners and provinces load at the start and on a new
 * day, while the remaining content loads through useLoading. A change of language reloads the
 * articles alone. The returned refresh runs both groups and also runs by itself when the
 * connection is back after the menu has failed.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { getProvinceList, requestProfile } from '@/core/app-actions';
import { isCompanyUserSelector, selectedLanguage } from '@/core/app-selectors';
import { useLoading } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector, type RootState } from '@/core/state';
import { useNewDay } from '@/core/use-new-day';
import {
  getBeaconList,
  getErtType,
  getErtWorkPlaces,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
} from '@/features/health/public';
import { requestMentorSpotlight } from '@/features/mentoring/public';
import { requestUserPoint } from '@/features/points/public';
import { connectivity } from '@/platform/connectivity';

import * as actions from './actions';
import { useChange } from './use-change';

/**
 * Loads what home shows: all at the start, and what may have changed whenever the user comes back.
 * Returns what loads all of it once more.
 */
export function useHomeLoading() {
  const { dispatch, getState } = useStore<RootState>();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const hasMenuFailed = useProgress(actions.getUserMenu) === 'failed';

  const loadOnce = useCallback(() => {
    dispatch(actions.getBanners());
    dispatch(getProvinceList());
  }, [dispatch]);

  const loadContent = useCallback(() => {
    const loadStatus = (isCallTree: boolean) => {
      if (isCallTree) dispatch(getSubmittedHealthData());
      // With the call tree, too: the office's beacon tells it.
      dispatch(getWorkingStatus());
      dispatch(getErtWorkPlaces());
    };
    // The status requests wait for this answer, because it tells whether the health data is needed
    // as well. Users outside the company skip them.
    dispatch(
      getErtType({
        callback: ({ data }) => isCompanyUser && loadStatus(!!data?.healthAssessment),
      }),
    );
    dispatch(actions.getHomeConfig());
    dispatch(actions.getLatestArticles());
    // What follows is for company users; others are done after the settings of home and the
    // articles.
    if (!isCompanyUser) return;
    dispatch(actions.getLatestMarketData());
    dispatch(actions.getLatestAuctionData());
    dispatch(requestMentorSpotlight());
    dispatch(requestGetVaccineValidation());
    dispatch(requestUserPoint());
    dispatch(getBeaconList({ order: 'LATEST', pageNo: 1, pageSize: 99999 }));
  }, [dispatch, isCompanyUser]);

  useEffect(loadOnce, [loadOnce]);
  useLoading(loadContent);
  // The content does not depend on the language, so a change would otherwise leave the old
  // articles. The first value does not count as a change, which avoids a second request at the
  // start.
  useChange(useSelector(selectedLanguage), () => dispatch(actions.getLatestArticles()));

  // Reads the store at the time of the call, so a profile that has arrived since the last render
  // is not requested again.
  const refresh = useCallback(() => {
    const { appReducer, homeReducer } = getState();
    if (!appReducer.profile) dispatch(requestProfile());
    if (!homeReducer.featureMenu) dispatch(actions.getUserMenu());
    loadOnce();
    loadContent();
  }, [dispatch, getState, loadOnce, loadContent]);
  useNewDay(() => {
    // Somebody may have their birthday.
    dispatch(requestProfile({ isUnasked: true }));
    loadOnce();
  });
  // The app may have started without a connection.
  const mend = useEffectEvent((isOnline: boolean) => {
    if (isOnline && hasMenuFailed) refresh();
  });
  useEffect(() => connectivity.watch((isOnline) => mend(isOnline)), []);
  return refresh;
}
