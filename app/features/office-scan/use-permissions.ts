import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { setToaster } from '@/core/overlay-actions';
import { translate } from '@/i18n';
import { permissions } from '@/platform/permissions';
import type { GuardedAbility } from '@/platform/permissions/types';

const ask = async (ability: GuardedAbility) =>
  ['granted', 'limited'].includes(await permissions.request(ability));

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
      const location = await ask('location');
      if (!camera) dispatch(missing('camera'));
      else if (!location) dispatch(missing('location'));
      // Finding the position takes a while, so it starts now.
      if (location) locate();
    };
    void begin();
  }, [dispatch, locate]);
  return maySee;
}
