import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { showCustomAlert } from '@/core/overlay-actions';
import { useProgress } from '@/core/progress';

import { requestToReset } from './actions';
import { isDraft } from './office-calendar';
import { cancellingQuestion } from './reservation-alerts';
import type { Reservation } from './types';

/** Gives the function that asks before it takes back all that is not confirmed yet, and then goes on. */
export function useTakeBack(reservations: Reservation[] = []) {
  const dispatch = useDispatch();
  const ids = reservations.filter(isDraft).map(({ id }) => id);
  const [tried, setTried] = useState<string>();
  const hasFailed = useProgress(requestToReset) === 'failed';
  return {
    hasDrafts: ids.length > 0,
    /** Whether these very days could not be taken back. */
    hasFailed: hasFailed && tried === ids.join(),
    askToTakeBack: (title: string, body: string, callback: () => void) => {
      const takeBack = () => {
        setTried(ids.join());
        dispatch(requestToReset({ ids, callback }));
      };
      dispatch(showCustomAlert(cancellingQuestion(title, body, takeBack)));
    },
  };
}
