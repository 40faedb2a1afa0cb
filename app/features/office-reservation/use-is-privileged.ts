import { useRecord } from '@/core/loading/loaded';
import { tokenObject } from '@/core/session/app-selectors';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';

import { requestWhitelistData } from './actions';

/** Whether the user gets a place where the floor has none left: the upper layers, and whom the company has named. */
export function useIsPrivileged() {
  const { layer } = useSelector(tokenObject);
  const whitelist = useRecord(requestWhitelistData).value;
  return isBetweenUserLayers(layer, 0, 2) || whitelist?.optionalReservation === true;
}
