import { Notice } from '@/components/loading/Notice';
import { Screen } from '@/components/layout/Screen';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Stands in for every screen that is still to come. */
export default function NotAvailableYet() {
  const t = useTexts();
  return (
    <Screen title={t('general.not_available_yet.title')}>
      <Notice picture={Images.icons.status.ic_cup} text={t('general.not_available_yet.text')} />
    </Screen>
  );
}
