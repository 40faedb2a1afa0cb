/*
 * Shows the two days of a period as pressable fields and opens a calendar for the one pressed
 * last. The parent owns the period; only the name of the field being chosen is kept here. Picking
 * a day hands a new period to `onChange` and closes the calendar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CalendarPanel } from '@/components/calendar/CalendarPanel';
import { ClickableInputField } from '@/components/fields/ClickableInputField';
import { Field } from '@/components/fields/Field';
import { shownDay } from '@/components/text/dates';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Both days are "YYYY-MM-DD". */
export interface Period {
  /**
   * Either day may be missing, and then it sets no limit on the calendar of the other.
   */
  from?: string;
  to?: string;
}

interface Props {
  period: Period;
  onChange: (period: Period) => void;
}

/** Two dates, with a calendar for the one being chosen. The first cannot be later than the second. */
export function TravelPeriod({ period, onChange }: Props) {
  const t = useTexts();
  const [chosen, setChosen] = useState<keyof Period>();

  const { from, to } = period;
  const day = (name: keyof Period) => (
    <ClickableInputField
      label={t(`general.${name}`)}
      value={period[name] && shownDay(period[name])}
      placeholder="dd/mm/yyyy"
      icon={Images.icons.general.ic_calendar}
      isActive={chosen === name}
      onPress={() => setChosen(name)}
    />
  );
  // The `key` remounts the calendar when the other field is pressed, so no state carries over.
  // With `from` at 2026-03-02 and no `to`, the calendar for `to` gets that day both as its current
  // day and as its minimum.
  return (
    <View style={styles.period}>
      <Field label={t('document_request.travel_period')} required>
        {day('from')}
        {day('to')}
      </Field>
      {chosen && (
        <CalendarPanel
          key={chosen}
          selected={period[chosen]}
          current={period[chosen] ?? from ?? to}
          minimumDate={chosen === 'to' ? from : undefined}
          maximumDate={chosen === 'from' ? to : undefined}
          onDateChange={(date) => {
            // Turns a date like 2026/03/10 into 2026-03-10, the form that `Period` promises, and
            // copies the other day unchanged.
            onChange({ ...period, [chosen]: date.replaceAll('/', '-') });
            setChosen(undefined);
          }}
          onClose={() => setChosen(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  period: { gap: 12 },
});
