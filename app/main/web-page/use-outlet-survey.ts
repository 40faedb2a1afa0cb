import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { useThisScreen } from '@/core/navigation/this-screen';
import type { RootState } from '@/core/store/state';
import { getScheduleRODetail, noteSurvey } from '@/features/outlet-visits/public';
import { permissions } from '@/platform/permissions';
import type { Page } from '@/platform/web-view/types';

const surveys = {
  'ro-survey': {
    tag: 'Rovia RO Feedback Survey',
    title: 'rovia.detail_schedule.buttons.ro_feedback',
    status: 'roFeedbackStatus',
  },
  'customer-survey': {
    tag: 'Rovia Customer Feedback Survey',
    title: 'rovia.detail_schedule.buttons.customer_feedback',
    status: 'customerFeedbackStatus',
  },
  '': { tag: 'Rovia View Results', title: 'rovia.view_results', status: undefined },
} as const;

const surveyAt = (address: string) =>
  Object.entries(surveys).find(([name]) => address.includes(name))?.[1];

/** For a survey on an outlet: closes the page when the survey has been sent. */
export function useOutletSurvey(address: string | undefined) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { close } = useThisScreen();
  const isSent = useRef(false);
  const isSurvey = address !== undefined;
  // iPhones ask when the page first needs them.
  const [isAsking, setIsAsking] = useState(isSurvey && Platform.OS === 'android');
  const survey = isSurvey ? surveyAt(address) : undefined;

  useEffect(() => {
    if (!isAsking) return;
    void permissions
      .request('camera')
      // Android gives web pages the exact position or none.
      .then(() => permissions.request('exactLocation'))
      .then(() => setIsAsking(false));
  }, [isAsking]);

  const followPage = ({ address: current, loading }: Page) => {
    if (!isSurvey || isSent.current || loading || !current.includes('/feedback/redirect')) return;
    isSent.current = true;
    // Noted at once, since the user could fill in the survey again before the visit has reloaded.
    if (survey?.status) dispatch(noteSurvey(survey.status));
    const { schedule } = getState().roviaReducer;
    if (schedule)
      dispatch(getScheduleRODetail({ id: schedule.id, roID: schedule.roID, inBackground: true }));
    close();
  };
  /** `isAsking`: the page has to wait, since Android drops a question that comes while another one is open. */
  return { survey, isAsking, followPage };
}
