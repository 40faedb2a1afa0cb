/*
 * Puts the permanent and the MR count of a division side by side in each tile. Only the tiles for
 * missing submissions and for unwell members can be tapped, and their lists are filtered by
 * division. The button below the tiles asks for confirmation, and only a yes dispatches
 * notifyToLeader.
 */
import { useDispatch } from 'react-redux';

import { SummaryTilesCard } from '@/components/charts/SummaryTilesCard';
import {
  navigateToRemindMembersTabs,
  navigateToSearchMembersTabs,
} from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

import { notifyToLeader } from '../actions';
import { tileTexts } from '../tile-texts';
import type { GroupHeadSummary } from '../types';

/** Today's counts of a division, under the name of its head. */
export function GroupCard({ headName, name, permanent, mr }: GroupHeadSummary) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCallTree = useSelector(isCallTreeSelector);

  // The tile holds the counts of both contract types, so the filter names the division and no soe.
  const remind = () =>
    navigateToRemindMembersTabs({
      navigationTitle: t('member_list.not_submit_member'),
      page: 'BREAKDOWN_GROUP_HEAD',
      paramsData: { division: name },
    });
  // Asks for members who both submitted and are unwell, whereas ContractCard filters by condition
  // alone.
  const showUnwell = () =>
    navigateToSearchMembersTabs({
      navigationTitle: t('member_list.unwell_member'),
      paramsData: { division: name, submit: true, condition: 'UNWELL' },
    });
  const notify = () =>
    dispatch(
      showCustomAlert({
        type: 'SEND_HEALTH_SUBMISSION_REMINDER',
        icon: Images.icons.health_icons.send_notification,
        title: t('breakdown_group_head.notify_to_leader.alert_heading'),
        body: t('breakdown_group_head.notify_to_leader.alert_body', { group_name: name }),
        divider: true,
        closeButton: true,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        // The division name travels unchanged into the body of the request: for Retail Sales the
        // saga posts { groupName: 'Retail Sales' }.
        onPressPrimaryButton: () => dispatch(notifyToLeader({ groupName: name })),
      }),
    );
  // Either contract may be missing, and so may a single count. Optional chaining then passes
  // undefined, which leaves the count out of its tile. A fallback of 0 would instead show a number
  // that the backend never sent.
  return (
    <SummaryTilesCard
      {...tileTexts(t)}
      headingText={headName}
      subTitle={name}
      typeText={t('general.permanent')}
      typeSecondaryText={t('general.mr')}
      isCallTree={isCallTree}
      topLeftValue={permanent?.submit}
      topLeftSecondaryValue={mr?.submit}
      topRightValue={permanent?.notSubmit}
      topRightSecondaryValue={mr?.notSubmit}
      topRightButtonPress={remind}
      bottomLeftValue={permanent?.healthy}
      bottomLeftSecondaryValue={mr?.healthy}
      bottomRightValue={permanent?.unwell}
      bottomRightSecondaryValue={mr?.unwell}
      bottomRightButtonPress={showUnwell}
      buttonText={t('breakdown_group_head.button')}
      onPressButton={notify}
    />
  );
}
