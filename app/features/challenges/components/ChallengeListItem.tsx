/*
 * Shows one challenge of the list as a card with a picture, a title and a badge. `openerOf`
 * decides where a press leads; for an ended challenge that the user has not joined it gives
 * undefined, and the card gets no press handler. The badge is chosen from the same `status` and
 * `joined`, and a status other than live or over has none.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { openerOf } from '../open-challenge';
import type { Challenge } from '../types';

export function ChallengeListItem({ challenge }: { challenge: Challenge }) {
  const { title, banner, status, joined, quotaStatus, remainingDays = 0 } = challenge;
  const t = useTexts();
  // Live but not joined: the badge counts the days left. The call to join also needs a known quota
  // status other than FULL, so 'AVAILABLE' shows it and a missing one hides it.
  const isOpen = status === 'live' && !joined;
  return (
    <Card style={styles.card} onPress={openerOf(challenge)}>
      <View style={styles.picture}>
        <Picture source={banner} placeholder={Images.place_holders.general.image} fit="cover" />
      </View>
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={3}>
          {title}
        </Caption>
        {isOpen ? (
          <StatusBadge meaning="waiting">
            {t('challenge.challenge_list.days_left', { value: remainingDays })}
          </StatusBadge>
        ) : status === 'live' ? (
          <StatusBadge meaning="good">{t('challenge.challenge_list.already_played')}</StatusBadge>
        ) : (
          status === 'over' && <StatusBadge>{t('challenge.challenge_list.ended')}</StatusBadge>
        )}
      </View>
      {isOpen && quotaStatus && quotaStatus !== 'FULL' && (
        <Text weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
          {t('challenge.challenge_list.join_now')}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 60, height: 60, overflow: 'hidden', borderRadius: 10 },
  texts: { flex: 1, gap: 6 },
});
