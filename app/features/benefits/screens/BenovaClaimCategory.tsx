import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { useTexts } from '@/i18n';

import { formCategories, titleOf } from '../claim-categories';
import { BenovaMenuButton } from '../components/BenovaMenuButton';
import { navigateToBenovaClaimForm } from '../routes';

export default function BenovaClaimCategory() {
  const t = useTexts();
  return (
    <Screen title={t('claims.title')}>
      <ScrollPage>
        {formCategories.map((type) => (
          <BenovaMenuButton
            key={type}
            text={t(titleOf(type))}
            onPress={() => navigateToBenovaClaimForm({ type })}
          />
        ))}
      </ScrollPage>
    </Screen>
  );
}
