import { useCallback, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InlineCalendar } from '@/components/calendar/InlineCalendar';
import { ClickableInputField } from '@/components/fields/ClickableInputField';
import { Field, Reveal } from '@/components/fields/Field';
import { shownDay } from '@/components/text/dates';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Both days are "YYYY-MM-DD". */
export interface Period {
  from?: string;
  to?: string;
}

interface Props {
  period: Period;
  onChange: (period: Period) => void;
}

/** Two days, and the calendar of the one that is being chosen. Neither can pass the other. */
export function TravelPeriod({ period, onChange }: Props) {
  const t = useTexts();
  const reveal = useContext(Reveal);
  const [chosen, setChosen] = useState<keyof Period>();
  const showPanel = useCallback((panel: View | null) => void (panel && reveal(panel)), [reveal]);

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
  return (
    <View style={styles.period}>
      <Field label={t('document_request.travel_period')} required>
        {day('from')}
        {day('to')}
      </Field>
      {chosen && (
        <View key={chosen} ref={showPanel} style={styles.calendar}>
          <Button plain style={styles.close} onPress={() => setChosen(undefined)}>
            {t('general.close')}
          </Button>
          <InlineCalendar
            selected={period[chosen]}
            current={from ?? to}
            minimumDate={chosen === 'to' ? from : undefined}
            maximumDate={chosen === 'from' ? to : undefined}
            onDateChange={(date) => {
              onChange({ ...period, [chosen]: date.replaceAll('/', '-') });
              setChosen(undefined);
            }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  period: { gap: 12 },
  calendar: {
    paddingHorizontal: 8,
    paddingBottom: 8,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  close: { alignSelf: 'flex-end' },
});
