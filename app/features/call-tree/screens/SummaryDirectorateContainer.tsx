/*
 * Lists the health summaries of a directorate as one contract card per entry, under a heading with
 * today's date. The user's role decides which `kind` of summary is asked for, and `useList` turns
 * that into the rows and loading state that are spread into the `List`. The placeholder has two
 * rows, as many as there are values of `soe`.
 */
import { StyleSheet } from 'react-native';

import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { isErtMember } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { getSummaryDirectator } from '../actions';
import { ContractCard } from '../components/ContractCard';
import { ReportScreen } from '../components/ReportScreen';
import type { ContractSummary } from '../types';

/**
 * Stands outside the component, so the `List` gets the same function at each render.
 */
const renderSummary = (summary: ContractSummary) => <ContractCard {...summary} />;

export default function SummaryDirectorateContainer() {
  const t = useTexts();
  // The profile is more up to date than the token, but may still be loading.
  const watchesAll = useSelector(({ appReducer: { profile, tokens } }) =>
    isErtMember({ role: profile?.roles ?? tokens.role }),
  );
  // Follows the token's role until the profile has roles. If these give another answer, `kind`
  // changes, and `useList` is called with the new one.
  const kind = watchesAll ? 'ertsummary' : 'spvsummary';
  const summaries = useList(getSummaryDirectator, { kind });
  const today = useTime('day');
  useScreenTag('Summary Directorate');
  return (
    <ReportScreen title={t('health_dashboard.tab.directorate')} currentTab="DIRECTORATE">
      <List
        {...summaries}
        header={
          <SubHeading weight="bold" align="center" role="heading" style={styles.title}>
            {t('summary_directorate.summary_for_date', { date: today.format('DD MMMM YYYY') })}
          </SubHeading>
        }
        renderRow={renderSummary}
        placeholder={<RowsPlaceholder plain count={2} />}
        emptyText={t('general.no_data')}
      />
    </ReportScreen>
  );
}

const styles = StyleSheet.create({ title: { color: Colors.PRIMARY_COLOR } });
