import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { showCustomAlert } from '@/core/app-actions';
import { navigateToQuizList } from '@/core/destinations';
import { useRecord } from '@/core/loaded';
import type { ScreenProps } from '@/core/navigation';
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
            <ScrollView contentContainerStyle={styles.content}>
              <QuizDetailsCard quiz={loaded} />
            </ScrollView>
            <BottomBar>
              <Button filled onPress={() => join(loaded)}>
                {t('quiz.join_quiz')}
              </Button>
              <View style={styles.pair}>
                <Button style={styles.half} onPress={() => navigateToQuizList()}>
                  {t('general.back')}
                </Button>
                <Button style={styles.half} onPress={() => share(loaded)}>
                  Share
                </Button>
              </View>
            </BottomBar>
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
