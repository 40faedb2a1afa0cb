import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';

import type { WebViewParams } from '@/core/navigation/portal-handoff';
import { reportUse } from '@/core/report-use';
import type { RootState } from '@/core/store/state';
import { requestDolphinData } from '@/features/home/public';

/** Readers of news and users of the chat bot may be asked for their opinion afterwards. */
export function useLeaving(type: WebViewParams['type']) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  useEffect(
    () => () => {
      const { profile } = getState().appReducer;
      if (type === 'NEWS') reportUse('ViewedNewsArticle', profile?.employeeId);
      if (type === 'CHATBOT') dispatch(requestDolphinData());
    },
    [type, dispatch, getState],
  );
}
