/*
 * Leads a chosen date to the right step of its assessment, or to a popup that asks for a
 * reservation. The user's layer is tried first, then the whitelist, and only then is the backend
 * asked for a reservation on that date. Every path that may start ends in `open`, which fetches
 * what was submitted for the date and turns the two flags of the answer into a step.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';

import { useRecord } from '@/core/loading/loaded';
import {
  navigateToSelfAssessment,
  navigateToSelfAssessmentWFOReservation,
  navigateToWFOReservation,
} from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { tokenObject } from '@/core/session/app-selectors';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import {
  getWFOReservationStatus,
  requestWhitelistData,
} from '@/features/office-reservation/public';
import { useTexts } from '@/i18n';

import { getSelfAssessmentSubmittedData } from './actions';
import { ReservationNeeded } from './components/ReservationNeeded';
import { SELF_ASSESSMENT_STEPS as STEPS } from './steps';

/**
 * Returns a function that opens the assessment of a day at its current step. Layers 0 to 1.5 can always start.
 * Layer 2 and users on the whitelist first choose a floor. All others need a reservation.
 */
export function useDayChoice() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { layer } = useSelector(tokenObject);
  const whitelist = useRecord(requestWhitelistData).value;
  // The date chosen last. It is a ref because an answer that comes back later must see the newest
  // choice, not that of its own render.
  const latest = useRef<string>(undefined);

  const tellToReserve = () =>
    dispatch(
      showCustomAlert({
        type: 'WFO_RESERVATION_POPUP',
        customBody: <ReservationNeeded />,
        primaryButtonTitle: t('reservation.reservation_alert.button'),
        onPressPrimaryButton: () => navigateToWFOReservation(),
      }),
    );

  return (date: string) => {
    latest.current = date;

    const open = (tellsFloorFirst: boolean) => {
      // A result outranks a missing transport: (true, true) opens step 4, (false, true) step 1 and
      // (false, false) step 0.
      const callBack = (hasResult: boolean, needsTransport: boolean) => {
        const unfinished = needsTransport
          ? STEPS.TRANSPORTATION_MODE_SELECTION
          : STEPS.SELF_ASSESSMENT_QUESTIONNAIRE;
        const type = hasResult ? STEPS.SELF_ASSESSMENT_RESULT : unfinished;
        if (tellsFloorFirst)
          navigateToSelfAssessmentWFOReservation({ type, selectedWFOType: date });
        else navigateToSelfAssessment({ type, date });
      };
      dispatch(getSelfAssessmentSubmittedData({ data: { requestedDate: date }, callBack }));
    };

    if (isBetweenUserLayers(layer, 0, 1.5)) return open(false);
    // The range overlaps the one above, so the order matters: layer 1 has already returned and
    // only layers above 1.5 get here. A whitelist that has not loaded is undefined and falls
    // through to the reservation.
    if (isBetweenUserLayers(layer, 0, 2) || whitelist?.optionalReservation) return open(true);
    const judge = (hasReserved: boolean) => {
      // If the user picks tomorrow while today is being looked up, the answer for today is dropped
      // and opens nothing.
      if (latest.current !== date) return;
      if (hasReserved) open(false);
      else if (whitelist) tellToReserve();
      // The whitelist has not loaded. It decides whether the user needs a reservation.
      else
        dispatch(
          requestWhitelistData({
            callback: ({ data }) => (data?.optionalReservation ? open(true) : tellToReserve()),
          }),
        );
    };
    dispatch(
      getWFOReservationStatus({
        date,
        // Missing data and an empty list both count as no reservation.
        callback: ({ data }) => judge(!!data?.length),
      }),
    );
  };
}
