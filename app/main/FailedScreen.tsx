import { Failed } from '@/components/loading/Failed';
import { Screen } from '@/components/layout/Screen';
import { navigationRef } from '@/core/navigation';
import { useTexts } from '@/i18n';

/** Takes the place of a screen that could not be drawn, and leads back to the one below. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const t = useTexts();
  return (
    <Screen title={t('general.oops')} hideBackIcon={!navigationRef.canGoBack()}>
      <Failed onRetry={onRetry} />
    </Screen>
  );
}
