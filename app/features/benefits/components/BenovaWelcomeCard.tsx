/*
 * Greets the user with a translated title and description beside a banner picture; it takes no
 * props and holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption, SubHeading } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

export function BenovaWelcomeCard() {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <SubHeading weight="bold" color={Colors.PRIMARY_COLOR}>
          {t('dashboard.title')}
        </SubHeading>
        <Caption color={Colors.TEXT_ASH}>{t('dashboard.welcome_card.description')}</Caption>
      </View>
      <View style={styles.picture}>
        <Picture source={Images.illustration.benova.dashboard_banner} />
      </View>
    </Card>
  );
}

/**
 * The picture has a fixed size while the words take the remaining width, so longer translations
 * wrap instead of pushing the picture out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  picture: { width: 116, height: 96 },
});
