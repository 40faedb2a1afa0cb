import { useState } from 'react';
import { useStore } from 'react-redux';

import type { QuestionnaireQuestion } from '@/components/questionnaire';
import type { RootState } from '@/core/store/state';

import * as actions from './actions';
import { shuttleWishOf } from './questions';
import { assessmentData } from './selectors';
import { SELF_ASSESSMENT_STEPS as STEPS } from './steps';
import type { ShuttleRefusal, ShuttleReservation } from './types';

/** Books a seat in the company's car and opens the next step. */
export function useShuttleCar(goTo: (step: number) => void) {
  const { dispatch, getState } = useStore<RootState>();
  const [booking, setBooking] = useState<ShuttleReservation>();
  const [refusal, setRefusal] = useState<ShuttleRefusal>({});
  const ID = booking?.ID ?? '';

  /** A seat that was booked but not confirmed is still there, so the user continues with it. */
  const begin = () => {
    const { carSchedule } = assessmentData(getState()) || {};
    if (!carSchedule?.ID) return goTo(STEPS.SHUTTLE_CAR_SELECTION);
    setBooking(carSchedule);
    goTo(STEPS.SHUTTLE_CAR_CONFIRMATION);
  };
  const book = (questions: QuestionnaireQuestion[]) =>
    dispatch(
      actions.sendShuttleCarSelectionAnswers({
        wish: shuttleWishOf(questions),
        callback: (outcome) => {
          if ('booking' in outcome) setBooking(outcome.booking);
          else setRefusal(outcome.refusal);
          goTo('booking' in outcome ? STEPS.SHUTTLE_CAR_CONFIRMATION : STEPS.SHUTTLE_CAR_FAILURE);
        },
      }),
    );
  const confirm = () => {
    const callback = () => goTo(STEPS.SHUTTLE_CAR_SUCCESS);
    dispatch(actions.sendShuttleCarConfirmation({ ID, callback }));
  };
  const cancel = () => {
    dispatch(actions.sendShuttleCarCancellation({ ID }));
    setBooking(undefined);
    goTo(STEPS.TRANSPORTATION_MODE_SELECTION);
  };
  return { booking, refusal, begin, book, confirm, cancel };
}
