import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import type { RoomSearch } from './types';

/** The common look of all alerts about rooms and bookings. */
export const bookingAlert = (title: string, more?: Partial<Alert>): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.meeting_rooms.warning,
  title,
  ...more,
});

/** A `bookingAlert` with "Yes" and "No". */
export const bookingQuestion = (title: string, more: Partial<Alert>) =>
  bookingAlert(title, {
    primaryButtonTitle: translate('general.yes'),
    secondaryButtonTitle: translate('general.no'),
    ...more,
  });

/** Asks before a booking is cancelled or ended. "No" comes first. */
export const endingQuestion = (title: string, more: Partial<Alert>) =>
  bookingAlert(title, {
    primaryButtonTitle: translate('general.no'),
    secondaryButtonTitle: translate('general.yes'),
    invertButtonOrder: true,
    secondaryActs: true,
    ...more,
  });

export const dayFullAlert = () =>
  bookingAlert(translate('meeting_rooms.make_reservation.error_book_limit.title'), {
    body: translate('meeting_rooms.make_reservation.error_book_limit.subtitle'),
  });

type Explained =
  | `search.empty_${'floor' | 'building'}`
  | `make_reservation.error_${'booked' | 'past' | 'common'}`
  | 'edit_booking.error_common';

const explained = (key: Explained) =>
  bookingAlert(translate(`meeting_rooms.${key}.heading`), {
    body: translate(`meeting_rooms.${key}.subheading`),
  });

export const nothingFreeAlert = ({ floor }: RoomSearch) =>
  explained(floor ? 'search.empty_floor' : 'search.empty_building');

/** Says why a booking was refused. `onUnavailable` is called if the room cannot be booked at all. */
export function getMeetingBookingErrorAlert(
  errorCode: number,
  isEdit: boolean,
  onUnavailable: () => void,
): Partial<Alert> {
  if (errorCode === 110005) return explained('make_reservation.error_booked');
  if (errorCode === 110008) return explained('make_reservation.error_past');
  if (errorCode === 110014) return dayFullAlert();
  return {
    ...explained(isEdit ? 'edit_booking.error_common' : 'make_reservation.error_common'),
    type: 'GENERAL_NON_CLOSABLE',
    onPressPrimaryButton: onUnavailable,
  };
}
