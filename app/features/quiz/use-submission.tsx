import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { navigateToQuizList } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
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
  const { close } = useThisScreen();
  // The quiz's own page lies below the question.
  const leave = useCallback(() => close({ below: 1 }), [close]);
  const hasEnded = useRef(false);
  const [outcome, setOutcome] = useState<Outcome>();
  useOutcomeAlert(outcome, attempt, () => setOutcome(undefined));

  const submit = useCallback(
    (isTimeOver: boolean) => {
      if (hasEnded.current) return;
      hasEnded.current = true;
      const callback = (result: QuizResult) => setOutcome({ ...result, isTimeOver });
      dispatch(submitQuiz({ id, callback, leave }));
    },
    [id, leave, dispatch],
  );
  const giveUp = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    dispatch(requestToGiveUp({ id, leave }));
  };
  return { submit, giveUp };
}

/** Shows the result in an alert. If the user reads something else by then, it waits until they come back. */
function useOutcomeAlert(
  outcome: Outcome | undefined,
  attempt: QuizProgressEntry | undefined,
  onAnswered: () => void,
) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCovered = useSelector(({ appReducer }) => appReducer.alert.show);
  const shown = useRef<Outcome>(undefined);
  const { isOnTop } = useThisScreen();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!outcome || !attempt || !isFocused || !isOnTop()) return;
    // The alert about a lost connection replaces this one. Afterwards this one is shown again.
    if (isCovered && shown.current === outcome) return;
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
