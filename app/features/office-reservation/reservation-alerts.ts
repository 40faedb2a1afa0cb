import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

/** The common look of all alerts about office days. They can only be closed by a button. */
export const reservationAlert = (title: string, more?: Partial<Alert>): Partial<Alert> => ({
  type: 'WFO_RESERVATION_POPUP',
  icon: Images.illustration.self_assessment.warning,
  title,
  ...more,
});

/** Asks before reserved days are removed. "Cancel" comes first. */
export const cancellingQuestion = (title: string, body: string, onYes: () => void) =>
  reservationAlert(title, {
    body,
    primaryButtonTitle: translate('general.cancel'),
    secondaryButtonTitle: translate('general.yes'),
    invertButtonOrder: true,
    secondaryActs: true,
    deleteButton: true,
    onPressSecondaryButton: onYes,
  });

/** Says that a reservation was refused, if the screen itself does not show it. */
export const fullAlert = () =>
  reservationAlert('Oops!', {
    body: translate('reservation.calendar.error.max_total_capacity'),
  });
