/*
 * Opens the form that fits the claim's category, filled with the saved lines if the claim is an
 * earlier one. An earlier claim waits for its entries and then for the funds, a new one for the
 * funds alone. The form's callbacks keep both loaded records in step with what it saves or
 * deletes.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { getBenovaReimbursement, getClaimDetails } from '../claim-actions';
import { ofServer, titleOf } from '../claim-categories';
import { withClaim } from '../claim-changes';
import type { ClaimCategorySummary, ClaimItem } from '../claim-types';
import { AdditionalLeaveForm } from '../components/AdditionalLeaveForm';
import { ClaimItemsForm } from '../components/ClaimItemsForm';
import { PensionAllocationForm } from '../components/PensionAllocationForm';

export default function BenovaClaimForm({
  route: { params: claim },
}: ScreenProps<'BenovaClaimForm'>) {
  const { type, isSaved } = claim;
  const t = useTexts();
  const reimbursement = useRecord(getBenovaReimbursement);
  // The query is false for a new claim, which has no entries to load. `form` is then called
  // without `saved`.
  const entries = useList(getClaimDetails, !!isSaved && { id: ofServer(type) }, {
    reload: 'never',
  });
  const { editRows } = entries;

  const forget = (id: ClaimItem['id']) => {
    editRows((rows) => rows.filter((row) => row.id !== id));
    // The funds still include the deleted line.
    reimbursement.onReload();
  };
  const form = (saved?: ClaimItem[]) => (
    <Loaded shape="formInCard" {...reimbursement}>
      {(funds) => {
        const { progress, onReload } = reimbursement;
        // After a failed reload this stays false, and the form gets `onReload` as its way to try
        // again.
        const isReady = progress === 'done';
        const props = {
          claim,
          funds,
          isReady,
          onReload: progress === 'failed' ? onReload : undefined,
          onSaved: (change: ClaimCategorySummary) =>
            reimbursement.edit((before) => withClaim(before, change.category, change)),
        };
        // These two categories hold one claim, so their forms take the first entry only. The other
        // categories can have several lines and get the whole list, along with a way to delete
        // from it.
        if (type === 'PENSION') return <PensionAllocationForm {...props} saved={saved?.[0]} />;
        if (type === 'LEAVES') return <AdditionalLeaveForm {...props} saved={saved?.[0]} />;
        return <ClaimItemsForm {...props} category={type} saved={saved} onDeleted={forget} />;
      }}
    </Loaded>
  );
  return (
    <Screen title={t(titleOf(type))}>
      {isSaved ? (
        <Loaded shape="formInCard" {...entries} value={entries.rows}>
          {form}
        </Loaded>
      ) : (
        form()
      )}
    </Screen>
  );
}
