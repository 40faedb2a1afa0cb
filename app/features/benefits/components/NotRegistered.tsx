/*
 * Tells users who have not joined Benova that they are not registered, leaving out the second text
 * when the title already ends with it.
 */
import { Notice } from '@/components/loading/Notice';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

export function NotRegistered() {
  const t = useTexts();
  const title = t('dashboard.not_registered');
  const text = t('dashboard.not_registered_sub');
  return (
    <Notice
      picture={Images.illustration.benova.claim_closed}
      title={title}
      // In Indonesian the title already says this.
      text={title.endsWith(text) ? undefined : text}
    />
  );
}
