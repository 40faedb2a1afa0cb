/*
 * Turns the member counts of the dashboard into a donut chart and a card of four tiles. The counts
 * arrive through LoadedCard, which hands them to Figures by way of a render function. Figures adds
 * the call tree mode and the user's layer from the store, and its tiles lead to lists of the
 * members behind a number. Sending the report goes through a saga, which calls back once the
 * request has returned.
 */
import { useDispatch } from 'react-redux';

import { DonutChartCard } from '@/components/charts/DonutChartCard';
import { SummaryTilesCard } from '@/components/charts/SummaryTilesCard';
import {
  navigateToRemindMembersList,
  navigateToSearchMembersList,
} from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

import { sendSummaryEmailERTTeamByGH } from '../actions';
import type { MemberCounts } from '../types';
import type { Dashboard } from '../use-dashboard';
import { LoadedCard } from './LoadedCard';

/** Shows leaders and the emergency team how many employees have reported their health today. */
export const TeamFigures = ({ dashboard }: { dashboard: Dashboard }) => (
  <LoadedCard {...dashboard.memberCounts}>{(counts) => <Figures {...counts} />}</LoadedCard>
);

function Figures(counts: MemberCounts) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCallTree = useSelector(isCallTreeSelector);
  const layer = useSelector((state) => state.appReducer.profile?.layer);
  const { submitMemberCount, notSubmitMemberCount } = counts;
  // The healthy and unwell counts stay out of this sum. With 3 submitted, 2 not submitted and 4
  // healthy, the total is 5.
  const totalMemberCount = submitMemberCount + notSubmitMemberCount;
  const names = {
    submitted: t('member_list.submit_member'),
    notSubmitted: t('member_list.not_submit_member'),
    healthy: t('member_list.healthy_member'),
    unwell: t('member_list.unwell_member'),
  };

  // Calling this while rendering only binds the title and the filter. The navigation itself waits
  // until the returned function is pressed.
  const search = (navigationTitle: string, paramsData: Record<string, string | boolean>) => () =>
    navigateToSearchMembersList({ navigationTitle, paramsData });
  // Handed to the tiles card only when the user's layer lies between 2 and 2; otherwise the card
  // gets undefined as its handler.
  const sendReport = () => {
    // The result is kept and dispatched later, so the words are translated now but the message
    // waits for the callback.
    const sent = showCustomAlert({
      icon: Images.icons.status.ic_completed,
      body: t('health_dashboard.report_sent_message'),
      primaryButtonTitle: t('general.close'),
    });
    dispatch(sendSummaryEmailERTTeamByGH({ callback: () => dispatch(sent) }));
  };

  // When both counts are 0 the chart gets a total of 1, so it has no zero to divide by, while the
  // tiles still get the real 0.
  return (
    <>
      <DonutChartCard
        title={t(`health_dashboard.report.heading_${isCallTree ? 'call_tree' : 'hybrid'}`)}
        total={totalMemberCount || 1}
        showCount={false}
        values={[
          { key: t('general.submitted'), value: submitMemberCount },
          { key: t('general.not_submitted'), value: notSubmitMemberCount },
        ]}
      />
      <SummaryTilesCard
        headingText={t('health_dashboard.team_members.heading')}
        totalValue={totalMemberCount}
        typeText={t('general.people')}
        isCallTree={isCallTree}
        topLeftText={names.submitted}
        topLeftValue={submitMemberCount}
        topLeftButtonPress={search(names.submitted, { submit: true })}
        topRightText={names.notSubmitted}
        topRightValue={notSubmitMemberCount}
        topRightButtonPress={() =>
          navigateToRemindMembersList({
            navigationTitle: names.notSubmitted,
            page: 'HEALTH_DASHBOARD',
            paramsData: {},
          })
        }
        bottomLeftText={names.healthy}
        bottomLeftValue={counts.healthyMemberCount}
        bottomLeftButtonPress={search(names.healthy, { condition: 'GOOD' })}
        bottomRightText={names.unwell}
        bottomRightValue={counts.unwellMemberCount}
        bottomRightButtonPress={search(names.unwell, { condition: 'UNWELL' })}
        buttonText={t('health_dashboard.send_report_ert_leader')}
        onPressButton={isBetweenUserLayers(layer, 2, 2) ? sendReport : undefined}
      />
    </>
  );
}
