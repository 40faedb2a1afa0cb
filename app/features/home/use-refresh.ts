import { useState } from 'react';
import { useStore } from 'react-redux';

import { isCompanyUserSelector, selectedLanguage } from '@/core/session/app-selectors';
import { getProvinceList } from '@/core/session/region-actions';
import { useSelector, type RootState } from '@/core/store/state';
import { requestMentorSpotlight } from '@/features/mentoring/public';
import { requestUserPoint } from '@/features/points/public';
import { getErtType, getSubmittedHealthData, getWorkingStatus } from '@/today/actions';
import { isCallTreeSelector } from '@/today/selectors';

import * as actions from './actions';

const awaited = [actions.getBanners, actions.getHomeConfig, actions.getLatestArticles];

/** Loads home anew by a pull. What fails then is told, while home is silent about what it loads by itself. */
export function useRefresh() {
  const { dispatch, getState } = useStore<RootState>();
  const [isPulled, setIsPulled] = useState(false);
  const isLoading = useSelector(
    ({ progressReducer }) =>
      isPulled &&
      awaited.some(({ type }) => Object.values(progressReducer[type] ?? {}).includes('running')),
  );
  if (isPulled && !isLoading) setIsPulled(false);

  const onRefresh = () => {
    const state = getState();
    const lang = selectedLanguage(state);
    const isCompanyUser = isCompanyUserSelector(state);
    const status = isCallTreeSelector(state) ? getSubmittedHealthData : getWorkingStatus;
    // Nothing on home says that it is outdated: whoever waits for an answer is told that it has not come.
    const waiting = { callback: () => undefined };
    dispatch(actions.getBanners(waiting));
    dispatch(getProvinceList());
    dispatch(getErtType({ isAsked: true }));
    if (isCompanyUser) dispatch(status({ isAsked: true }));
    dispatch(actions.getHomeConfig(waiting));
    dispatch(actions.getLatestArticles({ lang, ...waiting }));
    if (isCompanyUser) {
      dispatch(actions.getLatestMarketData(waiting));
      dispatch(actions.getLatestAuctionData({ inBackground: true }));
      dispatch(requestMentorSpotlight(waiting));
      dispatch(requestUserPoint(waiting));
    }
    setIsPulled(true);
  };
  return { refreshing: isPulled, onRefresh };
}
