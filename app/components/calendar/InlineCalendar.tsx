/*
 * Keeps only the month on show and leaves the chosen day to its parent. A tap goes out through
 * onDateChange and returns as selected, while arrows and swipes share turn. MonthGrid works with
 * dashes, so "2024-03-05" is passed on as "2024/03/05".
 */
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { now } from '@/core/clock';
import { Colors } from '@/core/theme';

import { readDay } from './date-limits';
import { MonthGrid } from './MonthGrid';
import { HeadWord, TurningHead } from './TurningHead';

interface Props {
  /** All four dates as "YYYY-MM-DD" or "YYYY/MM/DD". */
  selected?: string;
  /** A day of the month shown first. */
  current?: string;
  minimumDate?: string;
  maximumDate?: string;
  /** Receives "YYYY/MM/DD". */
  onDateChange: (date: string) => void;
}

/** One month, turned by its arrows or a swipe. */
export function InlineCalendar({ selected, current, onDateChange, ...limits }: Props) {
  const chosen = readDay(selected);
  // Falls back from current to the selected day and then to today. It is read on mounting only, so
  // a later change of current does not turn the page.
  const [month, setMonth] = useState(() => dayjs(readDay(current) ?? chosen ?? now()).date(1));
  const turn = useCallback((count: number) => setMonth((shown) => shown.add(count, 'month')), []);
  return (
    <View>
      <TurningHead onTurn={turn}>
        {['MMMM', 'YYYY'].map((part) => (
          <HeadWord key={part} color={Colors.PRIMARY_COLOR}>
            {month.format(part)}
          </HeadWord>
        ))}
      </TurningHead>
      <MonthGrid
        month={month}
        chosen={chosen}
        first={readDay(limits.minimumDate)}
        last={readDay(limits.maximumDate)}
        onPick={(day) => onDateChange(day.replaceAll('-', '/'))}
        onTurn={turn}
      />
    </View>
  );
}
