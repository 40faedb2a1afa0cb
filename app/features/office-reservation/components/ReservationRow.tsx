/*
 * Draws one reserved day: an icon, the date, the place, a badge for the status and, where allowed,
 * a button to cancel. lookOf turns the status into a colour, a badge meaning and a text key, and
 * the row adds what depends on the date or the caller. A day may carry an APPROVED or NEEDAPPROVAL
 * status while still a draft, so the status alone does not settle the badge.
 */
import { Image, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/layout/Card';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Text } from '@/components/text/Typography';
import { wordsOf } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts, type TextKey } from '@/i18n';

import { isDraft, isOver } from '../office-calendar';
import type { Reservation } from '../types';
import { placeOf, shortDate } from '../wording';

interface Props {
  reservation: Reservation;
  /** Shows a button to cancel the day, as long as that is possible. */
  onRemove?: () => void;
}

interface Look {
  color: string;
  meaning: 'good' | 'waiting' | 'bad' | 'neutral';
  /**
   * Left out when the status has no text. The row then draws no badge at all.
   */
  status?: TextKey;
}

function lookOf(reservation: Reservation): Look {
  switch (reservation.status) {
    case 'APPROVED':
      // A draft has the green icon of an approved day, but a neutral badge saying that it is not
      // submitted yet.
      return isDraft(reservation)
        ? { color: Colors.ICON_GREEN_COLOR, meaning: 'neutral', status: 'general.not_submitted' }
        : { color: Colors.ICON_GREEN_COLOR, meaning: 'good', status: 'reservation.approved' };
    case 'NEEDAPPROVAL':
      // Draft and sent day look alike here. Only the text differs: approval is required, or is
      // being waited for.
      return {
        color: Colors.TEXT_AMBER_COLOR,
        meaning: 'waiting',
        status: isDraft(reservation)
          ? 'reservation.reservation_date.leader_approval_require'
          : 'reservation.reservation_date.leader_approval_waiting',
      };
    case 'REJECTED':
      return {
        color: Colors.ERROR_RED_COLOR,
        meaning: 'bad',
        status: 'reservation.reservation_date.request_rejected',
      };
    // TIMEOUT ends up here, as would a status that has no case of its own: a grey icon without a
    // badge.
    default:
      return { color: Colors.TEXT_DISABLED_COLOR, meaning: 'neutral' };
  }
}

export function ReservationRow({ reservation, onRemove }: Props) {
  const t = useTexts();
  const { date, status } = reservation;
  const look = lookOf(reservation);
  // Lost days get the closed icon and a faint date. They also have no button to cancel, even if
  // the caller passes onRemove, and neither do days that are over.
  const isLost = status === 'REJECTED' || status === 'TIMEOUT';
  const { ic_calander_active, ic_calander_closed } = Images.icons.meeting_room;
  return (
    <Card style={styles.row}>
      <Image
        source={isLost ? ic_calander_closed : ic_calander_active}
        style={[styles.icon, { tintColor: look.color }]}
      />
      <View style={styles.texts}>
        <Caption weight="bold" style={isLost && styles.faint}>
          {shortDate(date)}
        </Caption>
        <Text style={styles.faint}>{placeOf(reservation, t('general.floor'))}</Text>
        {look.status && (
          <View style={styles.status}>
            <StatusBadge meaning={look.meaning}>{t(look.status)}</StatusBadge>
          </View>
        )}
      </View>
      {onRemove && !isLost && !isOver(reservation) && (
        <IconButton
          label={wordsOf(t('general.remove'), shortDate(date))}
          icon={Images.icons.general.ic_trash}
          color={Colors.ERROR_RED_COLOR}
          onPress={onRemove}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  faint: { color: Colors.TEXT_ASH },
  status: { paddingTop: 6 },
});
