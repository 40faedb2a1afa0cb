/*
 * Shows the head of a challenge: banner, title, description, period and a status badge. It keeps
 * no state and draws just what it is given. A missing description or period is left out, while a
 * missing title gives way to a general one. The badge reads as ended once the status is over;
 * otherwise it counts the days left, including 0, and is absent if the number is undefined.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Title } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { periodText } from '../challenge-days';
import type { ChallengeDetails } from '../types';

export function ChallengeDetailsCard({ challenge }: { challenge: ChallengeDetails }) {
  const t = useTexts();
  const { title, banner, description, status, remainingDays } = challenge;
  // Falsy when either date is missing, so the line is left out rather than shown half filled.
  const period = periodText(challenge);
  return (
    <Card style={styles.card}>
      <View style={styles.banner}>
        <Picture source={banner} placeholder={Images.place_holders.general.image} fit="cover" />
      </View>
      <Title weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
        {title || t('challenge.title')}
      </Title>
      {!!description && <Caption>{description}</Caption>}
      {!!period && <Caption weight="bold">{period}</Caption>}
      {status === 'over' ? (
        <StatusBadge>{t('challenge.challenge_list.ended')}</StatusBadge>
      ) : (
        remainingDays !== undefined && (
          <StatusBadge meaning="waiting">
            {t('challenge.challenge_list.days_left', { value: remainingDays })}
          </StatusBadge>
        )
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  banner: { height: 170, overflow: 'hidden', borderRadius: 16 },
});
