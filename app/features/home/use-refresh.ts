/*
 * Reloads home when the user pulls it down, and tells how long to show the spinner. A pull sends
 * the requests and sets a flag; the flag falls during a later render, once none of the awaited
 * requests is running. The user type, language and kind of status are read from the store at the
 * moment of the pull.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import { reloadPictures } from '@/components/pictures/picture-source';
import { isCompanyUserSelector, selectedLanguage } from '@/core/session/app-selectors';
import { getProvinceList } from '@/core/session/region-actions';
import { useSelector, type RootState } from '@/core/store/state';
import { requestMentorSpotlight } from '@/features/mentoring/public';
import { requestUserPoint } from '@/features/points/public';
import { getErtType, getSubmittedHealthData, getWorkingStatus } from '@/today/actions';
import { isCallTreeSelector } from '@/today/selectors';

import * as actions from './actions';

/**
 * The spinner waits for these three alone. The other requests of a pull may still be running when
 * it goes.
 */
const awaited = [actions.getBanners, actions.getHomeConfig, actions.getLatestArticles];

/** Reloads home after a pull. Failures then raise an alert, unlike those of loading in the background. */
export function useRefresh() {
  const { dispatch, getState } = useStore<RootState>();
  const [isPulled, setIsPulled] = useState(false);
  const isLoading = useSelector(
    ({ progressReducer }) =>
      isPulled &&
      awaited.some(({ type }) => Object.values(progressReducer[type] ?? {}).includes('running')),
  );
  // Set during the render, so React renders again at once and the spinner does not linger.
  if (isPulled && !isLoading) setIsPulled(false);

  const onRefresh = () => {
    const state = getState();
    const lang = selectedLanguage(state);
    const isCompanyUser = isCompanyUserSelector(state);
    // Users in the call tree reload their health data instead of the working status.
    const status = isCallTreeSelector(state) ? getSubmittedHealthData : getWorkingStatus;
    // Home does not mark stale parts. With a callback, a failure raises an alert even if the data is stale.
    const waiting = { callback: () => undefined };
    dispatch(actions.getBanners(waiting));
    dispatch(getProvinceList());
    dispatch(getErtType({ isAsked: true }));
    if (isCompanyUser) dispatch(status({ isAsked: true }));
    dispatch(actions.getHomeConfig(waiting));
    dispatch(actions.getLatestArticles({ lang, ...waiting }));
    if (isCompanyUser) {
      dispatch(actions.getLatestMarketData(waiting));
      // The auctions get no callback, in contrast to the products above.
      dispatch(actions.getLatestAuctionData({ inBackground: true }));
      dispatch(requestMentorSpotlight(waiting));
      dispatch(requestUserPoint(waiting));
    }
    reloadPictures();
    // Comes after the requests: the next render looks for running ones and would end the pull if
    // it found none.
    setIsPulled(true);
  };
  return { refreshing: isPulled, onRefresh };
}
