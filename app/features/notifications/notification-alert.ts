/*
 * Builds the alert for one notification: its title, its picture if it has one, and a button that
 * opens what it links to.
 */
import type { Alert } from '@/core/overlay-actions';
import { translate } from '@/i18n';

import { actionLabel, canCheckDetails, onNotificationActionPress } from './notification-action';
import type { NotificationRecord } from './types';

/** Shows a notification over another screen, with a button if there is something to open. */
export function notificationAlert(notification: NotificationRecord): Partial<Alert> {
  const { title, image } = notification;
  // An undefined label decides both halves of the button: it reads as Close and gets no handler of
  // its own.
  const label = canCheckDetails(notification) ? actionLabel(notification, translate) : undefined;
  return {
    type: 'NOTIFICATION_DELETE_ALERT',
    icon: image ? { uri: image } : undefined,
    title,
    closeButton: true,
    primaryButtonTitle: label ?? translate('general.close'),
    onPressPrimaryButton: label ? () => onNotificationActionPress(notification) : undefined,
  };
}
