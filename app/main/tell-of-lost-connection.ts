import type { UnknownAction } from '@reduxjs/toolkit';
import { Image } from 'react-native';

import { offlineAlert } from '@/core/backend/failure-alerts';
import { navigationRef } from '@/core/navigation/navigation';
import { hideCustomAlert, showCustomAlert, type Alert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Images } from '@/core/theme';
import { connectivity } from '@/platform/connectivity';

interface Store {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
}

/** The first screen for users who have to sign in or to unlock the app. */
const beforeHome = ['MainLogin', 'DualAuthLogin'];

/** By then, the page behind an alert about a failed call may have loaded. */
const isQuestion = ({ type, onPressPrimaryButton }: Alert) =>
  onPressPrimaryButton !== undefined && type !== 'MAINTENANCE';

/** Ends the watch of the screens before, if Android has drawn the app anew since. */
let stopEarlier = () => {};

/**
 * Shows an alert as soon as the connection is lost, until home has opened. After that only failed calls report it, so
 * that no alert covers what works offline, such as the code for the office's door. Users without a PIN start at home:
 * they see the alert only if the app starts offline.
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
      if (covered.show && isQuestion(covered)) dispatch(showCustomAlert(covered));
    } else if (tells && !isTold) {
      covered = shownAlert();
      dispatch(offlineAlert());
    }
  };
  // Browsers load a picture when it first shows, which fails offline: these are loaded now.
  const { ic_cup, ic_cloud } = Images.icons.status;
  for (const { uri } of [ic_cup, ic_cloud, Images.icons.general.ic_reload].map(Object))
    if (uri) Image.prefetch(uri).catch(() => undefined);

  stopEarlier();
  const stopWatching = connectivity.watch(report);
  stopEarlier = stopWatching;
  const stopListening = navigationRef.addListener('state', () => {
    if (firstRoute()?.key === first?.key) return;
    stopListening();
    stopWatching();
    // The alert has no button, so it has to be closed here.
    report(true);
  });
}
