/*
 * Shows one quiz, loaded by the id in the route, and lets the user join it, share it or go back to
 * the list. Joining hands the loaded quiz and two functions to the start request: one for its
 * answer, one for closing this page when the start fails. The question page reads its attempt from
 * the store, so it is opened only from the answer, which comes after the attempt was stored.
 */
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { useSharing } from '@/components/text/use-sharing';
import { useRecord } from '@/core/loading/loaded';
import { navigateToQuizList } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { QuizDetailsCard } from '../components/QuizDetailsCard';
import { leaveForLeaderboard } from '../open-quiz';
import { quizUnavailableAlert } from '../quiz-alerts';
import { getQuizStatus } from '../quiz-status';
import { navigateToQuizQuestions } from '../routes';
import type { QuizDetails } from '../types';

/**
 * The id is escaped, so that it stays one query value: `a&b` becomes `a%26b`.
 */
const invitationTo = ({ id, name }: QuizDetails) => ({
  title: name,
  message: `${name}\n${EnvConfig.WEB_BASE_URL}/en/quiz/join?quizID=${encodeURIComponent(id)}`,
});

export default function QuizDetailsContainer({ route }: ScreenProps<'QuizDetailsContainer'>) {
  const { id } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const { share } = useSharing();
  const quiz = useRecord(actions.requestQuizDetails, { id });

  const join = (joined: QuizDetails) => {
    // Called without an argument once the attempt is stored, and with `true` when the quota is
    // full. In that case this page stays open under the alert. The answer may come late, so the
    // questions open only if this page is still on top.
    const callback = (isQuotaFull?: boolean) => {
      if (isQuotaFull) dispatch(showCustomAlert(quizUnavailableAlert('quota_exceeded')));
      else if (isOnTop()) navigateToQuizQuestions({ id });
    };
    // The whole quiz is passed, because the attempt is built from the questions loaded here.
    dispatch(actions.requestToStartQuiz({ quiz: joined, callback, leave: () => close() }));
  };
  return (
    <Screen title={quiz.value?.name || t('quiz.title')}>
      <Loaded shape="page" {...quiz}>
        {(loaded) => (
          <>
            <ScrollPage>
              <QuizDetailsCard quiz={loaded} />
            </ScrollPage>
            <BottomBar>
              {getQuizStatus(loaded).canViewDetails ? (
                <Button filled onPress={() => join(loaded)}>
                  {t('quiz.join_quiz')}
                </Button>
              ) : (
                // The quiz has ended or was played on another phone while this page was open.
                <Button filled onPress={() => leaveForLeaderboard(loaded)}>
                  {t('quiz.see_leaderboard')}
                </Button>
              )}
              <ButtonRow>
                <Button onPress={() => navigateToQuizList()}>{t('general.back')}</Button>
                <Button onPress={() => share(invitationTo(loaded))}>Share</Button>
              </ButtonRow>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Screen>
  );
}
