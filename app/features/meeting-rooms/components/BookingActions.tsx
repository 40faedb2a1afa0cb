/*
 * Offers editing, cancelling and checking out at the bottom of a booking. The phase of the booking
 * decides which buttons work. Editing opens the form with the booking, while the other two ask
 * first and then dispatch a request. The request carries a callback from `resultWith`, which
 * either shows the refusal and stays on the screen, or shows a toast and closes it.
 */
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { hourOf } from '@/components/text/dates';
import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert, type Alert } from '@/core/overlay-actions';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { bookingAlert, endingQuestion } from '../booking-alerts';
import { phaseOf } from '../booking-time';
import { navigateToMeetingRoomEditReservation } from '../routes';
import type { MeetingBooking } from '../types';

interface Props {
  booking: MeetingBooking;
  /** A newer version is loading. Editing waits for it, or the form would overwrite newer changes. */
  isStale: boolean;
}

export function BookingActions({ booking, isStale }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { id: bookingID, toTimePeriod } = booking;
  // The time is passed in from a hook instead of being read once, so the buttons can follow the
  // clock while the screen stays open.
  const phase = phaseOf(booking, useTime('minute'));

  /** Makes the callback of a request: it shows the success or the refusal. */
  const resultWith = (success: string, refusal: Partial<Alert>) => (errorCode?: number) => {
    // A call without a code means success. On a refusal the screen stays open, so the user still
    // sees the booking.
    if (errorCode) {
      dispatch(showCustomAlert(refusal));
      return;
    }
    dispatch(setToaster({ title: success, type: 'SUCCESS' }));
    close();
  };

  const cancel = () => {
    const callback = resultWith(
      t('meeting_rooms.meeting_detail.cancel_success_toast'),
      bookingAlert(t('meeting_rooms.meeting_detail.cancel_booking_alert_session'), {
        body: t('meeting_rooms.meeting_detail.cancel_booking_alert_session_details'),
      }),
    );
    dispatch(
      showCustomAlert(
        endingQuestion(t('meeting_rooms.meeting_detail.cancel_booking_alert'), {
          deleteButton: true,
          // `endingQuestion` puts "Yes" on the secondary button, so the request belongs here and
          // not on the primary one. `onLost` closes the screen without a toast.
          onPressSecondaryButton: () =>
            dispatch(
              actions.requestUserCancelMeetingRoom({ bookingID, callback, onLost: () => close() }),
            ),
        }),
      ),
    );
  };

  const checkOut = () => {
    const callback = resultWith(
      t('meeting_rooms.meeting_detail.checkout_success_toast'),
      bookingAlert(t('meeting_rooms.meeting_detail.checkout_booking_alert_session')),
    );
    // The end of the booking completes the title, so the user sees until when the room would still
    // be theirs.
    const title = t('meeting_rooms.meeting_detail.check_out_booking_alert.title');
    dispatch(
      showCustomAlert(
        endingQuestion(`${title} ${hourOf(toTimePeriod)}`, {
          body: t('meeting_rooms.meeting_detail.check_out_booking_alert.desc'),
          onPressSecondaryButton: () =>
            dispatch(actions.requestUserCheckoutMeetingRoom({ bookingID, callback })),
        }),
      ),
    );
  };

  // Cancelling is possible before and during a booking, checking out only while it runs. Neither
  // waits for a stale booking to reload, because they send just its id and cannot overwrite newer
  // details.
  return (
    <BottomBar>
      <Button
        filled
        disabled={phase === 'ended' || isStale}
        onPress={() => navigateToMeetingRoomEditReservation({ booking })}
      >
        {t('meeting_rooms.meeting_detail.edit_booking')}
      </Button>
      <ButtonRow>
        <Button danger disabled={phase === 'ended'} onPress={cancel}>
          {t('meeting_rooms.meeting_detail.cancel_booking')}
        </Button>
        <Button disabled={phase !== 'running'} onPress={checkOut}>
          {t('meeting_rooms.meeting_detail.check_out')}
        </Button>
      </ButtonRow>
    </BottomBar>
  );
}
