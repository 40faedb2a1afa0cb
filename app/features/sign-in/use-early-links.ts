import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';

import { now } from '@/core/clock';
import { token } from '@/core/session/app-selectors';
import { removeDeepLinkUrl, setDeepLinkUrl } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

/** In minutes. Long enough to confirm the sign-in in another app. */
const SHORT_ABSENCE = 10;

/**
 * Keeps a link or a tapped push message that arrives before the app is unlocked. The home screen opens it,
 * unless the user was away for too long.
 */
export function useEarlyLinks() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector((state) => !!token(state));
  useEffect(() => {
    let leftAt: ReturnType<typeof now> | undefined;
    const keep = (linkUrl: string) => {
      // Phones report the link first, and then that the app is active again.
      leftAt = undefined;
      dispatch(setDeepLinkUrl({ linkUrl }));
    };
    const stopWaitingForLinks = links.onArrival(keep);
    // A push message is only for the signed-in user, not for the next one.
    const stopWaitingForTaps =
      isSignedIn && push.onTap((category = '') => keep(`/notifications/${category}`));
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = now();
      if (state !== 'active') return;
      if (leftAt && now().diff(leftAt, 'minute') >= SHORT_ABSENCE) dispatch(removeDeepLinkUrl());
      leftAt = undefined;
    });
    return () => {
      stopWaitingForLinks();
      if (stopWaitingForTaps) stopWaitingForTaps();
      subscription.remove();
    };
  }, [dispatch, isSignedIn]);
}
