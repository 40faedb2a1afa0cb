/*
 * Builds the two alerts around an application to become a mentor: the question before it is sent
 * and the confirmation afterwards. Both are functions, so their texts are translated at each call
 * rather than once when the module loads.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

/**
 * `send` is tied to the yes button alone; the no button gets a title but no handler here.
 */
export const applicationQuestion = (send: () => void): Partial<Alert> => ({
  type: 'COACHING_AND_MENTORING',
  icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
  title: translate('coaching_and_mentoring.create_update_mentor_profile.confirm_profile_create'),
  body: translate(
    'coaching_and_mentoring.create_update_mentor_profile.confirm_profile_create_description',
  ),
  divider: true,
  invertButtonOrder: true,
  primaryButtonTitle: translate('general.yes'),
  secondaryButtonTitle: translate('general.no'),
  onPressPrimaryButton: send,
});

/**
 * Names its button but sets no handler, which leaves the next step to the caller.
 */
export const applicationSentAlert = (): Partial<Alert> => ({
  type: 'COACHING_AND_MENTORING',
  icon: Images.illustration.reservation.success,
  title: translate('coaching_and_mentoring.create_update_mentor_profile.profile_request_sent'),
  body: translate(
    'coaching_and_mentoring.create_update_mentor_profile.profile_request_sent_description',
  ),
  divider: true,
  primaryButtonTitle: translate(
    'coaching_and_mentoring.create_update_mentor_profile.back_sessions',
  ),
});
