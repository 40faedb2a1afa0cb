/*
 * Lets the user set a time of day with arrows for hours and minutes. Both units change one shared
 * time by a number of minutes, so minutes carry into the hour. The time stays in the sheet's own
 * state until Apply closes the sheet and hands it over as text.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SheetProps } from '@/core/store/feature';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';
import { Tappable } from '../buttons/Tappable';
import { SheetTitle } from '../overlays/Sheet';
import { Chevron } from '../pictures/Chevron';
import { useAnnouncement } from '../text/use-announcement';
import { SubHeading } from '../text/Typography';

/** Times of day are written "HH:mm". */
interface Data {
  /**
   * Read once, when the sheet is first drawn. Without a readable time the sheet starts at 12:00.
   */
  initialTime?: string;
  /** Minutes between two times that can be chosen. */
  specificDuration?: number;
  /**
   * Gets the hour with two digits, "09:05", although the sheet shows it as 9.
   */
  onApply: (time: string) => void;
}

declare module '@/core/overlay-actions' {
  interface SheetData {
    TIME_PICKER: Data;
  }
}

/**
 * The day is arbitrary, since just the time of day is shown and handed over. A missing time makes
 * the text end in "undefined", which gives an invalid date and not an error.
 */
const read = (time?: string) => dayjs(`2000-01-01T${time}`);

export default function TimePickerSheet({ data, onClose }: SheetProps<'TIME_PICKER'>) {
  const { initialTime, specificDuration = 1, onApply } = data;
  const t = useTexts();
  const [time, setTime] = useState(() => {
    const given = read(initialTime);
    return given.isValid() ? given : read('12:00');
  });
  // Works on the latest state, so that quick taps add up. Steps count from the time shown and are
  // not rounded: 09:10 with a step of 15 leads to 09:25.
  const add = (minutes: number) => setTime((shown) => shown.add(minutes, 'minute'));
  const apply = () => {
    // Comes before `onApply`, which may open another sheet under the same id.
    onClose();
    onApply(time.format('HH:mm'));
  };
  return (
    <View style={styles.picker}>
      <SheetTitle>{t('general.select_time')}</SheetTitle>
      <View style={styles.units}>
        <Unit value={time.format('H')} step={60} onStep={add} />
        <Unit value={time.format('mm')} step={specificDuration} onStep={add} />
      </View>
      <Button filled testID="BOTTOMSHEET.TIME_PICKER.SUBMIT" onPress={apply}>
        {t('general.apply')}
      </Button>
    </View>
  );
}

interface UnitProps {
  value: string;
  /** The minutes that a tap adds or takes away. */
  step: number;
  onStep: (minutes: number) => void;
}

function Unit({ value, step, onStep }: UnitProps) {
  useAnnouncement(value, true);
  // The step as a length of time, counted from midnight: 60 gives "1:00" and 15 gives "0:15". With
  // its sign it becomes the accessible name of an arrow.
  const length = dayjs('2000-01-01').add(step, 'minute').format('H:mm');
  return (
    <View style={styles.unit}>
      <Arrow label={`+${length}`} onPress={() => onStep(step)} isUp />
      <View style={styles.box}>
        <SubHeading weight="medium" aria-live="polite">
          {value}
        </SubHeading>
      </View>
      <Arrow label={`−${length}`} onPress={() => onStep(-step)} />
    </View>
  );
}

interface ArrowProps {
  label: string;
  onPress: () => void;
  isUp?: boolean;
}

const Arrow = ({ label, onPress, isUp }: ArrowProps) => (
  <Tappable aria-label={label} onPress={onPress} style={styles.arrow}>
    <Chevron to={isUp ? 'up' : 'down'} size={24} />
  </Tappable>
);

const styles = StyleSheet.create({
  picker: { gap: 20 },
  units: { flexDirection: 'row', justifyContent: 'center', gap: 28 },
  unit: { alignItems: 'center', gap: 8 },
  arrow: { width: 70, height: 44, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.ACCENT_COLOR,
  },
});
