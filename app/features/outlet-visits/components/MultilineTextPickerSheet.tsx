/*
 * Offers a text area for a short report and hands the text to whoever opened the sheet. The typed
 * text is held in local state and also passed out on each change, so the opener can give it back
 * as `data.text` next time. Sending closes the sheet and then calls `data.callback`; the request
 * itself is not made here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { FieldLabel } from '@/components/fields/Field';
import { SheetTitle } from '@/components/overlays/Sheet';
import type { SheetProps } from '@/core/store/feature';
import { useTexts } from '@/i18n';

/**
 * Adds this sheet's data to the shared `SheetData` interface by declaration merging. `SheetProps`
 * below is looked up by the same key, so the two names must match.
 */
declare module '@/core/overlay-actions' {
  interface SheetData {
    MULTILINE_TEXT_PICKER: {
      /** Text that was typed earlier but not sent. */
      text?: string;
      /** Called on every key, so that the text is kept when the sheet closes. */
      onChangeText?: (text: string) => void;
      callback: (text: string) => void;
    };
  }
}

/** Asks for a report in the user's own words. */
export default function MultilineTextPickerSheet({
  data,
  onClose,
}: SheetProps<'MULTILINE_TEXT_PICKER'>) {
  const t = useTexts();
  // The earlier text is read on the first render only; later changes of `data.text` don't replace
  // what is being typed.
  const [text, setText] = useState(data.text ?? '');
  const change = (typed: string) => {
    setText(typed);
    data.onChangeText?.(typed);
  };
  const title = t('rovia.detail_schedule.report_retail_title');
  return (
    <View style={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <FieldLabel value={title}>
        <CustomTextArea
          value={text}
          onChangeText={change}
          maxLength={100}
          placeholder={t('rovia.detail_schedule.enter_your_feedback_here')}
          hint={t('rovia.detail_schedule.report_retail_subtitle')}
        />
      </FieldLabel>
      <Button
        filled
        disabled={!text.trim()}
        onPress={() => {
          onClose();
          // The text goes out as typed. Trimming merely decides whether the button is enabled, so
          // a report of three spaces can't be sent, but spaces around words are kept.
          data.callback(text);
        }}
      >
        {t('general.send_report')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
