import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';

import { setToaster } from '@/core/overlay-actions';
import { translate } from '@/i18n';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import type { GuardedAbility } from '@/platform/permissions/types';

const ask = async (ability: GuardedAbility) => (await permissions.request(ability)) === 'granted';

export const missing = (ability: 'camera' | 'location') =>
  setToaster({ type: 'WARNING', title: translate(`general.permission.${ability}_access`) });

/** Asks for camera and location. Returns whether the app may use the camera, undefined until the user has answered. */
export function usePermissions(locate: () => void) {
  const dispatch = useDispatch();
  const [maySee, setMaySee] = useState<boolean>();
  useEffect(() => {
    const begin = async () => {
      const camera = await ask('camera');
      setMaySee(camera);
      const location = await ask('exactLocation');
      if (!camera) dispatch(missing('camera'));
      else if (!location) dispatch(missing('location'));
      if (!location) return;
      await geolocation.switchOn();
      // Finding the position takes a while, so it starts now.
      locate();
    };
    void begin();
  }, [dispatch, locate]);
  // The user may have gone to the phone's settings to allow it.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await permissions.check('camera')) === 'granted') setMaySee(true);
    });
    return () => subscription.remove();
  }, []);
  return maySee;
}
