/*
 * Builds the alerts for sending and cancelling a request as plain objects, which the caller has to
 * show. The texts are translated at the moment of the call. Both questions share one frame and
 * take the step to confirm as a function.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import { cancelTextOf } from './request-types';
import type { RequestSummary } from './types';

/**
 * `more` is spread last, so it can replace the shared settings as well as add to them.
 */
const question = (title: string, more: Partial<Alert>): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
  title,
  divider: true,
  ...more,
});

export const sendingQuestion = (send: () => void) =>
  question(translate('document_request.submit_letter'), {
    body: translate('document_request.alert.confirmation'),
    primaryButtonTitle: translate('general.yes'),
    secondaryButtonTitle: translate('general.no'),
    onPressPrimaryButton: send,
  });

/**
 * Yes is the secondary button here, the reverse of the sending question, so `cancel` belongs to
 * the secondary press.
 */
export const cancellingQuestion = (
  { requestType, requestId }: RequestSummary,
  cancel: () => void,
) => {
  // The three parts of the title are joined without spaces, so the translations must bring their
  // own.
  const beginning = translate(cancelTextOf(requestType));
  const end = translate('document_request.alert.request_title');
  return question(`${beginning}${requestId ?? ''}${end}`, {
    body: translate('document_request.alert.cancel_letter_description'),
    primaryButtonTitle: translate('general.no'),
    secondaryButtonTitle: translate('general.yes'),
    secondaryActs: true,
    deleteButton: true,
    onPressSecondaryButton: cancel,
  });
};

/** The result of cancelling; with the backend's message when it was refused. */
export const cancelledAlert = (refusal?: string): Partial<Alert> => ({
  type: 'GENERAL',
  icon: refusal ? Images.icons.status.ic_warning : Images.icons.status.ic_completed,
  title: refusal ?? translate('document_request.alert.success_delete_pending'),
});
