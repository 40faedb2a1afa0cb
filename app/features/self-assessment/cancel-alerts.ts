/*
 * Builds the yes/no alerts that ask before a code or an assessment is cancelled. Both go through
 * `question`, which sets the layout and buttons, and add an icon. Nothing is cancelled here: the
 * caller's `onYes` runs when the primary button is pressed.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import type { ShuttleReservation } from './types';

const question = (title: string, body: string, onYes: () => void): Partial<Alert> => ({
  type: 'FAMILY_MEMBER_DELETE_BUTTON',
  title,
  body,
  primaryButtonTitle: translate('general.yes'),
  secondaryButtonTitle: translate('general.no'),
  invertButtonOrder: true,
  deleteButton: true,
  onPressPrimaryButton: onYes,
});

/** Says what is cancelled with the code: the reserved day, and the seat in the car if that is still possible. */
export function cancelCodeAlert(
  { pickUp, dropOff, pickupCancelable, dropOffCancelable }: Partial<ShuttleReservation>,
  hasToReserve: boolean,
  onYes: () => void,
) {
  // One booked leg that can no longer be cancelled is enough. With both legs booked and only
  // `pickupCancelable` true, the text is that of 'reservation_cancel'.
  const isTooLate = (dropOff && !dropOffCancelable) || (pickUp && !pickupCancelable);
  const group = isTooLate ? 'reservation_cancel' : 'reservation_cancel_with_shuttle';
  const alone = hasToReserve ? 'alert_description' : 'alert_description_level0';
  // Without a booked leg the group above is ignored, and `hasToReserve` alone picks the body.
  const [title, text] =
    pickUp || dropOff
      ? ([`${group}.title`, `${group}.alert_description`] as const)
      : (['delete_qr.alert_title', `delete_qr.${alone}`] as const);
  return {
    icon: Images.icons.status.ic_qr,
    ...question(translate(`self_assessment.${title}`), translate(`self_assessment.${text}`), onYes),
  };
}

export const cancelAssessmentAlert = (onYes: () => void) => ({
  icon: Images.icons.status.ic_alert,
  ...question(
    translate('self_assessment.delete_assessment.title'),
    translate('self_assessment.delete_assessment.alert_description'),
    onYes,
  ),
});
