/*
 * Leads the user through a list of questions, one on the screen at a time, and hands the whole
 * list over at the end. The owner keeps the answers; only the position is kept here. With each
 * render the list is worked out again from data and answers, so it can grow or shrink under the
 * position. A choice goes from the input to select, which may first wait for follow-up questions,
 * then changes the answers and turns the page.
 */
import { useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { useFormInScreen } from '@/core/navigation/forms';
import { settle } from '@/core/navigation/settling';
import { Colors, Images } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';

import { Button, ButtonRow } from '../buttons/Button';
import { FieldLabel } from '../fields/Field';
import { BottomBar } from '../layout/BottomBar';
import { Card } from '../layout/Card';
import { ScrollPage } from '../layout/ScrollPage';
import { Notice } from '../loading/Notice';
import { Caption, Subtitle } from '../text/Typography';
import { QuestionInput } from './QuestionInput';
import { choose, kindOf, listQuestions, OTHER_ANSWER, write } from './rules';
import type { Answers, Question, QuestionnaireQuestion } from './types';

interface Props {
  data: Question[];
  answers: Answers;
  /** Set the answers by this function: a reply may come later than the next answer. */
  onChange: (change: (answers: Answers) => Answers) => void;
  /** Loads the follow-up questions of an answer, which counts as chosen only after that. */
  onAskFollowUps?: (answerID: string, callback: (questions: Question[]) => void) => void;
  /** Called when every question has been answered. */
  onSubmitQuestionnaire: (questions: QuestionnaireQuestion[]) => void;
  /**
   * A single question has no count in any case.
   */
  hideQuestionCount?: boolean;
  /** Stands above the question. */
  children?: ReactNode;
}

/** Fills the screen with one question at a time. */
export default function Questionnaire({ data, answers, children, ...props }: Props) {
  const { onChange, onAskFollowUps, onSubmitQuestionnaire, hideQuestionCount } = props;
  const t = useTexts();
  const serverText = useServerText();
  // The place last asked for. It may lie past the end once the list has shrunk, so everything
  // below reads the clamped value instead.
  const [position, setPosition] = useState(0);
  useFormInScreen();
  const questions = listQuestions(data, answers);
  const last = questions.length - 1;
  // With position 1 and a list cut down to one question, last is 0 and so is this. An empty list
  // gives -1, where no question is found, and the notice is shown.
  const at = Math.min(position, last);
  const question = questions[at];
  if (!question)
    return (
      <ScrollPage>
        {children}
        <Notice picture={Images.place_holders.general.incomplete} text={t('general.no_data')} />
      </ScrollPage>
    );

  const turnTo = (next: number) => {
    // The second of two quick taps must not answer the question that has just appeared.
    if (next !== at) settle();
    setPosition(next);
  };
  const select = (answerID: string) => {
    // Only a radio answer leads on by itself: with checkboxes more ticks may follow, and "Other"
    // still needs its text. Whether this is the last question is judged before any follow-ups come
    // in.
    const goesOn = kindOf(question) === 'radio' && answerID !== OTHER_ANSWER && at < last;
    // May run long after the tap, when the follow-ups arrive. The answers are therefore changed
    // from their current state, while the question and its place are still those of the tap.
    const put = (followUps?: Question[]) => {
      onChange((current) => choose(data, current, question, answerID, followUps));
      // Staying also writes the clamped place back, so a stale position cannot jump ahead when the
      // list grows again.
      turnTo(goesOn ? at + 1 : at);
    };
    // Finds nothing for OTHER_ANSWER, which is then put at once. So is an answer already selected:
    // taking back a tick needs no follow-ups.
    const answer = question.answers?.find(({ ID }) => ID === answerID);
    if (answer?.hasBranch && !answer.isSelected && onAskFollowUps) onAskFollowUps(answerID, put);
    else put();
  };

  // On the last question Next gives way to Submit, which waits for all questions: if an earlier
  // one lacks its answer, only the way back is offered.
  const canGoOn = at < last && question.hasAnswered;
  const canSubmit = at === last && questions.every(({ hasAnswered }) => hasAnswered);
  const heading = serverText(question, 'question');
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.room}>
      {/* The next question begins at its top, and with its own text. */}
      <ScrollPage key={question.ID}>
        {children}
        <Card style={styles.card}>
          {last > 0 && !hideQuestionCount && (
            <Caption
              weight="bold"
              align="center"
              testID="QUESTIONNAIRE_QUESTION_HEADING_COUNT"
              color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}
            >
              {`${t('general.question')} ${at + 1} ${t('general.of')} ${questions.length}`}
            </Caption>
          )}
          <Subtitle
            weight="bold"
            align="center"
            role="heading"
            testID={`${kindOf(question).toUpperCase()}_QUESTION_HEADING`}
            color={Colors.PRIMARY_COLOR}
          >
            {heading}
          </Subtitle>
          <FieldLabel value={heading}>
            <QuestionInput
              question={question}
              onSelect={select}
              onWrite={(text) => onChange((current) => write(current, question, text))}
            />
          </FieldLabel>
        </Card>
      </ScrollPage>
      {(at > 0 || canGoOn || canSubmit) && (
        <BottomBar>
          <ButtonRow>
            {at > 0 && (
              <Button testID="QUESTIONNAIRE_PREVIOUS_QUESTION" onPress={() => turnTo(at - 1)}>
                {t('general.prev')}
              </Button>
            )}
            {canGoOn && (
              <Button filled testID="QUESTIONNAIRE_NEXT_QUESTION" onPress={() => turnTo(at + 1)}>
                {t('general.next')}
              </Button>
            )}
            {canSubmit && (
              <Button
                filled
                testID="QUESTIONNAIRE_SUBMIT"
                onPress={() => onSubmitQuestionnaire(questions)}
              >
                {t('general.submit')}
              </Button>
            )}
          </ButtonRow>
        </BottomBar>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  card: { gap: 16 },
});
