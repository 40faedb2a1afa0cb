/*
 * Asks for the working places only once the mode is known; until then, progress and reloading are
 * those of the mode, which has to come first.
 */
import { useList } from '@/core/loading/loaded';

import { getErtWorkPlaces } from './actions';
import { useMode } from './use-mode';

/** The choices of the present mode. */
export function useWorkPlaces() {
  const { value: isCallTree, ...mode } = useMode();
  const isKnown = isCallTree !== undefined;
  const list = useList(getErtWorkPlaces, isKnown && { isCallTree }, { reload: 'never' });
  return {
    places: list.rows,
    progress: isKnown ? list.progress : mode.progress,
    load: isKnown ? list.onReload : mode.onReload,
  };
}
