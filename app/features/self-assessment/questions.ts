/*
 * Builds the app's own questions on transport and shuttle trips in the shape that the
 * questionnaire component shows, and reads the chosen answers back. The constant IDs link both
 * directions: an answer is recognised by its ID, not by its text.
 */
import type { Question, QuestionnaireQuestion } from '@/components/questionnaire';
import type { Translate } from '@/i18n';

import { SHUTTLE_CAR_ANSWER } from './steps';
import type { ShuttleRoute, ShuttleWish, TransportationMode } from './types';

const MODES = 'transportation_modes_question_id';
const ROUTES = 'transportation_routes_selection_question_id';
const TRIPS = 'transportation_pick_drop_selection_question_id';

const PICK_UP_ANSWER = 'PICKUP_ANSWER_ID';
const DROP_OFF_ANSWER = 'DROP_OFF_ANSWER_ID';
const PICK_AND_DROP_ANSWER = 'PICK_AND_DROP_ANSWER_ID';

/** The app's own question. Both fields get the text in the current language. */
const ask = (ID: string, text: string, answers: Question['answers']): Question => ({
  ID,
  questionEN: text,
  questionID: text,
  answers,
});
const offer = (ID: string, text: string) => ({ ID, answerEN: text, answerID: text });

/** Guests have no seat in the company's car. */
export const transportationQuestion = (
  modes: TransportationMode[],
  isCompanyUser: boolean,
  t: Translate,
) =>
  ask(
    MODES,
    t('self_assessment.transportation_mode_question'),
    modes
      .filter(({ ID }) => isCompanyUser || ID !== SHUTTLE_CAR_ANSWER)
      .map(({ ID, nameEN, nameID }) => ({ ID, answerEN: nameEN, answerID: nameID })),
  );

/**
 * The order matters: `shuttleWishOf` takes the route from the first question and the trips from
 * the second.
 */
export const shuttleQuestions = (routes: ShuttleRoute[], t: Translate) => [
  ask(
    ROUTES,
    t('self_assessment.transportation_route_selection_question'),
    routes.map(({ ID, name }) => offer(ID, name)),
  ),
  ask(TRIPS, t('self_assessment.transportation_pick_drop_selection_question'), [
    offer(PICK_UP_ANSWER, t('general.pick_up')),
    offer(DROP_OFF_ANSWER, t('general.drop_off')),
    offer(PICK_AND_DROP_ANSWER, t('general.pick_up_and_drop_off')),
  ]),
];

/**
 * Gives the ID of the first selected answer, or undefined if there is no question, no answers or
 * no selection.
 */
export const chosenIn = (question?: QuestionnaireQuestion) =>
  question?.answers?.find(({ isSelected }) => isSelected)?.ID;

/**
 * Each trip is ruled out by the opposite answer: `PICKUP_ANSWER_ID` gives `pickUp: true, dropOff:
 * false`, and the combined answer gives true for both. Without a selection both are true as well
 * and the route is an empty string, so the questions should be answered first.
 */
export function shuttleWishOf([route, trips]: QuestionnaireQuestion[]): ShuttleWish {
  const chosen = chosenIn(trips);
  return {
    routeID: chosenIn(route) ?? '',
    pickUp: chosen !== DROP_OFF_ANSWER,
    dropOff: chosen !== PICK_UP_ANSWER,
  };
}
