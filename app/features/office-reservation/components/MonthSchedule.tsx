import { useContext, useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Reveal } from '@/components/fields/Field';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { removeReservation } from '../actions';
import { isDraft } from '../office-calendar';
import { cancellingQuestion, reservationAlert } from '../reservation-alerts';
import type { Reservation } from '../types';
import { ReservationRow } from './ReservationRow';

interface Props {
  reservations: Reservation[];
  /** The days that the user has just added. */
  added: string[];
  onRemoved: () => void;
}

/**
 * All reserved days of the shown month. Each can be given back. The new ones stand first: further down, they would
 * take the calendar out of sight, where the next day is chosen.
 */
export function MonthSchedule({ reservations, added, onRemoved }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();

  const remove = (reservationId: string) => {
    const callback = () => {
      const title = t('reservation.calendar.reservation_removed');
      dispatch(setToaster({ title, type: 'SUCCESS' }));
      onRemoved();
    };
    const onError = () => {
      const refusal = {
        body: t('reservation.calendar.cancel_qr_error'),
        primaryButtonTitle: t('general.cancel'),
      };
      dispatch(showCustomAlert(reservationAlert('Oops!', refusal)));
    };
    dispatch(removeReservation({ reservationId, callback, onError }));
  };
  const askToRemove = (reservation: Reservation) => {
    const { id, status } = reservation;
    if (isDraft(reservation)) return remove(id);
    const kind = status === 'APPROVED' ? 'approve' : 'not_approve';
    const title = t(`reservation.calendar.remove_reservation_title_${kind}`);
    const body = t(`reservation.calendar.remove_reservation_subtitle_${kind}`);
    dispatch(showCustomAlert(cancellingQuestion(title, body, () => remove(id))));
  };
  const isNew = (each: Reservation) => isDraft(each) && added.includes(each.date);
  const byNews = [...reservations.filter(isNew), ...reservations.filter((each) => !isNew(each))];
  return byNews.map((reservation) => (
    <InSight key={reservation.id} isNew={isNew(reservation)}>
      <ReservationRow reservation={reservation} onRemove={() => askToRemove(reservation)} />
    </InSight>
  ));
}

/** Brings a new row into sight: on a phone it appears below the fold, and nothing seems to have happened. */
function InSight({ isNew, children }: { isNew: boolean; children: ReactNode }) {
  const reveal = useContext(Reveal);
  const row = useRef<View>(null);
  useEffect(() => {
    if (isNew && row.current) reveal(row.current);
  }, [isNew, reveal]);
  return (
    <View ref={row} collapsable={false}>
      {children}
    </View>
  );
}
