/*
 * Shows the four counts of one contract type as tiles, with the member total in the heading. Three
 * tiles open the search list, and the one for missing submissions opens the reminder list. Every
 * tile passes the soe of the card along, so the list covers the same contract type as the count
 * that was tapped.
 */
import { SummaryTilesCard } from '@/components/charts/SummaryTilesCard';
import {
  navigateToRemindMembersList,
  navigateToSearchMembersList,
} from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

import { tileTexts } from '../tile-texts';
import type { ContractSummary } from '../types';

/** Today's counts of the permanent employees, or of the others. A tap on a count lists its members. */
export function ContractCard({ soe, ...counts }: ContractSummary) {
  const t = useTexts();
  const isCallTree = useSelector(isCallTreeSelector);
  // Merges soe with one filter per tile: healthy on the MR card gives { soe: 'MR', condition:
  // 'GOOD' }.
  const search = (
    title: 'submit_member' | 'healthy_member' | 'unwell_member',
    filter: { submit: true } | { condition: 'GOOD' | 'UNWELL' },
  ) =>
    navigateToSearchMembersList({
      navigationTitle: t(`member_list.${title}`),
      paramsData: { soe, ...filter },
    });
  // Needs no submit filter of its own, and its page value differs from the one that GroupCard
  // passes.
  const remind = () =>
    navigateToRemindMembersList({
      navigationTitle: t('member_list.not_submit_member'),
      page: 'SUMMARY_DIRECTORATE',
      paramsData: { soe },
    });
  return (
    <SummaryTilesCard
      {...tileTexts(t)}
      headingText={t(`summary_directorate.${soe === 'MR' ? 'total_mr' : 'total_permanent'}`)}
      totalValue={counts.memberSize}
      typeText={t('general.people')}
      isCallTree={isCallTree}
      topLeftValue={counts.submit}
      topLeftButtonPress={() => search('submit_member', { submit: true })}
      topRightValue={counts.notSubmit}
      topRightButtonPress={remind}
      bottomLeftValue={counts.healthy}
      bottomLeftButtonPress={() => search('healthy_member', { condition: 'GOOD' })}
      bottomRightValue={counts.unwell}
      bottomRightButtonPress={() => search('unwell_member', { condition: 'UNWELL' })}
    />
  );
}
