/*
 * Shows a translated welcome title and description beside an illustration. It takes no props and
 * keeps no state.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { CardTitle } from '@/components/text/CardTitle';
import { Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

export function MentoringWelcomeCard() {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <View style={styles.texts}>
        <CardTitle>{t('coaching_and_mentoring.dashboard.welcome')}</CardTitle>
        <Text color={Colors.TEXT_ASH}>
          {t('coaching_and_mentoring.dashboard.welcome_description')}
        </Text>
      </View>
      <Image
        source={Images.illustration.coaching_and_mentoring.group_video}
        style={styles.picture}
      />
    </Card>
  );
}

/**
 * The picture gets 40% of the width inside the card and the texts take what remains after the gap.
 * `contain` fits the whole illustration into its box, without cropping it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  picture: { width: '40%', height: 92, resizeMode: 'contain' },
});
