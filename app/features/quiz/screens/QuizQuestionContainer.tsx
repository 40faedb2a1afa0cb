/*
 * Plays a stored attempt, one question at a time. A chosen answer goes to the store, which marks
 * it and the question as answered. The selector then returns the changed attempt, and that enables
 * the button to go on. The last question submits instead of moving on, and so does the countdown
 * when it runs out.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { LowerEdge } from '@/components/layout/lower-edge';
import { NavigationHeader } from '@/components/layout/NavigationHeader';
import { Notice } from '@/components/loading/Notice';
import { navigateToQuizList } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { firstOpenQuestion } from '../attempt';
import { QuizCountdownHeader } from '../components/QuizCountdownHeader';
import { QuizQuestionCard } from '../components/QuizQuestionCard';
import { giveUpQuestion } from '../quiz-alerts';
import { attemptAt } from '../selectors';
import { useSubmission } from '../use-submission';

export default function QuizQuestionContainer({ route }: ScreenProps<'QuizQuestionContainer'>) {
  const { id } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  // Undefined if the store holds no attempt for this quiz, for example after a logout has emptied
  // the attempts.
  const attempt = useSelector(attemptAt(id));
  const questions = attempt?.quizQuestions ?? [];
  // Computed only when the page mounts, so a continued attempt begins at the right question.
  // Answering does not move the page by itself. Afterwards the index only grows, one step for each
  // press of the button.
  const [at, setAt] = useState(() => firstOpenQuestion(questions));
  const { submit, giveUp } = useSubmission(id, attempt);
  // Keeps the same function as long as `submit` does. It passes `true` for a timeout, while the
  // finish button passes `false`.
  const timeOut = useCallback(() => submit(true), [submit]);
  // With no attempt or no questions this is undefined, and the notice with the way back to the
  // list appears.
  const question = questions.at(at);
  // With five questions this holds at index 4.
  const isLast = at === questions.length - 1;

  // Gives up nothing yet: `giveUp` is handed to the alert.
  const askToGiveUp = () => dispatch(showCustomAlert(giveUpQuestion(giveUp)));
  return (
    // Not a `Screen`, because only the arrow asks to give up. The back key just leaves, and the user can continue later.
    <View style={styles.screen}>
      <NavigationHeader title={attempt?.name || t('quiz.title')} onBack={askToGiveUp} />
      {question ? (
        <LowerEdge>
          <QuizCountdownHeader expiredTime={attempt?.timeInfo.expiredTime} onTimeOut={timeOut} />
          <QuizQuestionCard
            key={question.id}
            question={question}
            number={at + 1}
            total={questions.length}
            onSelect={(answerIndex) =>
              dispatch(actions.onSelectQuizAnswer({ id, questionIndex: at, answerIndex }))
            }
          />
          <BottomBar>
            <ButtonRow>
              <Button danger onPress={askToGiveUp}>
                {t('quiz.give_up')}
              </Button>
              <Button
                filled
                disabled={!question.hasAnswered}
                onPress={() => (isLast ? submit(false) : setAt(at + 1))}
              >
                {isLast ? t('quiz.finish') : t('quiz.next')}
              </Button>
            </ButtonRow>
          </BottomBar>
        </LowerEdge>
      ) : (
        <Notice picture={Images.illustration.quiz.sorry} text={t('general.no_data')}>
          <Button onPress={() => navigateToQuizList()}>{t('quiz.back_to_list')}</Button>
        </Notice>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
