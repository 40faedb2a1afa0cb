import { useNavigation } from '@react-navigation/native';

import { Failed } from '@/components/loading/Failed';
import { Screen } from '@/components/layout/Screen';
import { useTexts } from '@/i18n';

/** Takes the place of a screen that could not be drawn, and leads back to the one below. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const t = useTexts();
  const { canGoBack } = useNavigation();
  return (
    <Screen title={t('general.oops')} hideBackIcon={!canGoBack()}>
      <Failed onRetry={onRetry} />
    </Screen>
  );
}
