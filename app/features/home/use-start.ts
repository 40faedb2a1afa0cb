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
import { takeStartingLink } from '@/core/navigation/starting-link';
import { tokenObject } from '@/core/session/app-selectors';
import { getProvinceList } from '@/core/session/region-actions';
import { removeDeepLinkUrl, requestProfile, setPushToken } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';
import { navigateToSelector } from '@/features/meeting-rooms/public';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

import { requestDolphinToken } from './actions';
import { navigateToUniversalLinks } from './link-targets';
import { useArrival } from './use-arrival';

type Arrive = ReturnType<typeof useArrival>;

/** Loads the profile, before everything else on home. */
function useProfile() {
  const dispatch = useDispatch();
  const hasFailed = useProgress(requestProfile) === 'failed';
  const loadAgain = () => dispatch(requestProfile({ inBackground: true }));
  const mend = useEffectEvent(() => void (hasFailed && loadAgain()));
  // A layout effect, because the effects of the parts of home run before those of the whole.
  useLayoutEffect(() => {
    dispatch(requestProfile());
    return onReloadShown(() => mend());
  }, [dispatch]);
  // It may be the user's birthday.
  useNewDay(loadAgain);
}

/** Opens the dashboard again that could not load because the sign-in had expired. */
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

function usePushMessages(arrive: Arrive) {
  const dispatch = useDispatch();
  const sentToken = useSelector((state) => state.appReducer.pushToken?.token);
  // Phones tell of a new token only once, and the app may be ended or offline then.
  const sendNewToken = useEffectEvent(async () => {
    const { value } = await push.token();
    if (value && value !== sentToken) dispatch(setPushToken({ token: value }));
  });
  useEffect(() => {
    let hasJoined = false;
    const register = async () => {
      // The user may allow messages later, in the phone's settings.
      hasJoined ||= await joinTopics();
      if (hasJoined) await sendNewToken();
    };
    void register();
    return onReloadShown(() => void register());
  }, []);
  useEffect(() => push.onTokenChange((token) => dispatch(setPushToken({ token }))), [dispatch]);
  useEffect(
    () =>
      push.onTap((category = 'GENERAL') =>
        arrive(() => navigateToNotifications({ activeTab: category })),
      ),
    [arrive],
  );
}

function useLinks(arrive: Arrive, fromLogin: boolean) {
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  const saved = useSelector((state) => state.appReducer.initialDeepLink?.linkUrl);
  const follow = useEffectEvent((address: string) =>
    arrive(() => navigateToUniversalLinks(address, tokens)),
  );
  const followFirst = useEffectEvent(async () => {
    const started = takeStartingLink();
    if (saved) dispatch(removeDeepLinkUrl());
    const address = saved ?? (fromLogin ? undefined : await started);
    if (address) follow(address);
  });
  useEffect(() => links.onArrival((address) => follow(address)), []);
  useEffect(() => void followFirst(), []);
}

/** Everything that starts with the signed-in app, apart from the content of home. */
export function useStart(fromLogin: boolean) {
  const dispatch = useDispatch();
  useProfile();
  usePendingDashboard();
  const arrive = useArrival();
  usePushMessages(arrive);
  useLinks(arrive, fromLogin);
  useEffect(() => {
    // Later forms need the provinces.
    dispatch(getProvinceList());
    dispatch(requestDolphinToken());
  }, [dispatch]);
}
