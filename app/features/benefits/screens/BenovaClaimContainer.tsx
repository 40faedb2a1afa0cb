/*
 * Shows the claims with the funds they draw on, and lets the user add, open, delete and finally
 * submit them. The reimbursement record is the shared state: the screen loads it and chooses
 * between the notice for users who have not joined, the closed notice and the list. The list hands
 * back a saved change as a function from the old record to the new one, which is applied at once
 * and followed by a reload. While that reload runs, placeholders replace the rows and the buttons
 * are disabled, so nothing starts from outdated claims.
 */
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { Subtitle } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getBenovaDashboard, NOT_REGISTERED } from '../actions';
import { deleteClaims, getBenovaReimbursement, type Reimbursement } from '../claim-actions';
import { removalAlert } from '../claim-alerts';
import { totalOf } from '../claim-amounts';
import { ofForm } from '../claim-categories';
import { withClaim } from '../claim-changes';
import { claimStatusOf, isDraft } from '../claim-status';
import type { ClaimCategory } from '../claim-types';
import { ClaimCategoryItem } from '../components/ClaimCategoryItem';
import { TotalFundCard, UsageFundCard } from '../components/ClaimFunds';
import { ClaimStatusCard } from '../components/ClaimStatusCard';
import { NotRegistered } from '../components/NotRegistered';
import { rp } from '../money';
import { navigateToBenovaClaimCategory, navigateToBenovaClaimForm } from '../routes';
import { useFinalSubmission } from '../use-final-submission';

export default function BenovaClaimContainer({ route }: ScreenProps<'BenovaClaimContainer'>) {
  const t = useTexts();
  const reimbursement = useRecord(getBenovaReimbursement);
  useScreenTag('Benova Claim');
  // Asks only if the dashboard could not be loaded from which the user came.
  const given = route.params?.isEligible;
  // Compared with undefined because false is an answer too: claims are closed. Then, as with true,
  // the query is false and the dashboard is not requested.
  const query = given === undefined && { inBackground: true };
  const dashboard = useRecord(getBenovaDashboard, query, { reload: 'never' }).value;
  // `??` keeps a given false, where `||` would go on to the dashboard. Without a dashboard the
  // result is undefined, which counts as not eligible.
  const isEligible = given ?? (dashboard !== NOT_REGISTERED && dashboard?.isClaim);
  // Claims that were sent can be viewed all year.
  const isOpen = ({ status }: Reimbursement) => isEligible || !isDraft(status ?? 'unknown');
  return (
    <Screen title={t('claims.title')}>
      <Loaded shape="facts" {...reimbursement}>
        {(loaded) => {
          // Comes before the check for open claims, so that users who have not joined are told
          // that, and not that claims are closed.
          if (loaded.isNotRegistered) return <NotRegistered />;
          if (!isOpen(loaded)) return <Closed year={loaded.entitlement?.year} />;
          return (
            <Claims
              reimbursement={loaded}
              isLoading={reimbursement.progress === 'running'}
              isStale={reimbursement.isStale}
              onChange={(change) => {
                // The edit comes before the reload, so the saved change stays visible even if the
                // reload fails.
                reimbursement.edit(change);
                reimbursement.onReload();
              }}
            />
          );
        }}
      </Loaded>
    </Screen>
  );
}

/**
 * The heading ends with the year after the entitlement: 2024 gives 2025. `Number` keeps this an
 * addition if the year arrives as text, since '2024' + 1 would be '20241'. Without a year, or with
 * 0, nothing follows the heading.
 */
function Closed({ year }: { year?: number }) {
  const t = useTexts();
  return (
    <Notice
      picture={Images.illustration.benova.claim_closed}
      title={`${t('claims.claim_closed.header')}${year ? Number(year) + 1 : ''}`}
      text={t('claims.claim_closed.subheader')}
    />
  );
}

interface Props {
  reimbursement: Reimbursement;
  /** The claims reload after a change: the list may contain deleted claims, or lack new ones. */
  isLoading: boolean;
  /** The claims could not be reloaded. */
  isStale: boolean;
  /** Shows a change that the backend has saved, and reloads the claims. */
  onChange: (change: (before: Reimbursement) => Reimbursement) => void;
}

function Claims({ reimbursement, isLoading, isStale, onChange }: Props) {
  // This `status` belongs to the whole record and decides on the status card and the button for
  // adding. `claims.status` is a separate value, and the bar for the final submission depends on
  // that one.
  const { status, entitlement, spending, claims } = reimbursement;
  const t = useTexts();
  const dispatch = useDispatch();
  const submit = useFinalSubmission(onChange);
  // Missing claims count as an empty list, which brings up the empty notice and the label for a
  // first claim.
  const items = claims?.items ?? [];
  const shownStatus = claimStatusOf(status);
  // Nothing is removed when the bin is pressed: the alert asks first, `confirm` then dispatches
  // the deletion, and the list changes when `callback` runs. `withClaim` gets the category alone
  // here, without the new summary that the claim form passes after saving.
  const remove = (id: ClaimCategory) => {
    const callback = () => onChange((before) => withClaim(before, id));
    const confirm = () => dispatch(deleteClaims({ id, callback }));
    dispatch(showCustomAlert(removalAlert('remove_the_category', confirm)));
  };
  // The placeholder keeps the height of the list: three claims give three rows, and an empty list
  // still gives one. The final submission needs at least one claim and is also disabled while the
  // record is stale, because its total and contents come from these items. Adding a claim stays
  // possible then.
  return (
    <>
      <ScrollPage>
        <TotalFundCard {...entitlement} />
        <UsageFundCard {...spending} />
        {shownStatus && <ClaimStatusCard status={shownStatus} />}
        {isLoading && <RowsPlaceholder plain count={Math.max(1, items.length)} />}
        {!isLoading &&
          items.map((claim) => (
            <ClaimCategoryItem
              key={claim.category}
              claim={claim}
              onPress={() =>
                navigateToBenovaClaimForm({
                  type: ofForm(claim.category),
                  isSaved: true,
                  stats: claim.status,
                })
              }
              onPressDelete={() => remove(claim.category)}
            />
          ))}
        {!isLoading && items.length === 0 && (
          <Notice
            picture={Images.illustration.document_management.empty_list}
            title="Submission Empty"
            text="Please create a new submission based on your flex fund & LLP fund"
          />
        )}
        {isDraft(status) && (
          <Button disabled={isLoading} onPress={() => navigateToBenovaClaimCategory()}>
            {`+ ${t(items.length > 0 ? 'claims.form.add_reimbursement' : 'claims.form.add_claim')}`}
          </Button>
        )}
      </ScrollPage>
      {items.length > 0 && claims?.status === 'DRAFT' && (
        <BottomBar>
          <Subtitle weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
            {`Total : ${rp(totalOf(items))}`}
          </Subtitle>
          <Button filled disabled={isLoading || isStale} onPress={() => submit(reimbursement)}>
            {t('general.final_submit')}
          </Button>
        </BottomBar>
      )}
    </>
  );
}
