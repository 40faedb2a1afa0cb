/*
 * Turns a question into the field that answers it and reports what the user does by two callbacks,
 * one for choices and one for text. It keeps no state: what is selected comes in with the
 * question, so the owner must store each change and pass the question in again.
 */
import { View } from 'react-native';

import { useServerText } from '@/i18n';

import { CheckboxList } from '../fields/CheckboxList';
import { OTHER } from '../fields/Choices';
import { CustomTextArea } from '../fields/CustomTextArea';
import { RadioList } from '../fields/RadioList';
import { kindOf, OTHER_ANSWER } from './rules';
import type { QuestionnaireQuestion } from './types';

interface Props {
  question: QuestionnaireQuestion;
  /**
   * Receives the answer's ID, or OTHER_ANSWER for the user's own words.
   */
  onSelect: (answerID: string) => void;
  onWrite: (text: string) => void;
}

/** The longest name that has room beside another. */
const LONGEST_IN_TWO_COLUMNS = 15;

/** What a question is answered by: one choice, several, or the user's own words. */
export function QuestionInput({ question, onSelect, onWrite }: Props) {
  const serverText = useServerText();
  const { answers = [], hasOther, isOtherSelected, otherAnswer } = question;
  const kind = kindOf(question);
  if (kind === 'textbox')
    return (
      <View testID="TEXTBOX_QUESTION_HEADING">
        <CustomTextArea defaultValue={otherAnswer} onChangeText={onWrite} />
      </View>
    );

  const choices = answers.map((answer) => ({
    id: answer.ID,
    name: serverText(answer, 'answer'),
    isSelected: answer.isSelected,
  }));
  // One long name puts all choices into a single column: 15 characters still fit two, 16 do not.
  const isLong = choices.some(({ name }) => name.length > LONGEST_IN_TWO_COLUMNS);
  const shared = {
    data: choices,
    columns: isLong ? 1 : 2,
    isCards: true,
    hasOther,
    otherAnswer,
    onPressOtherSubmit: onWrite,
    // The lists speak of positions and the rules of IDs. OTHER has no entry in choices, so it must
    // be sorted out before the lookup.
    onChangeSelection: (index: number) =>
      onSelect(index === OTHER ? OTHER_ANSWER : choices[index].id),
  };
  // Gives -1 while no answer is selected.
  const chosen = choices.findIndex(({ isSelected }) => isSelected);
  return (
    <View testID={`${kind.toUpperCase()}_QUESTION_CHECKBOX_CONTAINER`}>
      {kind === 'checkbox' ? (
        <CheckboxList {...shared} isOtherSelected={isOtherSelected} />
      ) : (
        <RadioList {...shared} initialSelection={isOtherSelected ? OTHER : chosen} />
      )}
    </View>
  );
}
