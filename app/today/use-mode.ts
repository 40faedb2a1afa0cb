import { useSelector } from '@/core/state';
import { useKept } from '@/core/use-kept';

import { getErtType } from './actions';
import { isCallTreeSelector } from './selectors';

/** Whether health is told daily, or only the working status. Asks for it unless a screen before has. */
export function useMode() {
  const isKnown = useSelector(isCallTreeSelector) !== undefined;
  return useKept(getErtType, isCallTreeSelector, { isWanted: !isKnown });
}
