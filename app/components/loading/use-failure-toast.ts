import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { setToaster } from '@/core/overlay-actions';
import type { Progress } from '@/core/progress';
import type { RootState } from '@/core/state';
import { translate } from '@/i18n';

/** Tells that what still stands there could not be loaded anew, unless an alert has just said so. */
export function useFailureToast(progress: Progress, isStanding: boolean) {
  const { getState, dispatch } = useStore<RootState>();
  const before = useRef(progress);
  useEffect(() => {
    const hasFailed = before.current === 'running' && progress === 'failed';
    before.current = progress;
    if (hasFailed && isStanding && !getState().appReducer.alert.show)
      dispatch(setToaster({ title: translate('general.error_occurred'), type: 'FAIL' }));
  }, [progress, isStanding, getState, dispatch]);
}
