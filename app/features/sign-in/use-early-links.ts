import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';

import { removeDeepLinkUrl, setDeepLinkUrl } from '@/core/app-actions';
import { links } from '@/platform/links';

/** Keeps a link that arrives before the user may see where it leads. Home opens it, unless the user turns to another app meanwhile. */
export function useEarlyLinks() {
  const dispatch = useDispatch();
  useEffect(() => links.onArrival((linkUrl) => dispatch(setDeepLinkUrl({ linkUrl }))), [dispatch]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') dispatch(removeDeepLinkUrl());
    });
    return () => subscription.remove();
  }, [dispatch]);
}
