/*
 * Lists the team members who come to the office on a day, with a date field and a search above the
 * pages. Both fields change the same question through onAsk, which holds the date, the search text
 * and the page, and the question is what the saga turns into a request. A date that nobody picked
 * stays undefined throughout, so that it can follow the calendar.
 */
import { StyleSheet, View } from 'react-native';

import { DateField } from '@/components/fields/DateField';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { usePageTurning } from '@/components/lists/use-page-turning';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { requestWFOReservationReport } from '../actions';
import { PagedList } from '../components/PagedList';
import type { ComingMember } from '../types';

/**
 * Stands outside the component, so the list gets the same function on every render. The double
 * negation matters: an empty position would otherwise be a bare string inside a View, which React
 * Native does not accept.
 */
const renderMember = ({ name, position, department }: ComingMember) => (
  <View style={styles.member}>
    <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
      {name}
    </Caption>
    {!!position && <Text color={Colors.PRIMARY_COLOR}>{position}</Text>}
    {!!department && <Text color={Colors.TEXT_ASH}>{department}</Text>}
  </View>
);

export default function ReservationReportContainer() {
  const t = useTexts();
  // The first question has no reservationDate, and the saga then uses the current day. A change
  // names only the field that differs: searching for "bay" while page 2 is open asks for page 1
  // with that name.
  const { asked, onAsk, ...list } = usePageTurning(requestWFOReservationReport, {
    searchText: '',
    page: 1,
  });
  // Only for display while no date is picked. It must name the same day as the default in the
  // saga, or the field would show another date than the rows belong to. The hook renders the
  // screen again when the day changes.
  const today = useTime('day').format('YYYY-MM-DD');
  // Serves both the pause in typing and the search key, so the two lead to the same question.
  const search = (searchText: string) => onAsk({ searchText });
  return (
    <Screen title={t('reports.wfo_report.title')}>
      <PagedList
        {...list}
        renderRow={renderMember}
        emptyText={t('reports.wfo_report.list_empty')}
        header={
          <View style={styles.header}>
            <Caption>{t('reports.wfo_report.desc')}</Caption>
            <CardTitle>{t('reports.wfo_report.list_of_employee')}</CardTitle>
            <DateField
              value={asked.reservationDate ?? today}
              format="D MMMM YYYY"
              onChange={(reservationDate) => onAsk({ reservationDate })}
              onReset={() => onAsk({ reservationDate: undefined })}
            />
            <SearchTextInput
              value={asked.searchText}
              onChangeText={search}
              onSearch={search}
              placeholderText={t('reports.wfo_report.search')}
            />
          </View>
        }
      />
    </Screen>
  );
}

/**
 * The gap separates only the lines that are there, so a member without a position leaves no hole.
 */
const styles = StyleSheet.create({
  header: { gap: 12 },
  member: { gap: 4, paddingVertical: 12 },
});
