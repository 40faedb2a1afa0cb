/*
 * Opens a consent alert for the given funds and, after a yes, dispatches postAllClaim. The consent
 * is kept in no React state: it is the argument of `ask`, which dispatches the whole alert again
 * with the new value. The callback of the action then passes the outcome to the caller through
 * onChange, and shows a toast on success or a second alert on failure.
 */
import { useDispatch } from 'react-redux';

import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { postAllClaim, type Reimbursement } from './claim-actions';
import { submitted } from './claim-changes';
import { SubmitQuestion } from './components/SubmitQuestion';

/** Asks for consent, sends all claims of the year, and shows the result. */
export function useFinalSubmission(
  onChange: (change: (before: Reimbursement) => Reimbursement) => void,
) {
  const t = useTexts();
  const dispatch = useDispatch();

  const send = () =>
    dispatch(
      postAllClaim({
        callback: ({ isSuccess, message }) => {
          // onChange is called in both cases. After a failure it gets the identity function, so
          // the caller's record stays the same object.
          onChange(isSuccess ? submitted : (before) => before);
          if (isSuccess)
            dispatch(setToaster({ title: t('claims.toast.success_submitted'), type: 'SUCCESS' }));
          else
            dispatch(
              showCustomAlert({
                type: 'GENERAL_CLOSABLE',
                icon: Images.illustration.meeting_rooms.warning,
                title: message || t('general.error_occurred'),
              }),
            );
        },
      }),
    );

  return (funds: Reimbursement) => {
    const isRejected = funds.status === 'REJECTED';
    // Each tap on the consent shows the same alert with another button.
    const ask = (isChecked: boolean) => {
      // Bound to the isChecked of its own alert: ask(false) disables yes and offers a toggle that
      // calls ask(true), which enables it.
      const toggle = () => ask(!isChecked);
      dispatch(
        showCustomAlert({
          type: 'GENERAL_CLOSABLE',
          icon: isRejected
            ? Images.illustration.coaching_and_mentoring.submission_confirmation
            : Images.illustration.benova.submit_all_claim,
          title: t(isRejected ? 'claims.submit.rejected_title' : 'claims.submit.title'),
          customBody: <SubmitQuestion funds={funds} isChecked={isChecked} onToggle={toggle} />,
          divider: true,
          primaryButtonTitle: t('general.yes'),
          primaryButtonDisabled: !isChecked,
          secondaryButtonTitle: t('general.no'),
          onPressPrimaryButton: send,
        }),
      );
    };
    // Each opening starts unticked, so consent given in an earlier alert does not carry over.
    ask(false);
  };
}
