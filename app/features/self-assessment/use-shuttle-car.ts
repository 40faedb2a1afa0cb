/*
 * Takes the user through booking, confirming or cancelling a seat for one date. The seat is read
 * from the assessment of that date in the store, while the reason for a refusal lives in local
 * state for the failure step.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { QuestionnaireQuestion } from '@/components/questionnaire';
import { useSelector, type RootState } from '@/core/store/state';

import * as actions from './actions';
import { shuttleWishOf } from './questions';
import { assessmentData } from './selectors';
import { SELF_ASSESSMENT_STEPS as STEPS } from './steps';
import type { ShuttleRefusal } from './types';

/** Books a seat in the company's car and opens the next step. */
export function useShuttleCar(date: string, goTo: (step: number) => void) {
  // The store itself is needed because `begin` reads the state at the moment of the call, which
  // may be newer than the last render.
  const { dispatch, getState } = useStore<RootState>();
  const [refusal, setRefusal] = useState<ShuttleRefusal>({});
  const seatIn = (state: RootState) => (assessmentData(date)(state) || {}).carSchedule;
  const booking = useSelector(seatIn);
  const ID = booking?.ID ?? '';

  /** A seat that was booked but not confirmed is still there, so the user continues with it. */
  const begin = () =>
    goTo(seatIn(getState())?.ID ? STEPS.SHUTTLE_CAR_CONFIRMATION : STEPS.SHUTTLE_CAR_SELECTION);
  const book = (questions: QuestionnaireQuestion[]) => {
    // No reason means that the seat was booked. A refusal is stored before the failure step opens,
    // so that step can show it.
    const callback = (reason?: ShuttleRefusal) => {
      if (reason) setRefusal(reason);
      goTo(reason ? STEPS.SHUTTLE_CAR_FAILURE : STEPS.SHUTTLE_CAR_CONFIRMATION);
    };
    const wish = shuttleWishOf(questions);
    dispatch(actions.sendShuttleCarSelectionAnswers({ date, wish, callback }));
  };
  const confirm = () => {
    const callback = () => goTo(STEPS.SHUTTLE_CAR_SUCCESS);
    dispatch(actions.sendShuttleCarConfirmation({ date, ID, callback }));
  };
  // Does not wait for the backend: the choice of transport opens at once.
  const cancel = () => {
    dispatch(actions.sendShuttleCarCancellation({ date, ID }));
    goTo(STEPS.TRANSPORTATION_MODE_SELECTION);
  };
  return { booking, refusal, begin, book, confirm, cancel };
}
