import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { removeDeepLinkUrl, requestProfile, setPushToken } from '@/core/app-actions';
import { tokenObject } from '@/core/app-selectors';
import {
  navigateToMeetingRoomsList,
  navigateToMentoringDashboard,
  navigateToNotifications,
} from '@/core/destinations';
import { useSelector } from '@/core/state';
import { navigateToSelector } from '@/features/meeting-rooms/public';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

import { getUserMenu, requestDolphinToken } from './actions';
import { navigateToUniversalLinks } from './link-targets';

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

/** The phone tells it again and again, but it is meant for the first home only. */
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

/** What the signed-in app begins with, in this order; nothing waits for another. */
export function useStart(fromLogin: boolean) {
  const dispatch = useDispatch();
  usePendingDashboard();
  useEffect(() => {
    dispatch(requestProfile());
    dispatch(getUserMenu());
  }, [dispatch]);
  usePushMessages();
  useLinks(fromLogin);
  useEffect(() => void dispatch(requestDolphinToken()), [dispatch]);
}
