import { createAction } from '@reduxjs/toolkit';

import type { Question } from '@/components/questionnaire/types';
import { createLoadAction } from '@/core/loading/loaded';

import type {
  SelfAssessmentData,
  ShuttleRefusal,
  ShuttleRoute,
  ShuttleWish,
  TransportationMode,
} from './types';

export const getSelfAssessmentQuestionnaire = createLoadAction<Question[]>(
  'GET_SELF_ASSESSMENT_QUESTIONNAIRE',
);
export const getTransportationModes = createLoadAction<TransportationMode[]>(
  'GET_TRANSPORTATION_MODES',
);
export const getAvailableRoutes = createLoadAction<ShuttleRoute[]>(
  'GET_SHUTTLE_CAR_AVAILABLE_ROUTES',
);
export const getSelectedTransportationMode = createLoadAction<TransportationMode, { ID: string }>(
  'GET_SELECTED_TRANSPORTATION_MODE',
);
/** The follow-up questions of an answer. */
export const getBranchingQuestions = createAction<{
  answerID: string;
  callback: (questions: Question[]) => void;
}>('GET_SELF_ASSESSMENT_BRANCHING_QUESTIONS');

/** The `date` of an assessment is "YYYY-MM-DD". */
interface OnDay {
  date: string;
}

export const getSelfAssessmentSubmittedData = createAction<{
  data: { requestedDate: string };
  /**
   * The first tells whether that day's assessment has come to a result, the second whether only the
   * transport is missing. Not called after a failure.
   */
  callBack: (hasResult: boolean, needsTransport: boolean) => void;
}>('GET_SELF_ASSESSMENT_SUBMITTED_DATA');
/** The verdict on the day. False if there is none. */
export const setSelfAssessmentSubmittedData = createAction<
  OnDay & { verdict: SelfAssessmentData | false }
>('SET_SELF_ASSESSMENT_SUBMITTED_DATA');
export const sendSelfAssessmentAnswers = createAction<
  OnDay & {
    answers: { answer?: string; questionID: string }[];
    callback: (verdict: SelfAssessmentData['assessmentStatus']) => void;
  }
>('SEND_SELF_ASSESSMENT_ANSWERS');
/** Calls back after the verdict has been reloaded, too. */
export const updateSelfAssessmentTransportation = createAction<
  OnDay & { transportationID: string; callback: () => void }
>('UPDATE_SELF_ASSESSMENT_TRANSPORTATION');
/** Calls back when that day's assessment is gone. */
export const deleteSelfAssessmentData = createAction<OnDay & { callBack?: () => void }>(
  'DELETE_SELF_ASSESSMENT',
);

/** The seat becomes a part of the verdict. Calls back with the reason if there is none. */
export const sendShuttleCarSelectionAnswers = createAction<
  OnDay & { wish: ShuttleWish; callback: (refusal?: ShuttleRefusal) => void }
>('SEND_SHUTTLE_CAR_SELECTION_ANSWER');
export const sendShuttleCarConfirmation = createAction<
  OnDay & { ID: string; callback: () => void }
>('SEND_SHUTTLE_CAR_CONFIRMATION');
export const sendShuttleCarCancellation = createAction<OnDay & { ID: string }>(
  'SEND_SHUTTLE_CAR_CANCELLATION',
);
