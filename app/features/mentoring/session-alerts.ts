import type { Alert } from '@/core/app-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

const question = (title: string, more: Partial<Alert>): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
  title,
  divider: true,
  invertButtonOrder: true,
  ...more,
});

/** Asks before something is sent. */
export const sendingQuestion = (title: string, send: () => void) =>
  question(title, {
    primaryButtonTitle: translate('general.yes'),
    secondaryButtonTitle: translate('general.no'),
    onPressPrimaryButton: send,
  });

/** Asks before something is lost: the button that changes nothing comes first. */
export const endingQuestion = (title: string, end: () => void) =>
  question(title, {
    primaryButtonTitle: translate('general.no'),
    secondaryButtonTitle: translate('general.yes'),
    secondaryActs: true,
    deleteButton: true,
    onPressSecondaryButton: end,
  });

/** Tells why one cannot enrol any more. */
export const tooLateAlert = (reason: 'full' | 'expired'): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.reservation.sorry,
  title: translate(`coaching_and_mentoring.session_details.error.${reason}`),
  divider: true,
  primaryButtonTitle: translate('coaching_and_mentoring.session_details.back_to_details'),
});
