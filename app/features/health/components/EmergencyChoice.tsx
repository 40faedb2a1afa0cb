/*
 * Lets the user pick one option from a list of emergency options and go on to the next step.
 * `EmergencyOptions` supplies the options for `code` and this component draws the dropdown for
 * them. The choice itself belongs to the parent: it arrives as `chosen` and changes through
 * `onChoose`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { useServerText, useTexts } from '@/i18n';
import type { AppValue } from '@/today/types';

import { EmergencyOptions } from './EmergencyOptions';

/**
 * The keys also define which codes the component accepts, through `keyof typeof testIDs`. A
 * further list needs its entry here first.
 */
const testIDs = {
  ERT_DISASTER: {
    list: 'EMERGENCY_SITUATIONS_LIST_',
    next: 'EMERGENCY_SITUATIONS_LIST_OPTION_SUBMIT_BUTTON',
  },
  ERT_CONDITION: {
    list: 'EMERGENCY_SITUATIONS_HELP_LIST_',
    next: 'EMERGENCY_SITUATIONS_HELP_LIST_SUBMIT',
  },
};

interface Props {
  code: keyof typeof testIDs;
  /**
   * Undefined until something is chosen, and the button for the next step stays disabled that
   * long. `onNext` can therefore count on a choice.
   */
  chosen?: AppValue;
  onChoose: (option: AppValue) => void;
  onNext: () => void;
}

export function EmergencyChoice({ code, chosen, onChoose, onNext }: Props) {
  const t = useTexts();
  // Picks the text of an option for display. The dropdown's `value` must be made with the same
  // 'description' field as the names in `data`, or the selected text would not match its entry.
  // The option travels along in each entry, so `onChoose` gets the whole object and not only its
  // text.
  const serverText = useServerText();
  const { list, next } = testIDs[code];
  return (
    <EmergencyOptions code={code}>
      {(options) => (
        <View style={styles.form}>
          <CustomDropdown
            data={options.map((option) => ({ option, name: serverText(option, 'description') }))}
            value={serverText(chosen, 'description')}
            placeholderText={t('general.please_select')}
            onValueChange={({ option }) => onChoose(option)}
            testID={`${list}DROPDOWN`}
            cancelButtonTestID={`${list}CANCEL`}
            continueButtonTestID={`${list}CONTINUE`}
          />
          <Button filled disabled={!chosen} testID={next} onPress={onNext}>
            {t('general.next')}
          </Button>
        </View>
      )}
    </EmergencyOptions>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
});
