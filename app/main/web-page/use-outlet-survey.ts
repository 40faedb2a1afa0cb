import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { goBack } from '@/core/navigation';
import type { RootState } from '@/core/state';
import { getScheduleRODetail } from '@/features/outlet-visits/public';
import { permissions } from '@/platform/permissions';
import type { Page } from '@/platform/web-view/types';

const surveys = {
  'ro-survey': {
    tag: 'Rovia RO Feedback Survey',
    title: 'rovia.detail_schedule.buttons.ro_feedback',
  },
  'customer-survey': {
    tag: 'Rovia Customer Feedback Survey',
    title: 'rovia.detail_schedule.buttons.customer_feedback',
  },
  '': { tag: 'Rovia View Results', title: 'rovia.view_results' },
} as const;

const surveyAt = (address: string) =>
  Object.entries(surveys).find(([name]) => address.includes(name))?.[1];

/** A survey on an outlet: closes by itself when it has been sent and the visit is up to date. */
export function useOutletSurvey(address: string | undefined) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isOpen = useRef(false);
  const isSent = useRef(false);
  const isSurvey = address !== undefined;

  useEffect(() => {
    isOpen.current = true;
    // An iPhone asks by itself once the page wants them.
    if (isSurvey && Platform.OS === 'android')
      void permissions.request('camera').then(() => permissions.request('location'));
    return () => {
      isOpen.current = false;
    };
  }, [isSurvey]);

  const close = () => void (isOpen.current && goBack());
  const followPage = ({ address: current, loading }: Page) => {
    if (!isSurvey || isSent.current || loading || !current.includes('/feedback/redirect')) return;
    isSent.current = true;
    const { schedule } = getState().roviaReducer;
    if (!schedule) return close();
    const { id, roID } = schedule;
    dispatch(getScheduleRODetail({ id, roID, callback: close }));
  };
  return { survey: isSurvey ? surveyAt(address) : undefined, followPage };
}
