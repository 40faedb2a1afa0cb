import { useDispatch } from 'react-redux';

import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { requestToEnrollSession, requestToUnenrollSession } from './actions';
import { endingQuestion, sendingQuestion, tooLateAlert } from './session-alerts';
import type { SessionDetails } from './types';

const toasts: Record<string, ['SUCCESS' | 'FAIL', ToastKey]> = {
  ENROLLED: ['SUCCESS', 'success.enrolled'],
  UNENROLLED: ['SUCCESS', 'success.unenrolled'],
  70007: ['FAIL', 'error.not_found'],
  70008: ['FAIL', 'error.is_mentor'],
  // Already in the state that the user asked for, so it counts as success.
  70009: ['SUCCESS', 'error.already_registered'],
  70012: ['SUCCESS', 'error.not_registered'],
};

type ToastKey =
  | `success.${'enrolled' | 'unenrolled'}`
  | `error.${'not_found' | 'is_mentor' | 'already_registered' | 'not_registered'}`;

const alerts: Record<string, 'full' | 'expired'> = { 70010: 'full', 70011: 'expired' };

/** Whether the user is enrolled after each answer. */
const enrolled: Record<string, boolean> = {
  ENROLLED: true,
  UNENROLLED: false,
  70009: true,
  70012: false,
};

/** With the place that the user takes or leaves: in a full session, the button would else stay disabled. */
const withEnrolment = (session: SessionDetails, isEnrolled: boolean): SessionDetails => ({
  ...session,
  isEnrolled,
  noEnrollment: (session.noEnrollment ?? 0) + Number(isEnrolled) - Number(!!session.isEnrolled),
});

/** Returned by `useRecord` with the session. */
export interface ShownSession {
  edit: (change: (session: SessionDetails) => SessionDetails) => void;
  onReload: () => void;
}

/** Enrols or leaves: asks for confirmation, sends, shows the result, and reloads the session. */
export function useEnrolment({ id, isEnrolled }: SessionDetails, { edit, onReload }: ShownSession) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();

  const callback = (answer: 'ENROLLED' | 'UNENROLLED' | number) => {
    if (answer in alerts) dispatch(showCustomAlert(tooLateAlert(alerts[answer])));
    else {
      const [type, key] = toasts[answer];
      dispatch(setToaster({ title: t(`coaching_and_mentoring.session_details.${key}`), type }));
    }
    if (answer === 70007) return close();
    // Changed at once, in case the reload is slow or fails: the button must not offer the same again.
    if (answer in enrolled) edit((before) => withEnrolment(before, enrolled[answer]));
    onReload();
  };

  return () => {
    const alert = isEnrolled
      ? endingQuestion(t('coaching_and_mentoring.session_details.unenroll_popup'), () =>
          dispatch(requestToUnenrollSession({ id, callback })),
        )
      : sendingQuestion(t('coaching_and_mentoring.session_details.enroll_popup'), () =>
          dispatch(requestToEnrollSession({ id, callback })),
        );
    dispatch(showCustomAlert(alert));
  };
}
