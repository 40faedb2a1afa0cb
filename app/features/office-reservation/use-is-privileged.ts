import { useRecord } from '@/core/loading/loaded';
import { tokenObject } from '@/core/session/app-selectors';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';

import { requestWhitelistData } from './actions';

/** Whether the user gets a place on a full floor. That holds for upper layers and for users on the whitelist. */
export function useIsPrivileged() {
  const { layer } = useSelector(tokenObject);
  const whitelist = useRecord(requestWhitelistData).value;
  return isBetweenUserLayers(layer, 0, 2) || whitelist?.optionalReservation === true;
}
