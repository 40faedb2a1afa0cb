/*
 * Shows one visit of the list as a card with its day, status, outlet and city, and offers the
 * actions that its status allows. A fulfilled visit has a single button, which opens its survey
 * results. Other visits get buttons for detail, change and cancel, disabled as the status demands.
 * Opening the detail goes through the store, changing navigates straight to the form with the
 * visit's id, and cancelling is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { dayOf, longDay } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Subtitle } from '@/components/text/Typography';
import { navigateToRoviaSurvey } from '@/core/navigation/portal-handoff';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { getScheduleRODetail } from '../actions';
import { capitalized } from '../capitalized';
import { navigateToRoviaBookedDetail, navigateToRoviaProgramCreateSchedule } from '../routes';
import type { ListedSchedule } from '../types';

interface Props {
  schedule: ListedSchedule;
  onCancel: (schedule: ListedSchedule) => void;
}

/**
 * Statuses with a wording or colour of their own. The value type includes `undefined` because the
 * key is any string, which makes the compiler insist on a fallback at the lookup.
 */
const statuses: Record<string, { name: string; meaning: 'good' | 'bad' } | undefined> = {
  fulfilled: { name: 'Done', meaning: 'good' },
  overdue: { name: 'Exceeded', meaning: 'bad' },
  canceled: { name: 'Canceled', meaning: 'bad' },
};

export function ScheduleCard({ schedule, onCancel }: Props) {
  const { id, roID, scheduleDate, status = '', roName, roCityName } = schedule;
  const t = useTexts();
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  // A status outside the table is shown under its own name as good: "planned" becomes "Planned". A
  // missing status became an empty string above, so the name is empty and the badge is left out.
  const { name, meaning } = statuses[status] ?? { name: capitalized(status), meaning: 'good' };
  // A canceled visit has its three buttons disabled. An overdue one loses just the detail button
  // and can still be changed or canceled.
  const isCanceled = status === 'canceled';

  // The navigation travels inside the action as its callback instead of being called here, so the
  // card doesn't decide when the screen changes. `roID` asks for the outlet along with the visit.
  const showDetail = () =>
    dispatch(getScheduleRODetail({ id, roID, callback: navigateToRoviaBookedDetail }));
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Subtitle weight="bold" style={styles.day}>
          {scheduleDate ? longDay(dayOf(scheduleDate)) : '-'}
        </Subtitle>
        {!!name && <StatusBadge meaning={meaning}>{name}</StatusBadge>}
      </View>
      <Divider />
      <Facts
        lines={[
          [
            { label: t('rovia.retail_outlet_name'), value: roName },
            { label: t('rovia.city'), value: roCityName },
          ],
        ]}
      />
      {status === 'fulfilled' ? (
        <Button onPress={() => navigateToRoviaSurvey(tokens, `/feedback/detail-survey/${id}`)}>
          {t('rovia.view_results')}
        </Button>
      ) : (
        <View style={styles.line}>
          <Button
            style={[styles.button, styles.first]}
            disabled={isCanceled || status === 'overdue'}
            onPress={showDetail}
          >
            {t('rovia.view_detail')}
          </Button>
          <Button
            style={styles.button}
            disabled={isCanceled}
            onPress={() => navigateToRoviaProgramCreateSchedule({ id })}
          >
            {t('rovia.change')}
          </Button>
          <Button
            plain
            style={styles.button}
            disabled={isCanceled}
            onPress={() => onCancel(schedule)}
          >
            {t('rovia.cancel')}
          </Button>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  day: { flex: 1 },
  // Three of them fit on a narrow phone.
  button: { flexGrow: 1, minHeight: 44, paddingHorizontal: 10 },
  first: { flexGrow: 2 },
});
