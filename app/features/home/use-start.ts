import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { onReloadShown } from '@/core/loading/data-version';
import { useProgress } from '@/core/loading/progress';
import { useNewDay } from '@/core/loading/use-new-day';
import {
  navigateToMeetingRoomsList,
  navigateToMentoringDashboard,
  navigateToNotifications,
} from '@/core/navigation/destinations';
import { tokenObject } from '@/core/session/app-selectors';
import { getProvinceList } from '@/core/session/region-actions';
import { removeDeepLinkUrl, requestProfile, setPushToken } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';
import { navigateToSelector } from '@/features/meeting-rooms/public';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

import { requestDolphinToken } from './actions';
import { navigateToUniversalLinks } from './link-targets';

/** Who the user is comes before all that home shows. */
function useProfile() {
  const dispatch = useDispatch();
  const hasFailed = useProgress(requestProfile) === 'failed';
  const loadAgain = () => dispatch(requestProfile({ inBackground: true }));
  const mend = useEffectEvent(() => void (hasFailed && loadAgain()));
  // The parts of home ask in their effects, which run before those of the whole.
  useLayoutEffect(() => {
    dispatch(requestProfile());
    return onReloadShown(() => mend());
  }, [dispatch]);
  // Somebody may have their birthday.
  useNewDay(loadAgain);
}

/** Opens the dashboard again that could not be loaded for lack of a sign-in. */
function usePendingDashboard() {
  const pending = useSelector(navigateToSelector);
  useEffect(() => {
    if (pending === 'MeetingRoomListContainer') navigateToMeetingRoomsList();
    if (pending === 'MentoringDashboardContainer') navigateToMentoringDashboard();
  }, [pending]);
}

async function joinTopics() {
  const { problem } = await push.register();
  if (problem) return false;
  await push.leave('UAT');
  await push.leave('DEVELOPER');
  await push.join('PRODUCTION');
  return true;
}

function usePushMessages() {
  const dispatch = useDispatch();
  const isTokenKnown = useSelector((state) => !!state.appReducer.pushToken?.token);
  const register = useEffectEvent(async () => {
    if (!(await joinTopics()) || isTokenKnown) return;
    const { value } = await push.token();
    if (value) dispatch(setPushToken({ token: value }));
  });
  useEffect(() => void register(), []);
  useEffect(() => push.onTokenChange((token) => dispatch(setPushToken({ token }))), [dispatch]);
  useEffect(
    () => push.onTap((category = 'GENERAL') => navigateToNotifications({ activeTab: category })),
    [],
  );
}

/** The phone tells again and again by which link the app was started: only the first home follows it. */
let hasStarted = false;

function useLinks(fromLogin: boolean) {
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  const saved = useSelector((state) => state.appReducer.initialDeepLink?.linkUrl);
  const open = useEffectEvent((address: string) => navigateToUniversalLinks(address, tokens));
  const openFirst = useEffectEvent(async () => {
    const isFirst = !hasStarted;
    hasStarted = true;
    if (saved) {
      dispatch(removeDeepLinkUrl());
      open(saved);
    } else if (isFirst && !fromLogin) {
      const address = await links.startedWith();
      if (address) open(address);
    }
  });
  useEffect(() => links.onArrival((address) => open(address)), []);
  useEffect(() => void openFirst(), []);
}

/** What the signed-in app begins with beside what home shows; nothing waits for another. */
export function useStart(fromLogin: boolean) {
  const dispatch = useDispatch();
  useProfile();
  usePendingDashboard();
  usePushMessages();
  useLinks(fromLogin);
  useEffect(() => {
    // Forms that are opened later offer the provinces.
    dispatch(getProvinceList());
    dispatch(requestDolphinToken());
  }, [dispatch]);
}
