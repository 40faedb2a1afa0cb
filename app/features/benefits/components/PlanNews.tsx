/*
 * Provides two short notices about the insurance plan: when it was last updated, and that a change
 * is in progress. Both draw the same private card, News, and differ in icon and text.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Card } from '@/components/layout/Card';
import { dateText } from '@/components/text/dates';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

const News = ({ icon, children }: { icon: ImageSourcePropType; children: string }) => (
  <Card style={styles.card}>
    <Image source={icon} style={styles.icon} />
    <Caption weight="medium" style={styles.text}>
      {children}
    </Caption>
  </Card>
);

/**
 * The text is trimmed before the date is added, so that exactly one space separates them whatever
 * the translation ends with. The template makes a single string of both, which is what News
 * accepts as children.
 */
export function LatestUpdateCard({ updatedDateTime }: { updatedDateTime: string }) {
  const t = useTexts();
  const date = dateText(updatedDateTime, 'D MMMM YYYY');
  return (
    <News icon={Images.icons.general.ic_calendar}>
      {`${t('medical_benefits.latest_update').trim()} ${date}`}
    </News>
  );
}

export function PlanChangeInProgressCard() {
  const t = useTexts();
  return <News icon={Images.icons.general.ic_timer}>{t('medical_benefits.in_progress')}</News>;
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  text: { flex: 1, color: Colors.PRIMARY_COLOR },
});
