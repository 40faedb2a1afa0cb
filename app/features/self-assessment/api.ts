/*
 * Wraps each backend call about the daily assessment, its transport and the shuttle seat in one
 * function that takes the session token first. The functions pick a path from `ApiEndpoint` and
 * hand it to `Api`, typed with the envelope they expect back. Those that concern a day take its
 * date and turn it into a word through `wordFor`, so only today and tomorrow get through. The
 * others address a record by its ID.
 */
import type { Question } from '@/components/questionnaire/types';
import { Api, Failure, path, type Envelope, type Token } from '@/core/backend/api';
import { today, tomorrow } from '@/today/days';

import type {
  AssessmentDay,
  SelfAssessmentData,
  ShuttleReservation,
  ShuttleRoute,
  ShuttleWish,
  TransportationMode,
} from './types';

const ApiEndpoint = {
  GET_SELF_ASSESSMENT_QUESTIONNAIRE: '/ert/assessment/root',
  GET_BRANCHING_QUESTION: '/ert/assessment/branch',
  SEND_SELF_ASSESSMENT_ANSWERS: '/ert/assessment/response',
  // The same path serves two calls, which differ only in the method: PUT changes the transport and
  // DELETE removes the assessment. IDs go in through the `path` tag, not by plain concatenation.
  SELF_ASSESSMENT_ANSWERS: (ID: string) => path`/ert/assessment/response/${ID}`,
  GET_SELF_ASSESSMENT_DATA: '/ert/assessment/myresponse',
  GET_TRANSPORTATION_MODES: '/ert/transportation',
  GET_TRANSPORTATION_MODE: (ID: string) => path`/ert/transportation/${ID}`,
  GET_AVAILABLE_ROUTES_DATA: '/ert/route',
  SEND_SHUTTLE_CAR_SELECTION_ANSWERS: '/ert/transreserve',
  SEND_SHUTTLE_CAR_CONFIRMATION: (ID: string) => path`/ert/transreserve/${ID}/confirm`,
  SEND_SHUTTLE_CAR_CANCELLATION: (ID: string) => path`/ert/transreserve/${ID}/cancel`,
};

/** The backend takes a word for the day, and reads it when the call arrives. */
function wordFor(date: string): AssessmentDay {
  // The date is compared with the days at the moment of the call. A date that was "tomorrow" when
  // a screen opened gives 'today' once midnight has passed.
  if (date === today()) return 'today';
  if (date === tomorrow()) return 'tomorrow';
  // Thrown while the arguments are still being built, so no request goes out for any other day.
  throw new Failure({ message: 'This day cannot be assessed' });
}

export const requestSelfAssessmentQuestionnaire = (token: Token) =>
  Api<Envelope<Question[]>>(ApiEndpoint.GET_SELF_ASSESSMENT_QUESTIONNAIRE, 'GET', token);

export const getBranchingQuestion = (token: Token, query: { answerID: string }) =>
  Api<Envelope<Question[]>>(ApiEndpoint.GET_BRANCHING_QUESTION, 'GET', token, query);

/**
 * The null fills the place of the query, so that the answers travel as the body. The transport
 * follows in a call of its own, `sendSelfAssessmentTransportationUpdate`.
 */
export const postSelfAssessmentQuestionnaireAnswers = (
  token: Token,
  date: string,
  answers: { answer?: string; questionID: string }[],
) =>
  Api<Envelope<SelfAssessmentData>>(ApiEndpoint.SEND_SELF_ASSESSMENT_ANSWERS, 'POST', token, null, {
    answers,
    requestedDate: wordFor(date),
    transportationID: '',
  });

/**
 * Unlike the POST of the answers, this passes its value in the fourth argument, where the GET
 * calls put their query, and sends no body.
 */
export const sendSelfAssessmentTransportationUpdate = (
  token: Token,
  ID: string,
  query: { transportationID: string },
) => Api<Envelope>(ApiEndpoint.SELF_ASSESSMENT_ANSWERS(ID), 'PUT', token, query);

export const requestSelfAssessmentSubmittedData = (token: Token, date: string) =>
  Api<Envelope<SelfAssessmentData>>(ApiEndpoint.GET_SELF_ASSESSMENT_DATA, 'GET', token, {
    requestedDate: wordFor(date),
  });

export const deleteAssessment = (token: Token, ID: string) =>
  Api<Envelope>(ApiEndpoint.SELF_ASSESSMENT_ANSWERS(ID), 'DELETE', token);

/** The path of the picture that opens the office's door. */
export const qrCodePath = (ID: string) => path`/ert/assessment/response/${ID}/qr`;

export const requestTransportationMode = (token: Token) =>
  Api<Envelope<TransportationMode[]>>(ApiEndpoint.GET_TRANSPORTATION_MODES, 'GET', token);

export const getSelectedTransportationMode = (token: Token, ID: string) =>
  Api<Envelope<TransportationMode>>(ApiEndpoint.GET_TRANSPORTATION_MODE(ID), 'GET', token);

export const requestAvailableRoutes = (token: Token) =>
  Api<Envelope<ShuttleRoute[]>>(ApiEndpoint.GET_AVAILABLE_ROUTES_DATA, 'GET', token);

/**
 * `reserveDate` comes after the spread, so the day worked out here wins over a field of that name
 * in the wish.
 */
export const postShuttleCarSelectionAnswers = (token: Token, date: string, wish: ShuttleWish) =>
  Api<Envelope<ShuttleReservation>>(
    ApiEndpoint.SEND_SHUTTLE_CAR_SELECTION_ANSWERS,
    'POST',
    token,
    null,
    { ...wish, reserveDate: wordFor(date) },
  );

export const postShuttleCarConfirmation = (token: Token, ID: string) =>
  Api<Envelope>(ApiEndpoint.SEND_SHUTTLE_CAR_CONFIRMATION(ID), 'POST', token);

export const postShuttleCarCancellation = (token: Token, ID: string) =>
  Api<Envelope>(ApiEndpoint.SEND_SHUTTLE_CAR_CANCELLATION(ID), 'POST', token);
