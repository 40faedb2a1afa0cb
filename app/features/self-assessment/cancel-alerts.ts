import type { Alert } from '@/core/app-actions';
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
  onPressPrimaryButton: onYes,
});

/** Says what goes with the code: the reserved day, and the seat in the company's car if it still can. */
export function cancelCodeAlert(
  { pickUp, dropOff, pickupCancelable, dropOffCancelable }: Partial<ShuttleReservation>,
  hasToReserve: boolean,
  onYes: () => void,
) {
  const isTooLate = (dropOff && !dropOffCancelable) || (pickUp && !pickupCancelable);
  const group = isTooLate ? 'reservation_cancel' : 'reservation_cancel_with_shuttle';
  const alone = hasToReserve ? 'alert_description' : 'alert_description_level0';
  const text =
    pickUp || dropOff
      ? translate(`self_assessment.${group}.alert_description`)
      : translate(`self_assessment.delete_qr.${alone}`);
  const icon = Images.icons.status.ic_qr;
  return { icon, ...question(translate('self_assessment.delete_qr.alert_title'), text, onYes) };
}

export const cancelAssessmentAlert = (onYes: () => void) => ({
  icon: Images.icons.status.ic_alert,
  ...question(
    translate('self_assessment.delete_assessment.title'),
    translate('self_assessment.delete_assessment.alert_description'),
    onYes,
  ),
});
