/*
 * Lists the form categories as buttons and opens the claim form for the one pressed. The press
 * handler searches the loaded claims for an earlier one in that category, and the result decides
 * whether the form opens as a new claim or as a change.
 */
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getBenovaReimbursement, type Reimbursement } from '../claim-actions';
import { formCategories, ofForm, titleOf } from '../claim-categories';
import type { ClaimFormCategory } from '../claim-types';
import { BenovaMenuButton } from '../components/BenovaMenuButton';
import { navigateToBenovaClaimForm } from '../routes';

/** These have one claim a year: a second would overwrite the first. */
const isSingle = (type: ClaimFormCategory) => type === 'PENSION' || type === 'LEAVES';

export default function BenovaClaimCategory() {
  const t = useTexts();
  // Old claims are withheld below when `isStale` is set. A PENSION claim missing from them would
  // open as a new one and overwrite the first.
  const { value, isStale, ...progress } = useRecord(getBenovaReimbursement);
  const open = (type: ClaimFormCategory, { claims }: Reimbursement) => {
    const claimed = claims?.items?.find(({ category }) => ofForm(category) === type);
    // A PENSION claim with status "DRAFT" opens with `isSaved` and `stats: 'DRAFT'`. A category
    // outside `isSingle` gets `type` alone, even if it has claims.
    const isChange = isSingle(type) && claimed;
    navigateToBenovaClaimForm(isChange ? { type, isSaved: true, stats: claimed.status } : { type });
  };
  return (
    <Screen title={t('claims.title')}>
      <Loaded
        {...progress}
        value={isStale ? undefined : value}
        placeholder={
          <ScrollPage>
            <RowsPlaceholder plain count={formCategories.length} />
          </ScrollPage>
        }
      >
        {(funds) => (
          <ScrollPage>
            {formCategories.map((type) => (
              <BenovaMenuButton
                key={type}
                text={t(titleOf(type))}
                onPress={() => open(type, funds)}
              />
            ))}
          </ScrollPage>
        )}
      </Loaded>
    </Screen>
  );
}
