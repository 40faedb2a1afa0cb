import { useCallback, useContext, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';
import { Reveal } from '../fields/Field';
import { InlineCalendar } from './InlineCalendar';

interface Props extends ComponentProps<typeof InlineCalendar> {
  onClose: () => void;
}

/** Opens below a date field, and is scrolled into view at once. */
export function CalendarPanel({ onClose, ...calendar }: Props) {
  const t = useTexts();
  const reveal = useContext(Reveal);
  const show = useCallback((panel: View | null) => void (panel && reveal(panel)), [reveal]);
  return (
    <View
      ref={show}
      // A tap between the days must not count as a tap outside of the calendar.
      onStartShouldSetResponder={(touch) => {
        touch.stopPropagation();
        return false;
      }}
      style={styles.panel}
    >
      <Button plain style={styles.close} onPress={onClose}>
        {t('general.close')}
      </Button>
      <InlineCalendar {...calendar} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: 8,
    paddingBottom: 8,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  close: { alignSelf: 'flex-end' },
});
