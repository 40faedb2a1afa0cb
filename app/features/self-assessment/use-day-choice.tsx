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
  assessedDate,
  getWFOReservationStatus,
  requestWhitelistData,
} from '@/features/office-reservation/public';
import { useTexts } from '@/i18n';

import { getSelfAssessmentSubmittedData, setAssessmentDay } from './actions';
import { ReservationNeeded } from './components/ReservationNeeded';
import { SELF_ASSESSMENT_STEPS as STEPS } from './steps';
import type { AssessmentDay } from './types';

/**
 * Returns a function that opens the assessment of a day at its current step. Layers 0 to 1.5 can always start.
 * Layer 2 and users on the whitelist first choose a floor. All others need a reservation.
 */
export function useDayChoice() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { layer } = useSelector(tokenObject);
  const whitelist = useRecord(requestWhitelistData).value;
  const latest = useRef<AssessmentDay>(undefined);

  const tellToReserve = () =>
    dispatch(
      showCustomAlert({
        type: 'WFO_RESERVATION_POPUP',
        customBody: <ReservationNeeded />,
        primaryButtonTitle: t('reservation.reservation_alert.button'),
        onPressPrimaryButton: () => navigateToWFOReservation(),
      }),
    );

  return (day: AssessmentDay) => {
    latest.current = day;

    const open = (tellsFloorFirst: boolean) => {
      const callBack = (hasResult: boolean, needsTransport: boolean) => {
        if (!hasResult) dispatch(setAssessmentDay(day));
        const unfinished = needsTransport
          ? STEPS.TRANSPORTATION_MODE_SELECTION
          : STEPS.SELF_ASSESSMENT_QUESTIONNAIRE;
        const type = hasResult ? STEPS.SELF_ASSESSMENT_RESULT : unfinished;
        if (tellsFloorFirst) navigateToSelfAssessmentWFOReservation({ type, selectedWFOType: day });
        else navigateToSelfAssessment({ type });
      };
      dispatch(getSelfAssessmentSubmittedData({ data: { requestedDate: day }, callBack }));
    };

    if (isBetweenUserLayers(layer, 0, 1.5)) return open(false);
    if (isBetweenUserLayers(layer, 0, 2) || whitelist?.optionalReservation) return open(true);
    const judge = (hasReserved: boolean) => {
      if (latest.current !== day) return;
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
        date: assessedDate(day),
        callback: ({ data }) => judge(!!data?.length),
      }),
    );
  };
}
