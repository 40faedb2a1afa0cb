/*
 * Supplies the work places, fetching whatever is still missing: while the call-tree flag is
 * undefined `load` asks for the type, and afterwards for the places. The reported progress follows
 * the same switch.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { useLoading } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';

import { getErtType, getErtWorkPlaces } from './actions';
import { isCallTreeSelector, workPlacesSelector } from './selectors';

/** The dashboard has loaded them already, unless that failed or the user came another way. */
export function useWorkPlaces() {
  const dispatch = useDispatch();
  const isModeKnown = useSelector(isCallTreeSelector) !== undefined;
  const places = useSelector(workPlacesSelector);
  const typeProgress = useProgress(getErtType);
  const placesProgress = useProgress(getErtWorkPlaces);
  const load = useCallback(
    () => dispatch(isModeKnown ? getErtWorkPlaces() : getErtType()),
    [dispatch, isModeKnown],
  );
  // An empty list also differs from undefined, so it counts as already there.
  useLoading(load, places !== undefined || placesProgress === 'running');
  return { places, progress: isModeKnown ? placesProgress : typeProgress, load };
}
