/*
 * Tests the rules first as plain functions and then the screen built on them. The rule tests pass
 * the answers from one call to the next, since each call returns the new state. The screen tests
 * render the questionnaire inside a small owner that holds the answers, and decide themselves when
 * follow-up questions arrive. IDs are made from the names, so "place" with the answer "away" gives
 * "place-away".
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act, useState } from 'react';

import { startApp } from '@/main/testing';

import Questionnaire from './Questionnaire';
import { choose, listQuestions, OTHER_ANSWER, write } from './rules';
import { noAnswers, type Answers, type Question } from './types';

/**
 * An answer whose name begins with "more" has follow-ups. The sequence numbers run backwards: of
 * three answers the first gets 3 and the last 1.
 */
const ask = (ID: string, answers: string[], more: Partial<Question> = {}): Question => ({
  ID,
  questionEN: `${ID}?`,
  questionID: `${ID} dong?`,
  answers: answers.map((answer, at) => ({
    ID: `${ID}-${answer}`,
    answerEN: answer,
    answerID: answer,
    seqNo: answers.length - at,
    hasBranch: answer.startsWith('more'),
  })),
  ...more,
});

const asked = (questions: Question[], answers: Answers) =>
  listQuestions(questions, answers).map(({ ID }) => ID);

test('the list holds the further questions of exactly the chosen answers', () => {
  const place = ask('place', ['more home', 'more office', 'away'], { answerType: 'CHECKBOX' });
  const root = [place, ask('last', ['yes'])];
  const floor = ask('floor', ['more']);
  // Choosing the same checkbox answer again takes the tick back.
  const pick = (answers: Answers, answer: string, broughtIn?: Question[]) =>
    choose(root, answers, place, `place-${answer}`, broughtIn);

  let answers = pick(noAnswers, 'more home', [floor]);
  answers = pick(answers, 'more office', [floor, ask('desk', [])]);
  answers = choose(root, answers, floor, 'floor-more', [ask('lift', [])]);
  answers = pick(answers, 'away');
  // Both ticked answers bring in the floor, yet it is listed once. The lift comes from an answer
  // to the floor and stands right behind it.
  expect(asked(root, answers)).toEqual(['place', 'floor', 'lift', 'desk', 'last']);

  // Another answer still asks for the floor, so it stays answered.
  answers = pick(answers, 'more office');
  // Without the office the desk goes, as nothing else asks for it.
  expect(asked(root, answers)).toEqual(['place', 'floor', 'lift', 'last']);
  answers = pick(answers, 'more home');
  // Now no chosen answer asks for the floor, so it goes, and the lift that hung on it goes too.
  expect(asked(root, answers)).toEqual(['place', 'last']);
  answers = pick(answers, 'more home', [floor]);
  // Brought in anew, the floor has lost the answer it had before.
  expect(listQuestions(root, answers)[1]).toMatchObject({ ID: 'floor', hasAnswered: false });
});

test.each([
  ['nothing', 'RadioButton', [], '', false],
  ['an answer', 'RadioButton', ['q-a'], '', true],
  ['"Other" alone', undefined, [OTHER_ANSWER], ' ', false],
  ['"Other" with a text', 'CheckBox', [OTHER_ANSWER], 'Tea', true],
  ['a tick and an empty "Other"', 'checkbox', ['q-a', OTHER_ANSWER], '', true],
  ['a tick that was taken back', 'checkbox', ['q-a', 'q-a'], '', false],
  ['the text of an "Other" not chosen', 'checkbox', [], 'Tea', false],
  ['no word where words are asked for', 'TextBox', [], '', true],
])('%s answers a question of the kind %s: %j', (_, answerType, chosen, text, hasAnswered) => {
  const question = ask('q', ['a'], { answerType, hasOther: true });
  // The text is written before anything is chosen, so a row can have a text although "Other" is
  // not selected.
  const start = write(noAnswers, question, text);
  // Choices are applied in order, so the same ID twice ticks and unticks.
  const answers = chosen.reduce((before, ID) => choose([question], before, question, ID), start);
  expect(listQuestions([question], answers)[0].hasAnswered).toBe(hasAnswered);
});

/**
 * The prop is optional; without its undefined the parameters can be read from it.
 */
type Ask = NonNullable<React.ComponentProps<typeof Questionnaire>['onAskFollowUps']>;

function start(data: Question[]) {
  const submit = jest.fn();
  // Does nothing by itself: a test calls the recorded callback when the reply is to arrive.
  const askFollowUps = jest.fn<void, Parameters<Ask>>();
  function Owner() {
    const [answers, setAnswers] = useState(noAnswers);
    return (
      <Questionnaire
        data={data}
        answers={answers}
        onChange={setAnswers}
        onAskFollowUps={askFollowUps}
        onSubmitQuestionnaire={submit}
      />
    );
  }
  startApp([]).show(<Owner />);
  return { submit, askFollowUps };
}

const tap = (name: string) => fireEvent.press(screen.getByLabelText(name));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isOffered = (name: string) => screen.queryByRole('button', { name }) !== null;

test('an answer leads on, but for the last one, "Other", and those that wait for more', () => {
  const { submit, askFollowUps } = start([
    ask('first', ['more', 'no']),
    ask('second', ['x', 'y'], { hasOther: true }),
    ask('third', ['z']),
  ]);
  expect(screen.getByText('Question 1 of 3')).toBeVisible();
  tap('more');
  // An answer counts as chosen only once its follow-up questions have loaded.
  expect(screen.getByLabelText('more')).not.toBeChecked();
  // The first request is still without a reply, so the question has no answer yet.
  expect(isOffered('Next')).toBe(false);
  tap('more');
  // The second tap has asked again, as the answer was still not selected. This takes that second
  // request; the first stays without a reply.
  const [answerID, callback] = askFollowUps.mock.calls[1];
  expect(answerID).toBe('first-more');
  act(() => callback([ask('inserted', ['i'])]));
  expect(screen.getByText('inserted?')).toBeVisible();
  expect(screen.getByText('Question 2 of 4')).toBeVisible();
  tap('i');
  tap('Other');
  // "Other" is chosen but has no text, which does not count as an answer.
  expect(isOffered('Next')).toBe(false);
  // The choice and its text field share this label; the field is the second.
  fireEvent.changeText(screen.getAllByLabelText('Other')[1], 'Mine');
  press('Next');
  tap('z');
  press('Submit');
  expect(submit).toHaveBeenCalledTimes(1);
  // The three questions from the start and the inserted one.
  expect(submit.mock.calls[0][0]).toHaveLength(4);
  press('Prev');
  expect(screen.getByDisplayValue('Mine')).toBeVisible();
});

test('another answer may shorten the list to its own question', () => {
  const { askFollowUps } = start([ask('only', ['more', 'no'])]);
  tap('more');
  act(() => askFollowUps.mock.calls[0][1]([ask('inserted', ['i'])]));
  // The question was the last one when it was answered, and now waits for another.
  expect(screen.getByText('only?')).toBeVisible();
  // The inserted question now stands last and is unanswered.
  expect(isOffered('Submit')).toBe(false);
  // The list still has two questions at this tap, so the position moves on to 1. The answer then
  // removes the inserted question, and the position is clamped back to 0, where Submit is offered.
  tap('no');
  expect(screen.getByText('only?')).toBeVisible();
  press('Submit');
});
