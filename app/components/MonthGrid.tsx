/*
 * Draws a month as wrapping cells, each a seventh of the width, and reports taps and sideways
 * swipes to its parent. It holds no state: a pick or a turn shows only once the parent passes a
 * new chosen day or month. Days are "YYYY-MM-DD" strings throughout, whose alphabetical order is
 * also their order in time, so the limits are checked by plain comparison.
 */
import type { Dayjs } from 'dayjs';
import { memo, useMemo } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { Colors } from '@/core/theme';

import { ISO } from './date-limits';
import { Caption, Text } from './Typography';

interface Props {
  month: Dayjs;
  /** All days are "YYYY-MM-DD". */
  chosen?: string;
  /** The first and the last day that can be chosen. */
  first?: string;
  last?: string;
  /** The same function at every drawing, else all days are drawn anew. */
  onPick: (day: string) => void;
  /** A swipe to the next month (1) or the one before (-1). */
  onTurn: (months: number) => void;
}

/** The days of one month below the names of the weekdays. */
export function MonthGrid({ month, chosen, first, last, onPick, onTurn }: Props) {
  const swipe = useMemo(
    () =>
      PanResponder.create({
        // Claims a move only once it is clearly sideways, so that taps still reach the days: 30
        // aside and 10 down is claimed, 30 aside and 15 down is not, as 30 is not more than twice
        // 15.
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_, { dx }) => {
          // A finger moving left gives a negative dx and so the next month. A swipe let go within
          // 40 turns nothing.
          if (Math.abs(dx) > 40) onTurn(dx < 0 ? 1 : -1);
        },
      }),
    [onTurn],
  );
  const today = now().format(ISO);
  const name = month.format('MMMM YYYY');
  const prefix = month.format('YYYY-MM-');
  // Weeks begin on Monday.
  const blanks = (month.date(1).day() + 6) % 7;
  // A month that begins on a Thursday has day() 4 and so 3 blanks, and the empty view fills three
  // sevenths of the first row. Its 3rd is a weekend day, as (3 + 2) % 7 is 5. A Sunday, day() 0,
  // gives 6 blanks.
  return (
    <View {...swipe.panHandlers} style={styles.grid}>
      {['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((weekday) => (
        <Text key={weekday} weight="bold" align="center" style={styles.weekday}>
          {weekday}
        </Text>
      ))}
      <View style={{ width: `${(100 * blanks) / 7}%` }} />
      {Array.from({ length: month.daysInMonth() }, (_, at) => {
        // Without the zero, "2024-03-5" would sort after "2024-03-12" and never equal the chosen
        // day.
        const day = prefix + String(at + 1).padStart(2, '0');
        return (
          <Day
            key={at}
            day={day}
            label={`${at + 1} ${name}`}
            isChosen={day === chosen}
            isClosed={(!!first && day < first) || (!!last && day > last)}
            isToday={day === today}
            isWeekend={(blanks + at) % 7 > 4}
            onPick={onPick}
          />
        );
      })}
    </View>
  );
}

interface DayProps {
  day: string;
  label: string;
  isChosen: boolean;
  isClosed: boolean;
  isToday: boolean;
  isWeekend: boolean;
  onPick: (day: string) => void;
}

/**
 * Apart from onPick, the props are plain values, so picking another day in the same month redraws
 * just the day that was chosen and the one that is now.
 */
const Day = memo(function Day({ day, label, isChosen, isClosed, onPick, ...props }: DayProps) {
  // The first match wins: a chosen day outside the limits still looks chosen, though it is
  // disabled, and today keeps its own colour on a Sunday.
  const look =
    (isChosen && styles.chosen) ||
    (isClosed && styles.closed) ||
    (props.isToday && styles.today) ||
    (props.isWeekend && styles.weekend);
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-selected={isChosen}
      aria-pressed={isChosen}
      disabled={isClosed}
      onPress={() => onPick(day)}
      style={styles.cell}
    >
      <Caption weight="bold" align="center" style={[styles.day, look]}>
        {Number(day.slice(-2))}
      </Caption>
    </Pressable>
  );
});

/**
 * Shared by the weekday line and the cells. At most 6 blanks and 31 days make 37 cells, which fit
 * into six rows.
 */
const ROW = 40;

const styles = StyleSheet.create({
  // Six weeks high, so that nothing jumps from one month to the next.
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', minHeight: 7 * ROW },
  weekday: { width: `${100 / 7}%`, lineHeight: ROW, color: Colors.BLACK_COLOR },
  cell: { width: `${100 / 7}%`, height: ROW, alignItems: 'center', justifyContent: 'center' },
  day: {
    overflow: 'hidden',
    width: 36,
    lineHeight: 32,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: 'transparent',
    color: Colors.BLACK_COLOR,
  },
  weekend: { color: Colors.TEXT_RED_COLOR },
  today: { color: Colors.PRIMARY_COLOR },
  closed: { color: Colors.TEXT_DISABLED_COLOR },
  chosen: {
    borderColor: Colors.KIVO_GREEN_COLOR,
    backgroundColor: Colors.ICON_GREEN_COLOR,
    color: Colors.TEXT_WHITE_COLOR,
  },
});
