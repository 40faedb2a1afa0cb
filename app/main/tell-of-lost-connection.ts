import type { UnknownAction } from '@reduxjs/toolkit';
import { Image } from 'react-native';

import { offlineAlert } from '@/core/backend/failure-alerts';
import { navigationRef } from '@/core/navigation/navigation';
import { hideCustomAlert, showCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Images } from '@/core/theme';
import { connectivity } from '@/platform/connectivity';

interface Store {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
}

/** Where the app begins for those who have to sign in, or to open the lock. */
const beforeHome = ['MainLogin', 'DualAuthLogin'];

/**
 * Until home has opened, a lost connection is told at once. Later the calls that fail tell of it: no alert covers
 * what can still be shown, such as the code for the office's door. Whoever needs no PIN begins there, and is only
 * told of a start without a connection.
 */
export function tellOfLostConnection({ getState, dispatch }: Store) {
  const shownAlert = () => getState().appReducer.alert;
  const firstRoute = () => navigationRef.getRootState()?.routes[0];
  const first = firstRoute();
  const isBeforeHome = beforeHome.includes(first?.name ?? '');
  let tells = true;
  let covered = shownAlert();

  const report = (isOnline: boolean) => {
    const isTold = shownAlert().type === 'NO_NETWORK';
    if (isOnline) {
      tells = isBeforeHome;
      if (!isTold) return;
      dispatch(hideCustomAlert());
      if (covered.show) dispatch(showCustomAlert(covered));
    } else if (tells && !isTold) {
      covered = shownAlert();
      dispatch(offlineAlert());
    }
  };
  // A browser fetches a picture when it shows, and then could not any more.
  const { ic_cup, ic_cloud } = Images.icons.status;
  for (const { uri } of [ic_cup, ic_cloud, Images.icons.general.ic_reload].map(Object))
    if (uri) Image.prefetch(uri).catch(() => undefined);

  const stopWatching = connectivity.watch(report);
  const stopListening = navigationRef.addListener('state', () => {
    if (firstRoute()?.key === first?.key) return;
    stopListening();
    stopWatching();
    // The alert has no button: nothing else would ever close it.
    report(true);
  });
}
