import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { Failed } from '@/components/loading/Failed';
import { Subtitle } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loaded';
import { goBack, type ScreenProps } from '@/core/navigation';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';
import { dailyHealthSelector } from '@/today/selectors';

import * as actions from '../actions';
import { MonthButtons } from '../components/MonthButtons';
import { MonthSchedule } from '../components/MonthSchedule';
import { OfficeFloorSelection } from '../components/OfficeFloorSelection';
import { ReservationMonthCalendar } from '../components/ReservationMonthCalendar';
import { marksOf, monthOf } from '../office-calendar';
import { noPicks, pickDay } from '../picks';
import { useTakeBack } from '../use-take-back';

export default function WFOReservationCalendarContainer({
  route,
}: ScreenProps<'WFOReservationCalendarContainer'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const [month, setMonth] = useState(() => monthOf(route.params?.month));
  const [picks, setPicks] = useState(noPicks);
  const [added, setAdded] = useState<string[]>([]);
  const health = useSelector(dailyHealthSelector);
  const config = useRecord(actions.requestReservationConfig).value;
  const isMultiple = config?.buildingTotalCapacity === true;
  const schedule = useList(actions.requestMonthReservations, { month });
  const capacities = useList(
    actions.getOfficesCapacities,
    isMultiple && picks.office ? { buildingId: picks.office.id, month } : false,
  ).rows;

  const reservations = schedule.rows;
  const isUnwellToday = !!health && health.healthStatus === 'UNWELL';
  const fullDays = useMemo(
    () => (capacities ?? []).filter(({ overCapacity }) => overCapacity).map(({ date }) => date),
    [capacities],
  );
  const marks = useMemo(
    () => marksOf({ reservations, picked: picks.days, full: fullDays, isUnwellToday }, t),
    [reservations, picks.days, fullDays, isUnwellToday, t],
  );
  const { hasDrafts, askToTakeBack } = useTakeBack(reservations);
  const leaving = useTakeBack(reservations);

  const isKnown = reservations !== undefined;
  const pick = useCallback(
    (day: string) => setPicks((before) => pickDay(before, day, isMultiple)),
    [isMultiple],
  );
  /** Covers the screen until the month shows what has been changed: else it seems that nothing was. */
  const showChange = (newDays: string[] = []) =>
    dispatch(actions.requestMonthReservations({ month, callback: () => setAdded(newDays) }));
  const beginAnew = (newDays?: string[]) => {
    setPicks(noPicks);
    showChange(newDays);
  };
  const confirmed = () => {
    setPicks(noPicks);
    schedule.onReload();
  };

  const turn = (months: number) => {
    const show = () => {
      setPicks(noPicks);
      setMonth(dayjs(month).add(months, 'month').format('YYYY-MM-DD'));
    };
    if (!hasDrafts) return show();
    const direction = t(months < 0 ? 'general.previous' : 'general.next').toLowerCase();
    const values = { navigationDirection: direction };
    askToTakeBack(
      t('reservation.calendar.month_nav_popup_title', values),
      t('reservation.calendar.month_nav_popup_subtitle', values),
      show,
    );
  };
  const leave = () => {
    // Nobody is held back by days that cannot be taken back.
    if (!hasDrafts || leaving.hasFailed) return void goBack();
    leaving.askToTakeBack(
      t('reservation.calendar.back_popup_title'),
      t('reservation.calendar.back_popup_subtitle'),
      goBack,
    );
  };

  return (
    <Screen title={t('reservation.calendar.title')} onBack={leave}>
      <Form
        footer={
          <MonthButtons
            month={month}
            reservations={reservations}
            isOutdated={schedule.isOutdated}
            onReset={() => beginAnew()}
            onConfirmed={confirmed}
          />
        }
      >
        <ReservationMonthCalendar
          month={month}
          isKnown={isKnown}
          marks={marks}
          onPick={pick}
          onTurn={turn}
        />
        {schedule.isOutdated && schedule.progress === 'failed' && (
          <Failed small isOutdated onRetry={schedule.onReload} />
        )}
        {!isKnown && schedule.progress === 'failed' ? (
          <Failed small onRetry={schedule.onReload} />
        ) : (
          <OfficeFloorSelection
            picks={picks}
            onChange={setPicks}
            isMultiple={isMultiple}
            fullDays={fullDays}
            onAdded={() => beginAnew(picks.days)}
          />
        )}
        {!!reservations?.length && (
          <>
            <Subtitle role="heading" weight="bold" style={styles.title}>
              {t('reservation.calendar.your_wfo_schedule')}
            </Subtitle>
            <MonthSchedule
              reservations={reservations}
              added={added}
              onRemoved={() => showChange()}
            />
          </>
        )}
      </Form>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8 },
});
