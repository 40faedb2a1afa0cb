/*
 * Lets the user choose a day in a sheet that switches between a grid of days, a list of months and
 * a list of years. The chosen day and the month on show are separate states: arrows and swipes
 * move only the month, while a pick from the months or years moves both through goTo. Nothing
 * reaches the caller before Apply or Reset, and both close the sheet first.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { useNewDay } from '@/core/loading/use-new-day';
import type { SheetProps } from '@/core/store/feature';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button, ButtonRow } from '../buttons/Button';
import { Divider } from '../layout/Divider';
import { Appearing } from '../motion/Appearing';
import { SheetTitle } from '../overlays/Sheet';
import { ISO, isClosed, isOutside, moveInside, readDay } from './date-limits';
import { MonthGrid } from './MonthGrid';
import { OptionGrid } from './OptionGrid';
import { HeadWord, TurningHead } from './TurningHead';
import { YearGrid } from './YearGrid';

/** Days are "YYYY-MM-DD". Invalid dates are ignored. */
interface Data {
  /** Today when left out. */
  selectedDate?: string;
  /** A day of the month shown first, if that is not the selected day's. */
  initialDate?: string;
  minDate?: string;
  maxDate?: string;
  onApply?: (date: string) => void;
  /**
   * Reset sends no day and clears nothing here, so the caller has to drop its own value.
   */
  onReset?: () => void;
}

declare module '@/core/overlay-actions' {
  interface SheetData {
    DATE_PICKER: Data;
  }
}

type Shown = 'days' | 'months' | 'years';

export default function DatePicker({ data, onClose }: SheetProps<'DATE_PICKER'>) {
  const t = useTexts();
  // The names first and last matter, as the object is spread into MonthGrid's props.
  const limits = { first: readDay(data.minDate), last: readDay(data.maxDate) };
  // Read once on mounting. The day may lie outside the limits, in which case Apply stays disabled
  // until another is chosen.
  const [chosen, setChosen] = useState(() => readDay(data.selectedDate) ?? now().format(ISO));
  // Kept on the first of the month, so that adding months never meets a day that the new month
  // lacks.
  const [month, setMonth] = useState(() => dayjs(readDay(data.initialDate) ?? chosen).date(1));
  // False until the first switch, so the view that opens with the sheet has no Appearing around
  // it.
  const [{ shown, fades }, setView] = useState({ shown: 'days' as Shown, fades: false });
  // Stays the same function across renders, as MonthGrid's callbacks should. The chosen day is
  // left alone and may end up out of sight, yet Apply still sends it.
  const turn = useCallback((count: number) => setMonth((old) => old.add(count, 'month')), []);
  // Left open overnight, it would still offer yesterday.
  useNewDay(() => limits.first && onClose());

  const show = (next: Shown) => setView({ shown: next, fades: true });
  // The answer runs after onClose, so whatever the caller opens in it comes after the closing.
  const close = (answer?: () => void) => {
    onClose();
    answer?.();
  };
  /** The chosen day keeps its number where the new month has it. */
  const goTo = (next: Dayjs) => {
    // With the 31st chosen, picking February 2023 gives the 28th, as that is the smaller of 31 and
    // 28. Going on to March then keeps 28, since the chosen day itself has changed.
    const day = next.date(Math.min(dayjs(chosen).date(), next.daysInMonth()));
    const allowed = moveInside(day.format(ISO), limits);
    setChosen(allowed);
    // Taken from the allowed day and not from the tapped month, so that the grid shows the day
    // that is now chosen even if the limits moved it.
    setMonth(dayjs(allowed).date(1));
    show('days');
  };

  const titles = { days: t('general.select_date'), months: 'Select Month', years: 'Select Year' };
  const Frame = fades ? Appearing : View;
  return (
    <>
      <SheetTitle>{titles[shown]}</SheetTitle>
      <Frame key={shown} style={styles.view}>
        {shown === 'months' && (
          <OptionGrid
            columns={3}
            options={Array.from({ length: 12 }, (_, at) => month.month(at))}
            labelOf={(each) => each.format('MMM')}
            isChosen={(each) => each.isSame(month, 'month')}
            isClosed={(each) => isClosed(each, 'month', limits)}
            onPick={goTo}
          />
        )}
        {shown === 'years' && <YearGrid shown={month} limits={limits} onPick={goTo} />}
        {shown === 'days' && (
          <>
            <TurningHead onTurn={turn}>
              <HeadWord onPress={() => show('months')}>{month.format('MMMM')}</HeadWord>
              <HeadWord onPress={() => show('years')}>{month.format('YYYY')}</HeadWord>
            </TurningHead>
            <MonthGrid {...limits} month={month} chosen={chosen} onPick={setChosen} onTurn={turn} />
            <Divider color={Colors.CARD_BORDER_COLOR} />
            <ButtonRow style={styles.buttons}>
              <Button testID="BOTTOMSHEET.DATE_PICKER.RESET" onPress={() => close(data.onReset)}>
                {t('general.reset')}
              </Button>
              <Button
                filled
                testID="BOTTOMSHEET.DATE_PICKER.APPLY"
                disabled={isOutside(chosen, limits)}
                onPress={() => close(() => data.onApply?.(chosen))}
              >
                {t('general.apply')}
              </Button>
            </ButtonRow>
          </>
        )}
      </Frame>
    </>
  );
}

const styles = StyleSheet.create({
  // Years are as high as the days with their buttons, so that the sheet keeps its size.
  view: { minHeight: 450, paddingTop: 12 },
  buttons: { paddingTop: 16 },
});
