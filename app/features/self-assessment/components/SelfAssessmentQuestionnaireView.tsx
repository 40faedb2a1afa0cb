/*
 * Loads the root questions, collects the answers and sends them for one day. When an answer has
 * follow-up questions, the questionnaire asks for them through an action and gets them back by
 * callback. Once the backend has judged the answers, the parent learns only whether the user is
 * allowed, and decides on the next step.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Loaded } from '@/components/loading/Loaded';
import { noAnswers, Questionnaire } from '@/components/questionnaire';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { chosenIn } from '../questions';
import { isAllowed } from '../verdict';
import { AssessmentHeading } from './AssessmentHeading';

/** The server's questions about the user's health and contacts. */
export function SelfAssessmentQuestionnaireView(props: {
  /**
   * The day as "YYYY-MM-DD". The backend calls accept only today and tomorrow.
   */
  date: string;
  onVerdict: (isAllowed: boolean) => void;
}) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Held here and not inside `Loaded`, so the answers outlive whatever `Loaded` mounts or removes.
  const [answers, setAnswers] = useState(noAnswers);
  const list = useList(actions.getSelfAssessmentQuestionnaire, {}, { reload: 'never' });
  useScreenTag('Self Assessment');
  return (
    <Loaded shape="question" {...list} value={list.rows}>
      {(questions) => (
        <Questionnaire
          data={questions}
          answers={answers}
          onChange={setAnswers}
          onAskFollowUps={(answerID, callback) =>
            dispatch(actions.getBranchingQuestions({ answerID, callback }))
          }
          onSubmitQuestionnaire={(answered) =>
            dispatch(
              actions.sendSelfAssessmentAnswers({
                date: props.date,
                // The backend takes one answer per question, and no free text.
                answers: answered.map((question) => ({
                  answer: chosenIn(question),
                  questionID: question.ID,
                })),
                // The callback delivers the bare status, so it is wrapped in an object to suit
                // `isAllowed`. The other fields of the verdict play no part in this decision.
                callback: (assessmentStatus) => props.onVerdict(isAllowed({ assessmentStatus })),
              }),
            )
          }
        >
          <AssessmentHeading />
          <Caption style={styles.hint}>{t('self_assessment.sub_heading')}</Caption>
        </Questionnaire>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  hint: { color: Colors.TEXT_ASH },
});
