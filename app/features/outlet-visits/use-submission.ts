/*
 * Returns a function that puts a question to the user and dispatches the action only after "Yes".
 * The action carries `tell` as its callback, through which the saga reports success or the reason
 * for a refusal.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';

import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert, type Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { capitalized } from './capitalized';
import type { ScheduleResult } from './types';

/** Asks before a visit is made or changed, and shows the result. */
export function useSubmission() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();

  const tell: ScheduleResult = (refusal) => {
    // Returns before `close`, so the form stays open with its choices and can be sent again.
    if (refusal) return void dispatch(setToaster({ type: 'FAIL', title: capitalized(refusal) }));
    const title = t('rovia.create_schedule.success_create');
    dispatch(setToaster({ type: 'SUCCESS', title }));
    // Closes the screen that uses this hook, even if another has opened above it while the request
    // ran.
    close();
  };
  return (
    question: Pick<Alert, 'title' | 'body'>,
    toAction: (callback: ScheduleResult) => UnknownAction,
  ) =>
    dispatch(
      showCustomAlert({
        ...question,
        type: 'COACHING_AND_MENTORING',
        icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
        primaryButtonTitle: 'Yes',
        secondaryButtonTitle: 'No',
        invertButtonOrder: true,
        // The action is built only now, when the user has agreed.
        onPressPrimaryButton: () => dispatch(toAction(tell)),
      }),
    );
}
