/*
 * Asks the user to confirm a decision on a request, and dispatches it when the alert's main button
 * is pressed. Approving takes one question, while rejecting also needs a note, which lives in the
 * alert and is kept by request until it is no longer needed. On success the action's callback
 * shows a toast and tells the screen through `onDecided`.
 */
import { useCallback, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { setToaster, showCustomAlert, type Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { doApproveCentralizedApproval, doRejectCentralizedApproval } from './actions';
import { RejectionNote } from './components/RejectionNote';
import type { ApprovalItem } from './types';

/** The question covers the list, so it has to name the request. */
const aboutOf = ({ subjectName, subjectRequestDate }: ApprovalItem) =>
  [subjectName, subjectRequestDate].filter(Boolean).join('\n');

/** Asks for confirmation, and sends the decision. */
export function useDecisions(onDecided: (id: ApprovalItem['subjectId']) => void) {
  const t = useTexts();
  const dispatch = useDispatch();
  /** The notes that were sent, or left for a push message. They are filled in again at the next try. */
  const notes = useRef(new Map<ApprovalItem['subjectId'], string>());

  // `more` is spread last, so a question can replace the defaults.
  const question = useCallback(
    (more: Partial<Alert>) =>
      showCustomAlert({
        type: 'GENERAL_CLOSABLE',
        icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
        secondaryButtonTitle: t('general.cancel'),
        ...more,
      }),
    [t],
  );
  // Returns the callback instead of running it: it travels in the action and is called after the
  // backend has accepted.
  const finish = useCallback(
    (decision: 'approved' | 'rejected', id: ApprovalItem['subjectId']) => () => {
      // 'approved' gives the key `centralized_approval.alerts.success_approved`, so both decisions
      // need a text under their own key.
      const title = t(`centralized_approval.alerts.success_${decision}`);
      dispatch(setToaster({ type: 'SUCCESS', title }));
      onDecided(id);
    },
    [t, dispatch, onDecided],
  );

  const approve = useCallback(
    (item: ApprovalItem) => {
      const { subjectId: wfRequestId } = item;
      const approval = { body: { wfRequestId }, callback: finish('approved', wfRequestId) };
      dispatch(
        question({
          title: 'Are you sure you want to approve this request?',
          body: aboutOf(item),
          primaryButtonTitle: t('reservation.approve'),
          // Nothing is sent before this press; closing the alert leaves the request as it was.
          onPressPrimaryButton: () => dispatch(doApproveCentralizedApproval(approval)),
        }),
      );
    },
    [t, dispatch, question, finish],
  );

  const reject = useCallback(
    (item: ApprovalItem) => {
      const { subjectId: wfRequestId } = item;
      const title = 'Are you sure you want to reject this request?';
      // Shown again after every change of the note, to update the alert's button. The typed text stays.
      const ask = (comment: string) => {
        // Built anew for each text, so the button sends the note as last typed.
        const rejection = {
          body: { wfRequestId, comment },
          callback: finish('rejected', wfRequestId),
        };
        dispatch(
          question({
            title,
            customBody: (
              <RejectionNote
                question={title}
                about={aboutOf(item)}
                kept={notes.current}
                id={wfRequestId}
                onChange={ask}
              />
            ),
            primaryButtonTitle: t('reservation.reject'),
            primaryButtonDisabled: !comment,
            onPressPrimaryButton: () => {
              // Stored before sending: if the backend refuses, the next question finds the note
              // here.
              notes.current.set(wfRequestId, comment);
              dispatch(doRejectCentralizedApproval(rejection));
            },
          }),
        );
      };
      // Starts from the kept note, so the button matches the field at once: 'Too late' enables it,
      // an empty note does not.
      ask(notes.current.get(wfRequestId) ?? '');
    },
    [t, dispatch, question, finish],
  );
  return { approve, reject };
}
