import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import {
  deleteAttachmentClaims,
  postClaimCheck,
  type ClaimAnswer,
  type Reimbursement,
} from './claim-actions';
import { verdictAlert } from './claim-alerts';
import { judge, refusalOf } from './claim-amounts';
import { ofCheck, ofForm, ofServer } from './claim-categories';
import { isEditable } from './claim-status';
import type { ClaimCategorySummary } from './claim-types';
import { navigateToBenovaClaim, type BenefitsRoutes } from './routes';

export interface ClaimFormProps {
  claim: BenefitsRoutes['BenovaClaimForm'];
  funds: Reimbursement;
  /** False while the funds reload: an amount would be checked against the old ones. */
  isReady: boolean;
  /** Set when the funds could not be reloaded. */
  onReload?: () => void;
  /** Called with the new total of the category. */
  onSaved: (claim: ClaimCategorySummary) => void;
}

interface Submission {
  /** The total of the category, with this form. */
  total: number;
  /** The amount that the backend checks against the funds. */
  amount: number;
  noLeaves?: number;
  send: (callback: (answer: ClaimAnswer) => void) => UnknownAction;
  /** Receipts that the saved claim no longer needs. */
  removedAttachments?: string[];
}

/** The amount claimed for the category before. */
export const earlierAmount = ({ claims }: Reimbursement, { type }: ClaimFormProps['claim']) =>
  claims?.items?.find(({ category }) => ofForm(category) === type)?.amount ?? 0;

/** The amount this form has claimed before. For a new claim it is 0, unless it was saved and the answer was lost. */
export function useClaimed({ claim, funds }: Pick<ClaimFormProps, 'claim' | 'funds'>) {
  const amount = earlierAmount(funds, claim);
  const [others] = useState(claim.isSaved ? 0 : amount);
  return amount - others;
}

/** Submits a claim form: checks the amount, asks for confirmation, saves, and shows the result. */
export function useClaim({
  claim,
  funds,
  onSaved,
}: Pick<ClaimFormProps, 'claim' | 'funds' | 'onSaved'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const { type, isSaved = false, stats } = claim;
  const isUpdate = stats !== undefined && isEditable(stats);
  const earlier = earlierAmount(funds, claim);
  const claimed = useClaimed({ claim, funds });

  return ({ total, amount, noLeaves, send, removedAttachments = [] }: Submission) => {
    const change = total - claimed;
    const asked = { type, isUpdate, funds, earlier, change };

    const finish = ({ errorCode }: ClaimAnswer) => {
      if (errorCode !== undefined) {
        const refusal = refusalOf(errorCode);
        if (refusal)
          dispatch(showCustomAlert(verdictAlert(refusal, { ...asked, onConfirm: save })));
        // The backend wants the user to confirm again.
        else tell({ errorCode });
        return;
      }
      onSaved({ category: ofServer(type), amount: earlier + change, noLeaves, status: 'DRAFT' });
      removedAttachments.forEach((id) => dispatch(deleteAttachmentClaims({ id })));
      const title = t(isUpdate ? 'claims.toast.updated' : 'claims.toast.success');
      dispatch(setToaster({ title, type: 'SUCCESS' }));
      if (isOnTop()) navigateToBenovaClaim({ isClaimsPage: true });
      else close();
    };
    const save = () => dispatch(send(finish));
    const tell = ({ errorCode, message }: ClaimAnswer) => {
      const verdict = judge({ type, errorCode, change, entitlement: funds.entitlement });
      dispatch(showCustomAlert(verdictAlert(verdict, { ...asked, message, onConfirm: save })));
    };
    dispatch(postClaimCheck({ category: ofCheck(type, isSaved), amount, callback: tell }));
  };
}
