import { useKept } from '@/core/loading/use-kept';
import { useSelector } from '@/core/store/state';

import { getErtType } from './actions';
import { isCallTreeSelector } from './selectors';

/** Whether health is told daily, or only the working status. Asks for it unless a screen before has. */
export function useMode() {
  const isKnown = useSelector(isCallTreeSelector) !== undefined;
  return useKept(getErtType, isCallTreeSelector, { isWanted: !isKnown });
}
