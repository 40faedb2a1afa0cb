import { useShared } from '@/core/loading/use-shared';
import { useSelector } from '@/core/store/state';

import { getErtType } from './actions';
import { isCallTreeSelector } from './selectors';

/** Whether employees report their health daily, or only their working status. Loads it unless an earlier screen has. */
export function useMode() {
  const isKnown = useSelector(isCallTreeSelector) !== undefined;
  return useShared(getErtType, isCallTreeSelector, { isWanted: !isKnown });
}
