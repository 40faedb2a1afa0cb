/*
 * Shows one month of days under a head that turns the months. Head and grid share one turning
 * function, so the same limit holds for both. The days to pick run from today, renewed by the
 * clock hook, to the last day that can be reserved.
 */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import { MonthGrid, type DayMark } from '@/components/calendar/MonthGrid';
import { HeadWord, TurningHead } from '@/components/calendar/TurningHead';
import { Card } from '@/components/layout/Card';
import { useTime } from '@/core/use-time';

import { lastDayToReserve } from '../office-calendar';

interface Props {
  /** The first day of the month. */
  month: string;
  /** The reserved days have not loaded yet, so no day can be chosen. */
  isKnown: boolean;
  marks: { [day: string]: DayMark };
  onPick: (day: string) => void;
  /** Only called for months that can be shown. */
  onTurn: (months: number) => void;
}

export function ReservationMonthCalendar({ month, isKnown, marks, onPick, onTurn }: Props) {
  const last = lastDayToReserve();
  // Compares year and month as text, such as "2026-03" with "2026-02". Zero padding makes text
  // order equal to time order.
  const isLast = month.slice(0, 7) >= last.slice(0, 7);
  // Turning back is passed on from each month, turning forward only before the last one.
  const turn = (months: number) => {
    if (months < 0 || !isLast) onTurn(months);
  };
  return (
    <Card style={styles.card}>
      <TurningHead onTurn={turn} isLast={isLast}>
        {['MMMM', 'YYYY'].map((part) => (
          <HeadWord key={part}>{dayjs(month).format(part)}</HeadWord>
        ))}
      </TurningHead>
      <MonthGrid
        month={dayjs(month)}
        first={useTime('day').format('YYYY-MM-DD')}
        last={isKnown ? last : ''}
        marks={marks}
        onPick={onPick}
        onTurn={turn}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 8, paddingVertical: 12 },
});
