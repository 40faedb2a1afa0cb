import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { onReloadShown } from '@/core/loading/data-version';
import { navigateToScanQR } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import { setLocationData } from '@/today/actions';

const locationAlert = (text: 'body' | 'body_qr') =>
  showCustomAlert({
    type: 'GENERAL',
    icon: Images.icons.status.ic_warning,
    title: translate('general.alert'),
    body: translate(`health_dashboard.location_error.${text}`),
    primaryButtonTitle: translate('general.yes'),
  });

const permissionAlert = (onSettings: () => void) =>
  showCustomAlert({
    type: 'PERMISSION_REQUIRED',
    icon: Images.icons.status.ic_warning,
    title: translate('general.location_permission.title'),
    body: translate('general.location_permission.body'),
    primaryButtonTitle: translate('general.close'),
    secondaryButtonTitle: translate('general.go_to_settings'),
    onPressSecondaryButton: onSettings,
  });

/** Asks again if the phone lets the app: an iPhone forgets "Allow Once" soon after the user has left the app. */
const ask = () => permissions.request('location');

/** Reads the position, where the app may. If that fails, the last one stays. */
export function useLocate() {
  const dispatch = useDispatch();
  return useCallback(async () => {
    const { value } = await geolocation.position();
    if (value) dispatch(setLocationData(value));
  }, [dispatch]);
}

/** Reads the position when the screen opens, for an emergency and for the daily status. */
export function useLocationAtOpening() {
  const dispatch = useDispatch();
  const locate = useLocate();
  useEffect(() => {
    const begin = async () => {
      const answer = await permissions.request('location', {
        title: translate('health_dashboard.location_permission.title'),
        message: translate('health_dashboard.location_permission.body'),
        accept: translate('general.ok'),
        cancel: translate('general.cancel'),
      });
      if (answer !== 'granted') return dispatch(locationAlert('body'));
      await locate();
    };
    void begin();
    // It may stay open until the next day.
    return onReloadShown(() => void locate());
  }, [dispatch, locate]);
}

/** Calls `checkIn` if the app may read the position. */
export function useLocationCheck(checkIn: () => void) {
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const locate = async () => {
    const { value } = await geolocation.position();
    dispatch(setLocationData(value ?? { latitude: '0.0', longitude: '0.0' }));
  };
  return async () => {
    if ((await geolocation.switchOn()).problem) return;
    if (['denied', 'blocked'].includes(await ask()))
      return dispatch(permissionAlert(() => close()));
    // The user does not wait for the position.
    void locate();
    if (isOnTop()) checkIn();
  };
}

/** Opens the scanner for the QR code at the office, which needs the position. */
export function useOfficeScan() {
  const dispatch = useDispatch();
  return async () => {
    if ((await ask()) === 'granted') navigateToScanQR();
    else dispatch(locationAlert('body_qr'));
  };
}
