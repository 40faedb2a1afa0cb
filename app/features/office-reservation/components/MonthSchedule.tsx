/*
 * Draws a row for each reservation and handles its removal. A press on a row goes through a
 * question first, unless the day is a draft, and ends in one removal request. A success is told by
 * a toaster, a failure by an alert.
 */
import { useDispatch } from 'react-redux';

import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { removeReservation } from '../actions';
import { isDraft } from '../office-calendar';
import { cancellingQuestion, reservationAlert } from '../reservation-alerts';
import type { Reservation } from '../types';
import { ReservationRow } from './ReservationRow';

interface Props {
  month: string;
  reservations: Reservation[];
}

/** All reserved days of the month. Each can be cancelled. */
export function MonthSchedule({ month, reservations }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();

  // The id and the month go out together with both outcomes, so a row needs to know nothing of the
  // request.
  const remove = (reservationId: string) => {
    const callback = () => {
      const title = t('reservation.calendar.reservation_removed');
      dispatch(setToaster({ title, type: 'SUCCESS' }));
    };
    const onError = () => {
      const refusal = {
        body: t('reservation.calendar.cancel_qr_error'),
        primaryButtonTitle: t('general.cancel'),
      };
      dispatch(showCustomAlert(reservationAlert('Oops!', refusal)));
    };
    dispatch(removeReservation({ reservationId, month, callback, onError }));
  };
  const askToRemove = (reservation: Reservation) => {
    const { id, status } = reservation;
    // A draft is removed at once, without a question.
    if (isDraft(reservation)) return remove(id);
    // Picks the ending of both text keys. A day with NEEDAPPROVAL, like one with another status
    // than APPROVED, gets the texts ending in "not_approve".
    const kind = status === 'APPROVED' ? 'approve' : 'not_approve';
    const title = t(`reservation.calendar.remove_reservation_title_${kind}`);
    const body = t(`reservation.calendar.remove_reservation_subtitle_${kind}`);
    dispatch(showCustomAlert(cancellingQuestion(title, body, () => remove(id))));
  };
  return reservations.map((reservation) => (
    <ReservationRow
      key={reservation.id}
      reservation={reservation}
      onRemove={() => askToRemove(reservation)}
    />
  ));
}
