import type { UnknownAction } from '@reduxjs/toolkit';

import { showCustomAlert } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { errorMonitor } from '@/platform/error-monitor';

type Dispatch = (action: UnknownAction) => unknown;

const scriptErrorAlert = () =>
  showCustomAlert({
    type: 'PERMISSION_REQUIRED',
    title: 'Error!',
    body: 'System error and try again later.',
    primaryButtonTitle: 'OK',
  });

export const tellOfScriptErrors = (dispatch: Dispatch) =>
  errorMonitor.onScriptError((error, isFatal) => {
    if (isFatal) dispatch(scriptErrorAlert());
    else console.log('JSException ', error);
  });

export function watchForErrors(dispatch: Dispatch) {
  // In development, React Native's own error page says more.
  if (!__DEV__) tellOfScriptErrors(dispatch);
  // The monitor starts last, since it passes what it has recorded on to the handler that it finds.
  errorMonitor.start({ dsn: EnvConfig.SENTRY_DSN, environment: EnvConfig.SENTRY_ENV });
}
