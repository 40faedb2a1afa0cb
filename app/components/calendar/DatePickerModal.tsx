/*
 * Shows a calendar in a sheet whenever the store's datePicker is visible, and keeps the choice in
 * local state until Continue. Cancelling and continuing both put the closed state into the store;
 * only continuing calls onDateChange. InlineCalendar answers with slashes, which become dashes
 * before the day is kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { setDatePickerVisible } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';
import { Sheet } from '../overlays/Sheet';
import { InlineCalendar } from './InlineCalendar';

/**
 * Spells out the limits and the callback as undefined, so that merging it over the old state drops
 * them too.
 */
const closed = {
  visible: false,
  initialDate: undefined,
  minDate: undefined,
  maxDate: undefined,
  onDateChange: undefined,
};

/** Shows what `setDatePickerVisible` has put into the store. */
export default function DatePickerModal() {
  const t = useTexts();
  const dispatch = useDispatch();
  const datePicker = useSelector((state) => state.appReducer.datePicker);
  const { initialDate, minDate, maxDate, onDateChange } = datePicker;
  const [opened, setOpened] = useState(datePicker);
  const [chosen, setChosen] = useState(initialDate);
  // The component stays mounted while it shows nothing, so its initial state would go stale.
  // Comparing objects during the render resets the choice before anything is painted, and storing
  // the new one ends the repetition.
  if (opened !== datePicker) {
    setOpened(datePicker);
    setChosen(initialDate);
  }
  const close = () => dispatch(setDatePickerVisible(closed));
  // Both chosen and onDateChange were read in this render, so clearing the store first does not
  // lose them.
  const answer = () => {
    close();
    if (chosen) onDateChange?.(chosen);
  };
  // Stands below the hooks, which must run at each render. Closing also unmounts InlineCalendar,
  // so the next opening starts at its own month.
  if (!datePicker.visible) return null;
  return (
    <Sheet
      onClose={close}
      label={t('general.select_date')}
      header={
        <View style={styles.answers}>
          <Button plain testID={datePicker.cancelButtonTestID} onPress={close}>
            {t('general.cancel')}
          </Button>
          <Button
            plain
            testID={datePicker.continueButtonTestID}
            disabled={!chosen}
            onPress={answer}
          >
            {t('general.continue')}
          </Button>
        </View>
      }
    >
      <InlineCalendar
        selected={chosen}
        current={chosen}
        minimumDate={minDate}
        maximumDate={maxDate}
        onDateChange={(date) => setChosen(date.replaceAll('/', '-'))}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: Colors.BACKGROUND_CONCRETE_COLOR,
  },
});
