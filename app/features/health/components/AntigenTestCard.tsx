/*
 * Shows whether the antigen test has been done, as a picture beside two lines of text. The single
 * flag `isSubmitted` decides the picture, the colour and both texts, so they cannot contradict
 * each other.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

export function AntigenTestCard({ isSubmitted }: { isSubmitted: boolean }) {
  const t = useTexts();
  const { covid_test_done, covid_test_pending } = Images.illustration.health_dashboard;
  // With `isSubmitted` false, both lines turn red, the first ends in `general.not_yet` and the
  // second uses the `do_antigen` text.
  const color = isSubmitted ? Colors.PRIMARY_COLOR : Colors.ERROR_RED_COLOR;
  return (
    <Card testID="COVID_TEST_VIEW" style={styles.card}>
      <View style={styles.picture}>
        <Picture source={isSubmitted ? covid_test_done : covid_test_pending} />
      </View>
      <View style={styles.texts}>
        <Caption weight="bold" style={{ color }}>
          {t('health_dashboard.rapid_test.antigen_status')}
          {t(isSubmitted ? 'general.done' : 'general.not_yet')}
        </Caption>
        <Caption style={{ color }}>
          {t(`health_dashboard.rapid_test.${isSubmitted ? 'thank_you' : 'do_antigen'}`)}
        </Caption>
      </View>
    </Card>
  );
}

/**
 * The picture keeps its fixed size, and `flex: 1` gives the texts the remaining width, so that
 * long translations wrap inside the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 100, height: 60 },
  texts: { flex: 1, gap: 4 },
});
