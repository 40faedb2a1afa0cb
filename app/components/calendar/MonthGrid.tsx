import type { Dayjs } from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTime } from '@/core/use-time';
import { Colors, Metrics } from '@/core/theme';

import { pressedState } from '../buttons/chosen';
import { Pressable } from '../buttons/Pressable';
import { inRows } from '../layout/in-rows';
import { SwipeAside } from '../motion/SwipeAside';
import { Caption, Text } from '../text/Typography';
import { ISO, isOutside } from './date-limits';

/** The mark of a single day. Of the marked days, only picked ones can be pressed. */
export interface DayMark {
  look: keyof typeof marked;
  /** Read aloud after the day, since colour never speaks alone. */
  label: string;
}

interface Props {
  month: Dayjs;
  /** All days are "YYYY-MM-DD". */
  chosen?: string;
  /** The first and the last day that can be chosen. */
  first?: string;
  last?: string;
  marks?: { [day: string]: DayMark | undefined };
  /** Must be the same function at each render, otherwise all days are redrawn. */
  onPick: (day: string) => void;
  /** A swipe to the next month (1) or the one before (-1). */
  onTurn: (months: number) => void;
}

const WEEKDAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** The days of one month below the names of the weekdays. */
export function MonthGrid({ month, chosen, first, last, marks, onPick, onTurn }: Props) {
  const today = useTime('day').format(ISO);
  const name = month.format('MMMM YYYY');
  const prefix = month.format('YYYY-MM-');
  // Weeks begin on Monday.
  const blanks = (month.date(1).day() + 6) % 7;
  const weeks = inRows(
    Array.from({ length: blanks + month.daysInMonth() }, (_, at) => at + 1 - blanks),
    7,
  );
  return (
    <SwipeAside onTurn={onTurn} style={styles.grid}>
      <View style={styles.week}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} weight="bold" align="center" style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {weeks.map((week, row) => (
        <View key={row} style={styles.week}>
          {WEEKDAYS.map((weekday, at) => {
            const number = week[at] ?? 0;
            if (number < 1) return <View key={weekday} style={styles.blank} />;
            const day = prefix + String(number).padStart(2, '0');
            const mark = marks?.[day];
            return (
              <Day
                key={weekday}
                day={day}
                label={`${number} ${name}${mark ? `, ${mark.label}` : ''}`}
                look={mark?.look}
                isChosen={day === chosen || mark?.look === 'picked'}
                isClosed={isOutside(day, { first, last }) || (!!mark && mark.look !== 'picked')}
                isToday={day === today}
                isWeekend={at > 4}
                onPick={onPick}
              />
            );
          })}
        </View>
      ))}
    </SwipeAside>
  );
}

interface DayProps {
  day: string;
  label: string;
  look?: keyof typeof marked;
  isChosen: boolean;
  isClosed: boolean;
  isToday: boolean;
  isWeekend: boolean;
  onPick: (day: string) => void;
}

const Day = memo(function Day({ day, label, look, isChosen, isClosed, ...props }: DayProps) {
  const own =
    (look && marked[look]) ||
    (isChosen && styles.chosen) ||
    (isClosed && styles.closed) ||
    (props.isToday && styles.today) ||
    (props.isWeekend && styles.weekend);
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressedState(isChosen)}
      disabled={isClosed}
      onPress={() => props.onPick(day)}
      style={styles.cell}
    >
      <Caption weight="bold" align="center" style={[styles.day, own]}>
        {Number(day.slice(-2))}
      </Caption>
    </Pressable>
  );
});

const filled = (edge: string, ground: string) => ({
  borderColor: edge,
  backgroundColor: ground,
  color: Colors.TEXT_WHITE_COLOR,
});

const marked = StyleSheet.create({
  picked: { borderColor: Colors.PRIMARY_COLOR, color: Colors.PRIMARY_COLOR },
  settled: filled(Colors.KIVO_GREEN_COLOR, Colors.ICON_GREEN_COLOR),
  waiting: filled(Colors.KIVO_ORANGE_COLOR, Colors.TEXT_AMBER_COLOR),
  /** Drafts have not been sent yet. */
  settledDraft: { borderColor: Colors.KIVO_GREEN_COLOR },
  waitingDraft: { borderColor: Colors.KIVO_ORANGE_COLOR },
  full: { color: Colors.TEXT_DISABLED_COLOR },
});

const ROW = 44;

const styles = StyleSheet.create({
  grid: {
    // Six weeks high, so that nothing jumps from one month to the next.
    minHeight: 7 * ROW,
    // In a card on a small phone, days would be narrower than a finger.
    marginHorizontal: Metrics.screenWidth < 380 ? -10 : 0,
  },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, lineHeight: ROW, color: Colors.BLACK_COLOR },
  blank: { flex: 1 },
  cell: {
    flex: 1,
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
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
  chosen: filled(Colors.KIVO_GREEN_COLOR, Colors.ICON_GREEN_COLOR),
});
