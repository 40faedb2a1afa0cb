/*
 * Splits the drafts of the month by status and puts both buttons behind a question, so a press
 * alone changes nothing. Confirming sends the ids of the approved drafts first. The callback of
 * that request then picks the next screen: the confirmation screen if drafts that need approval
 * are left, otherwise the results.
 */
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { buttonClick } from '@/core/analytics';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestToConfirmApproved } from '../actions';
import { draftsOf } from '../office-calendar';
import { cancellingQuestion, reservationAlert } from '../reservation-alerts';
import { resultsOf } from '../results';
import { navigateToWFOReservationConfirmation, navigateToWFOReservationResults } from '../routes';
import type { Reservation } from '../types';

interface Props {
  month: string;
  reservations?: Reservation[];
  /** A newer list is loading. The buttons wait for it, because they act on all its days. */
  isStale: boolean;
  onReset: () => void;
  onConfirmed: () => void;
}

/** Confirms or removes the new days of the month. Days that need approval are sent on the next screen. */
export function MonthButtons({ month, reservations, isStale, onReset, onConfirmed }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Both lists hold drafts only, so days confirmed earlier are neither sent again nor counted for
  // the confirm button.
  const toConfirm = draftsOf(reservations, 'APPROVED');
  const toSend = draftsOf(reservations, 'NEEDAPPROVAL');

  const askToReset = () => {
    const title = t('reservation.calendar.reset_reservation_title');
    const body = t('reservation.calendar.reset_reservation_subtitle');
    dispatch(showCustomAlert(cancellingQuestion(title, body, onReset)));
  };
  const confirm = () => {
    // With two approved drafts and one that needs approval, two ids are sent here, and the third
    // day is left to the confirmation screen. The days that timed out go along to either screen.
    const callback = (timedOut: Reservation[]) => {
      onConfirmed();
      if (toSend.length > 0) navigateToWFOReservationConfirmation({ month, timedOut });
      else navigateToWFOReservationResults(resultsOf('APPROVED', toConfirm, timedOut));
    };
    // May be empty, when each draft needs approval. The request is still dispatched, because its
    // callback is the way to the next screen.
    const ids = toConfirm.map(({ id }) => id);
    dispatch(requestToConfirmApproved({ ids, callback }));
  };
  const askToConfirm = () => {
    buttonClick('WFO_RESERVATION_CONFIRMATION_BUTTON', 'submit');
    const question = reservationAlert(t('reservation.calendar.confirm_popup_title'), {
      icon: Images.illustration.reservation.results,
      body: t('reservation.calendar.confirm_popup_subtitle'),
      primaryButtonTitle: t('general.confirm'),
      secondaryButtonTitle: t('general.cancel'),
      onPressPrimaryButton: confirm,
    });
    dispatch(showCustomAlert(question));
  };
  return (
    <ButtonRow>
      <Button disabled={isStale} onPress={askToReset}>
        {t('general.reset')}
      </Button>
      <Button
        filled
        disabled={isStale || toConfirm.length + toSend.length === 0}
        onPress={askToConfirm}
      >
        {t('general.confirm')}
      </Button>
    </ButtonRow>
  );
}
