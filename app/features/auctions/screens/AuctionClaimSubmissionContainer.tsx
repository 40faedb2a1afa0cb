/*
 * Loads an auction's winner and shows the claim form once the record is there. The form's changes
 * are written back into that record by `edit`: an uploaded receipt returns to the form as part of
 * `winner`, and a sent claim is marked as submitted.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { requestWinner } from '../actions';
import { ReceiptForm } from '../components/ReceiptForm';

export default function AuctionClaimSubmissionContainer({
  route,
}: ScreenProps<'AuctionClaimSubmissionContainer'>) {
  const { id } = route.params;
  const t = useTexts();
  // `edit` is taken out because the rest is spread into `Loaded` as its loading state.
  const { edit, ...winner } = useRecord(requestWinner, { id });
  return (
    <Screen title={t('auction.title')}>
      <Loaded shape="page" {...winner}>
        {(found) => (
          <ReceiptForm
            id={id}
            winner={found}
            onChangeReceipt={(paymentReceipt) => edit((before) => ({ ...before, paymentReceipt }))}
            // The auction screen below shows the same record, and would offer the claim until it has reloaded.
            onSubmitted={() => edit((before) => ({ ...before, isSubmitted: true }))}
          />
        )}
      </Loaded>
    </Screen>
  );
}
