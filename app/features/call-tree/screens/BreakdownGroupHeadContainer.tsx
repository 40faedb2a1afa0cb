/*
 * Lists one card per division inside the report page with the tab bar. useList delivers the rows
 * together with their loading state, and both go straight into List, which also gets the title as
 * its header.
 */
import { StyleSheet } from 'react-native';

import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getGroups } from '../actions';
import { GroupCard } from '../components/GroupCard';
import { ReportScreen } from '../components/ReportScreen';
import type { GroupHeadSummary } from '../types';

// The list reuses its cards: with this key, an open card is not reused for another group.
const renderGroup = (group: GroupHeadSummary) => (
  <GroupCard key={group.headID + group.name} {...group} />
);

/**
 * renderGroup uses nothing from this component, so it stays at module level and is the same
 * function on every render. Its key joins head and division: lina and Retail Sales give linaRetail
 * Sales, so a head with two divisions still gets two different keys.
 */
export default function BreakdownGroupHeadContainer() {
  const t = useTexts();
  const groups = useList(getGroups);
  useScreenTag('Breakdown by GroupHead');
  return (
    <ReportScreen title={t('breakdown_group_head.heading')} currentTab="GROUP_HEAD">
      <List
        {...groups}
        header={
          <SubHeading weight="bold" align="center" role="heading" style={styles.title}>
            {t('breakdown_group_head.sub_heading')}
          </SubHeading>
        }
        renderRow={renderGroup}
        placeholder={<RowsPlaceholder plain />}
        emptyText={t('general.no_data')}
      />
    </ReportScreen>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.PRIMARY_COLOR },
});
