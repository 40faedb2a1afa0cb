import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { MonthGrid, type DayMark } from '@/components/calendar/MonthGrid';
import { TurningHead } from '@/components/calendar/TurningHead';
import { Card } from '@/components/layout/Card';
import { Subtitle } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';

import { lastDayToReserve } from '../office-calendar';

interface Props {
  /** The first day of the month. */
  month: string;
  /** Until the reserved days are known, any could be one of them: none can be chosen. */
  isKnown: boolean;
  marks: { [day: string]: DayMark };
  onPick: (day: string) => void;
  /** Only called for months that can be shown. */
  onTurn: (months: number) => void;
}

export function ReservationMonthCalendar({ month, isKnown, marks, onPick, onTurn }: Props) {
  const last = lastDayToReserve();
  const isLast = month.slice(0, 7) >= last.slice(0, 7);
  const turn = (months: number) => {
    if (months < 0 || !isLast) onTurn(months);
  };
  return (
    <Card style={styles.card}>
      <TurningHead onTurn={turn} isLast={isLast}>
        {['MMMM', 'YYYY'].map((part) => (
          <View key={part} style={styles.box}>
            <Subtitle weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
              {dayjs(month).format(part)}
            </Subtitle>
          </View>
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
  box: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
  },
});
