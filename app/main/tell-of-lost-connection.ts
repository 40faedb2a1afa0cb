import type { UnknownAction } from '@reduxjs/toolkit';
import { Image } from 'react-native';

import { offlineAlert } from '@/core/failure-alerts';
import { navigationRef } from '@/core/navigation';
import { hideCustomAlert, showCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/state';
import { Images } from '@/core/theme';
import { connectivity } from '@/platform/connectivity';

interface Store {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
}

/**
 * Until the screen that the app began with is replaced, by home once the lock is open for example,
 * a lost connection is told at once. Later the calls that fail tell of it.
 */
export function tellOfLostConnection({ getState, dispatch }: Store) {
  const shownAlert = () => getState().appReducer.alert;
  const firstKey = () => navigationRef.getRootState()?.routes[0].key;
  const first = firstKey();
  let covered = shownAlert();

  const report = (isOnline: boolean) => {
    const isTold = shownAlert().type === 'NO_NETWORK';
    if (isOnline === !isTold) return;
    if (!isOnline) {
      covered = shownAlert();
      dispatch(offlineAlert());
      return;
    }
    dispatch(hideCustomAlert());
    if (covered.show) dispatch(showCustomAlert(covered));
  };
  // A browser fetches a picture when it shows, and then could not any more.
  const { ic_cup, ic_cloud } = Images.icons.status;
  for (const { uri } of [ic_cup, ic_cloud].map(Object))
    if (uri) Image.prefetch(uri).catch(() => undefined);

  const stopWatching = connectivity.watch(report);
  const stopListening = navigationRef.addListener('state', () => {
    if (firstKey() === first) return;
    stopListening();
    stopWatching();
    // The alert has no button: nothing else would ever close it.
    report(true);
  });
}
