import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { navigateToQuizList } from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestToGiveUp, submitQuiz } from './actions';
import { QuizOutcome } from './components/QuizOutcome';
import { leaveForLeaderboard } from './open-quiz';
import type { QuizProgressEntry, QuizResult } from './types';

interface Outcome extends QuizResult {
  isTimeOver: boolean;
}

/** Ends an attempt only once: after the last answer, when time is up, or when the user gives up. */
export function useSubmission(id: string, attempt?: QuizProgressEntry) {
  const dispatch = useDispatch();
  const hasEnded = useRef(false);
  const [outcome, setOutcome] = useState<Outcome>();
  useOutcomeAlert(outcome, attempt, () => setOutcome(undefined));

  const submit = useCallback(
    (isTimeOver: boolean) => {
      if (hasEnded.current) return;
      hasEnded.current = true;
      const callback = (result: QuizResult) => setOutcome({ ...result, isTimeOver });
      dispatch(submitQuiz({ id, callback }));
    },
    [id, dispatch],
  );
  const giveUp = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    dispatch(requestToGiveUp({ id }));
  };
  return { submit, giveUp };
}

/** Shows the result in an alert. */
function useOutcomeAlert(
  outcome: Outcome | undefined,
  attempt: QuizProgressEntry | undefined,
  onAnswered: () => void,
) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCovered = useSelector(({ appReducer }) => appReducer.alert.show);
  const shown = useRef<Outcome>(undefined);

  useEffect(() => {
    // The alert about a lost connection replaces this one. Afterwards this one is shown again.
    if (!outcome || !attempt || (isCovered && shown.current === outcome)) return;
    shown.current = outcome;
    const { id, name, quizQuestions } = attempt;
    const { isTimeOver } = outcome;
    const leave = (open: () => void) => () => {
      onAnswered();
      open();
    };
    dispatch(
      showCustomAlert({
        type: 'GENERAL_NON_CLOSABLE',
        icon: isTimeOver ? Images.illustration.quiz.sorry : undefined,
        title: isTimeOver ? t('quiz.time_exceeded') : t('quiz.your_result'),
        customBody: <QuizOutcome {...outcome} total={quizQuestions.length} />,
        invertButtonOrder: true,
        primaryButtonTitle: t('quiz.see_leaderboard'),
        onPressPrimaryButton: leave(() => leaveForLeaderboard({ id, name })),
        secondaryButtonTitle: isTimeOver ? t('quiz.back_to_list') : undefined,
        onPressSecondaryButton: leave(() => navigateToQuizList()),
      }),
    );
  });
}
