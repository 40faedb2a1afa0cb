/*
 * Lists what the user got points for, page by page and under a heading for each day. `useList`
 * loads the entries, and the small functions below tell `List` how to group, title and draw them.
 */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestHistory } from '../actions';
import type { PointEntry } from '../types';

/**
 * Groups by the full date, so the same day of two years stays apart. Being outside the component,
 * these functions keep their identity between renders.
 */
const dayOfEntry = ({ createdAt }: PointEntry) => createdAt;
/**
 * Leaves the year out: "2026-05-03" gives "03 May". It must not serve for grouping.
 */
const dayTitle = (date: string) => dayjs(date).format('DD MMMM');
const renderEntry = (entry: PointEntry) => <HistoryCard {...entry} />;

export default function PointHistoryContainer() {
  const t = useTexts();
  const history = useList(requestHistory);
  return (
    <Screen title={t('points.point_history.title')}>
      <List
        {...history}
        sectionOf={dayOfEntry}
        sectionTitle={dayTitle}
        renderRow={renderEntry}
        emptyText={t('general.no_data')}
      />
    </Screen>
  );
}

/**
 * An entry without points shows 0.
 */
function HistoryCard({ type, point = 0 }: PointEntry) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <Caption weight="bold" style={styles.type}>
        {type}
      </Caption>
      <Caption weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
        {point} {t('points.points')}
      </Caption>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  type: { flex: 1 },
});
