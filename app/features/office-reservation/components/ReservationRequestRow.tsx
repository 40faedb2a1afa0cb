import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';
import { Chevron } from '@/components/pictures/Chevron';
import { momentOf } from '@/components/text/dates';
import { StatusBadge } from '@/components/text/StatusBadge';
import { useTexts } from '@/i18n';

import type { Reservation } from '../types';

interface Props {
  reservation: Reservation;
  onPress: (reservation: Reservation) => void;
}

/** An office day of a team member, as the leader sees it. It only opens while it waits for a decision. */
export function ReservationRequestRow({ reservation, onPress }: Props) {
  const t = useTexts();
  const { status, userId, name, approvedDatetime } = reservation;
  const isWaiting = status === 'NEEDAPPROVAL';
  const isApproved = status === 'APPROVED';
  const decidedOn = t(isApproved ? 'reservation.approved_on' : 'reservation.rejected_on');
  return (
    <Card style={styles.card} onPress={isWaiting ? () => onPress(reservation) : undefined}>
      <PersonRow
        id={userId}
        name={name}
        // The date has its own line. Otherwise the Indonesian text would be cut on small phones.
        lines={
          approvedDatetime
            ? [`${decidedOn} :`, momentOf(approvedDatetime).format('YYYY-MM-DD')]
            : []
        }
      >
        {isWaiting ? (
          <Chevron to="right" />
        ) : (
          <StatusBadge meaning={isApproved ? 'good' : 'bad'}>
            {t(isApproved ? 'reservation.approved' : 'reservation.rejected')}
          </StatusBadge>
        )}
      </PersonRow>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 12 } });
