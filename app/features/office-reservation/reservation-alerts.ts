import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

/** How every notice about office days looks. It has to be answered. */
export const reservationAlert = (title: string, more?: Partial<Alert>): Partial<Alert> => ({
  type: 'WFO_RESERVATION_POPUP',
  icon: Images.illustration.self_assessment.warning,
  title,
  ...more,
});

/** Asks before reserved days are lost. The button that changes nothing comes first. */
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

/** Tells of a refused reservation, where nothing on the screen does. */
export const fullAlert = () =>
  reservationAlert('Oops!', {
    body: translate('reservation.calendar.error.max_total_capacity'),
  });
