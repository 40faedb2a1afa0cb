import { useSelector } from '@/core/state';

import { getErtType } from './actions';
import { isCallTreeSelector } from './selectors';
import { useKept } from './use-kept';

/** Whether health is told daily, or only the working status. Asks for it unless a screen before has. */
export function useMode() {
  const isKnown = useSelector(isCallTreeSelector) !== undefined;
  return useKept(getErtType, isCallTreeSelector, !isKnown);
}
