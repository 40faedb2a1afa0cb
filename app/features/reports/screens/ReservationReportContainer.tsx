import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateField } from '@/components/fields/DateField';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption, Text } from '@/components/text/Typography';
import { useList } from '@/core/loaded';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { requestWFOReservationReport } from '../actions';
import { PagedList } from '../components/PagedList';
import type { ComingMember } from '../types';
import { usePage } from '../use-page';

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
  const today = useTime('day').format('YYYY-MM-DD');
  const [chosenDate, setChosenDate] = useState<string>();
  const reservationDate = chosenDate ?? today;
  const [searchText, setSearchText] = useState('');
  // Keyboards leave a blank behind the word that they complete.
  const name = searchText.trim();
  const turning = usePage(`${reservationDate} ${name}`);
  const list = useList(requestWFOReservationReport, {
    reservationDate,
    searchText: name,
    page: turning.page,
  });
  return (
    <Screen title={t('reports.wfo_report.title')}>
      <PagedList
        {...list}
        {...turning}
        renderRow={renderMember}
        emptyText={t('reports.wfo_report.list_empty')}
        header={
          <View style={styles.header}>
            <Caption>{t('reports.wfo_report.desc')}</Caption>
            <CardTitle>{t('reports.wfo_report.list_of_employee')}</CardTitle>
            <DateField
              value={reservationDate}
              onChange={setChosenDate}
              onReset={() => setChosenDate(undefined)}
            />
            <SearchTextInput
              value={searchText}
              onChangeText={setSearchText}
              onSearch={setSearchText}
              placeholderText={t('reports.wfo_report.search')}
            />
          </View>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  member: { gap: 4, paddingVertical: 12 },
});
