/*
 * Shows one month in which the user picks office days, chooses an office and floor for them, and
 * confirms or resets the result. The month in local state selects which reservations are loaded;
 * these rows, the local picks, the full days and today's health status are merged into the
 * calendar's marks. Picks live only in this component, while drafts are loaded rows that `isDraft`
 * accepts. Turning the month and leaving the screen both pass through `goOn`, so drafts are not
 * left behind without a question.
 */
import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { Failed } from '@/components/loading/Failed';
import { Subtitle } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loading/loaded';
import { useNewDay } from '@/core/loading/use-new-day';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';
import { dailyHealthSelector } from '@/today/selectors';

import * as actions from '../actions';
import { MonthButtons } from '../components/MonthButtons';
import { MonthSchedule } from '../components/MonthSchedule';
import { OfficeFloorSelection } from '../components/OfficeFloorSelection';
import { ReservationMonthCalendar } from '../components/ReservationMonthCalendar';
import { isDraft, marksOf, monthOf } from '../office-calendar';
import { noPicks, pickDay, withoutPast } from '../picks';
import { cancellingQuestion } from '../reservation-alerts';

export default function WFOReservationCalendarContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { selectedMonthDate } = useSelector((state) => state.wfoReservationReducer);
  // The stored month is read on the first render only. Later changes in the store, such as the one
  // `confirmed` makes, do not move the calendar.
  const [month, setMonth] = useState(() => monthOf(selectedMonthDate));
  const [picks, setPicks] = useState(noPicks);
  useNewDay(() => setPicks((before) => withoutPast(before, today())));
  const health = useSelector(dailyHealthSelector);
  const config = useRecord(actions.requestReservationConfig).value;
  // Stays false until the configuration has arrived, so a day picked before that follows the rule
  // for a single day.
  const isMultiple = config?.buildingTotalCapacity === true;
  const schedule = useList(actions.requestMonthReservations, { month });
  // The query needs a building, so `false` takes its place until an office is picked. The rows may
  // then be undefined, which `fullDays` turns into an empty list.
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
  // An empty list counts as known: the month simply has no reservations. Only undefined rows
  // together with a failure replace the floor selection with a retry.
  const isKnown = reservations !== undefined;
  const pick = useCallback(
    (day: string) => setPicks((before) => pickDay(before, day, isMultiple)),
    [isMultiple],
  );
  // Picks are cleared because the reload brings the confirmed days back as rows. The month is
  // stored so that the next opening starts from it.
  const confirmed = () => {
    setPicks(noPicks);
    schedule.onReload();
    dispatch(actions.setSelectedMonthDate(month));
  };

  const drafts = (reservations ?? []).filter(isDraft).map(({ id }) => id);
  const reset = () => {
    setPicks(noPicks);
    if (drafts.length > 0) dispatch(actions.requestToReset({ ids: drafts, month }));
  };
  /** Continues. If unconfirmed days would be removed, it asks first. */
  const goOn = (title: string, body: string, next: () => void) => {
    // Only drafts lead to a question. Mere picks do not, and `turn` drops them without asking.
    if (drafts.length === 0) return next();
    // `next` follows the dispatch directly and does not wait for the outcome of the removal.
    const takeBack = () => {
      dispatch(actions.requestToReset({ ids: drafts }));
      next();
    };
    dispatch(showCustomAlert(cancellingQuestion(title, body, takeBack)));
  };
  const turn = (months: number) => {
    const direction = t(months < 0 ? 'general.previous' : 'general.next').toLowerCase();
    const values = { navigationDirection: direction };
    goOn(
      t('reservation.calendar.month_nav_popup_title', values),
      t('reservation.calendar.month_nav_popup_subtitle', values),
      () => {
        setPicks(noPicks);
        // dayjs carries over the year: "2021-12-01" plus 1 gives "2022-01-01", and -1 gives
        // "2021-11-01". The new month changes the queries above, which loads its rows.
        setMonth(dayjs(month).add(months, 'month').format('YYYY-MM-DD'));
      },
    );
  };
  const leave = () =>
    goOn(
      t('reservation.calendar.back_popup_title'),
      t('reservation.calendar.back_popup_subtitle'),
      () => {
        dispatch(actions.setSelectedMonthDate());
        close();
      },
    );

  return (
    <Screen title={t('reservation.calendar.title')} onBack={leave}>
      <Form
        footer={
          <MonthButtons
            month={month}
            reservations={reservations}
            isStale={schedule.isStale}
            onReset={reset}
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
        {schedule.isStale && schedule.progress === 'failed' && (
          <Failed small isStale onReload={schedule.onReload} />
        )}
        {!isKnown && schedule.progress === 'failed' ? (
          <Failed small onReload={schedule.onReload} />
        ) : (
          <OfficeFloorSelection
            month={month}
            picks={picks}
            onChange={setPicks}
            isMultiple={isMultiple}
            fullDays={fullDays}
            onAdded={() => setPicks(noPicks)}
          />
        )}
        {!!reservations?.length && (
          <>
            <Subtitle role="heading" weight="bold" style={styles.title}>
              {t('reservation.calendar.your_wfo_schedule')}
            </Subtitle>
            <MonthSchedule month={month} reservations={reservations} />
          </>
        )}
      </Form>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8 },
});
