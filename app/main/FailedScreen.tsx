import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

import { Failed } from '@/components/loading/Failed';
import { Screen } from '@/components/layout/Screen';
import { forgetKept } from '@/core/root-reducer';
import { requestProfile } from '@/core/session-actions';
import { useTexts } from '@/i18n';

/** Takes the place of a screen that could not be drawn, and leads back to the one below. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const t = useTexts();
  const { canGoBack } = useNavigation();
  const dispatch = useDispatch();
  const startAnew = () => {
    // The screen may have failed on what an earlier version of the app has kept.
    dispatch(forgetKept());
    dispatch(requestProfile());
    onRetry();
  };
  return (
    <Screen title={t('general.oops')} hideBackIcon={!canGoBack()}>
      <Failed onRetry={startAnew} />
    </Screen>
  );
}
