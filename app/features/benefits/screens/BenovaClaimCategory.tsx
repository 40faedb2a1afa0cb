import { ScrollView, StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { useTexts } from '@/i18n';

import { formCategories, titleOf } from '../claim-categories';
import { BenovaMenuButton } from '../components/BenovaMenuButton';
import { navigateToBenovaClaimForm } from '../routes';

export default function BenovaClaimCategory() {
  const t = useTexts();
  return (
    <Screen title={t('claims.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        {formCategories.map((type) => (
          <BenovaMenuButton
            key={type}
            text={t(titleOf(type))}
            onPress={() => navigateToBenovaClaimForm({ type })}
          />
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
});
