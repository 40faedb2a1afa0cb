/*
 * Builds the contents of two quiz alerts and leaves showing them to the caller. The texts are
 * translated on each call, not once at import.
 */
import { navigateToQuizList } from '@/core/navigation/destinations';
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

/** Says why a quiz cannot be played, and leads back to the others. */
export const quizUnavailableAlert = (
  reason: 'not_found' | 'quiz_ended' | 'quota_exceeded',
): Partial<Alert> => ({
  type: 'GENERAL_NON_CLOSABLE',
  icon: Images.illustration.quiz.sorry,
  title: translate(`quiz.${reason}`),
  primaryButtonTitle: translate('quiz.back_to_list'),
  onPressPrimaryButton: () => navigateToQuizList(),
});

/**
 * Continuing is the primary button. Giving up hangs on the secondary one, the only button here
 * with a handler.
 */
export const giveUpQuestion = (onGiveUp: () => void): Partial<Alert> => ({
  type: 'QUIZ_GIVE_UP',
  closeButton: true,
  title: translate('quiz.give_up_alert'),
  body: translate('quiz.give_up_text'),
  primaryButtonTitle: translate('quiz.continue_quiz'),
  secondaryButtonTitle: translate('quiz.give_up_yes'),
  secondaryActs: true,
  deleteButton: true,
  onPressSecondaryButton: onGiveUp,
});
