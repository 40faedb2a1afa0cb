import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { navigateToQuizList } from '@/core/destinations';
import { useRecord } from '@/core/loaded';
import type { ScreenProps } from '@/core/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { EnvConfig } from '@/core/settings';
import { useTexts } from '@/i18n';
import { shareSheet } from '@/platform/share-sheet';

import * as actions from '../actions';
import { QuizDetailsCard } from '../components/QuizDetailsCard';
import { quizUnavailableAlert } from '../quiz-alerts';
import { navigateToQuizQuestions } from '../routes';
import type { QuizDetails } from '../types';

function share({ id, name }: QuizDetails) {
  const address = `${EnvConfig.WEB_BASE_URL}/en/quiz/join?quizID=${encodeURIComponent(id)}`;
  void shareSheet.open({ title: name, message: `${name}\n${address}` });
}

export default function QuizDetailsContainer({ route }: ScreenProps<'QuizDetailsContainer'>) {
  const { id } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const quiz = useRecord(actions.requestQuizDetails, { id });

  const join = (joined: QuizDetails) => {
    const callback = (isQuotaFull?: boolean) => {
      if (isQuotaFull) dispatch(showCustomAlert(quizUnavailableAlert('quota_exceeded')));
      else navigateToQuizQuestions({ id });
    };
    dispatch(actions.requestToStartQuiz({ quiz: joined, callback }));
  };
  return (
    <Screen title={quiz.value?.name || t('quiz.title')}>
      <Loaded {...quiz}>
        {(loaded) => (
          <>
            <ScrollPage>
              <QuizDetailsCard quiz={loaded} />
            </ScrollPage>
            <BottomBar>
              <Button filled onPress={() => join(loaded)}>
                {t('quiz.join_quiz')}
              </Button>
              <ButtonRow>
                <Button onPress={() => navigateToQuizList()}>{t('general.back')}</Button>
                <Button onPress={() => share(loaded)}>Share</Button>
              </ButtonRow>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Screen>
  );
}
