/*
 * Shows the unwell questions and leads the user on once they are sent. `Questionnaire` reports
 * each change to the answers kept here, and asks for follow-up questions through an action whose
 * callback brings them back. On submit, `toSend` reduces each question to what the backend takes,
 * and `goOn` receives the day's record after both requests have succeeded. If something was
 * cancelled, a notice comes first, and its button leads on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { noAnswers, Questionnaire, type QuestionnaireQuestion } from '@/components/questionnaire';
import { Caption, SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { popCurrentAndNavigateToSelfAssessmentIntro } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getBranchingQuestions, getUnwellQuestionnaire, sendAnswers } from '../actions';
import { WithdrawnNotice } from '../components/WithdrawnNotice';
import type { UnwellAnswer, Withdrawn } from '../types';

export default function UnwellQuestionnaireContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const [answers, setAnswers] = useState(noAnswers);
  const list = useList(getUnwellQuestionnaire, {}, { reload: 'never' });
  useScreenTag('Unwell Questionnaire');

  // Asked when the reply or the button press comes, not while drawing: by then another screen may
  // lie above this one. In that case this screen only closes, and the user stays where they are.
  const chooseDay = () => (isOnTop() ? popCurrentAndNavigateToSelfAssessmentIntro() : close());
  const goOn = ({ QrCodeCancelled, reservationCancelled }: Withdrawn) => {
    // Missing flags count as not cancelled, so an empty record `{}` leads straight on. With `{
    // reservationCancelled: true }` the notice opens instead, and `chooseDay` waits for its
    // button.
    if (!QrCodeCancelled && !reservationCancelled) return chooseDay();
    dispatch(
      showCustomAlert({
        type: 'WFO_RESERVATION_POPUP',
        customBody: <WithdrawnNotice hasLostCode={QrCodeCancelled} />,
        onPressPrimaryButton: chooseDay,
      }),
    );
  };
  return (
    <Screen title={t('general.call_tree')}>
      <Loaded shape="question" {...list} value={list.rows}>
        {(questions) => (
          <Questionnaire
            data={questions}
            answers={answers}
            onChange={setAnswers}
            onAskFollowUps={(answerID, callback) =>
              dispatch(getBranchingQuestions({ answerID, callback }))
            }
            onSubmitQuestionnaire={(answered) =>
              dispatch(sendAnswers({ answers: answered.map(toSend), callback: goOn }))
            }
          >
            <SubHeading weight="bold" role="heading" style={styles.heading}>
              {t('unwell.heading')}
            </SubHeading>
            <Caption style={styles.hint}>{t('unwell.sub_heading')}</Caption>
          </Questionnaire>
        )}
      </Loaded>
    </Screen>
  );
}

/**
 * Sends the `ID`s of the selected answers only. A question with one selected answer `c` gives
 * `['c']`, one without a list of answers gives undefined. Words typed under "other" count only
 * while that choice is selected, otherwise an empty text goes out.
 */
const toSend = (question: QuestionnaireQuestion): UnwellAnswer => ({
  answers: question.answers?.filter(({ isSelected }) => isSelected).map(({ ID }) => ID),
  questionID: question.ID,
  otherAnswer: question.isOtherSelected ? question.otherAnswer : '',
});

const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
  hint: { color: Colors.TEXT_ASH },
});
