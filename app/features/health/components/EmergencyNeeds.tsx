/*
 * Lets the user tick what is needed in an emergency and hands the ticked codes, with any free
 * text, to the caller. The options come from a loaded list, whose render function draws the form
 * with them. The option with the code OTHER_NEED is taken out of the rows and offered through the
 * checkbox list's own field for another answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CheckboxList } from '@/components/fields/CheckboxList';
import { OTHER } from '@/components/fields/Choices';
import { useServerText, useTexts } from '@/i18n';
import type { AppValue } from '@/today/types';

import { areNeedsTold, OTHER_NEED, type EmergencyAnswers } from '../emergency-report';
import { EmergencyOptions } from './EmergencyOptions';

interface Props {
  onSubmit: (answer: Pick<EmergencyAnswers, 'needs' | 'others'>) => void;
}

export const EmergencyNeeds = ({ onSubmit }: Props) => (
  <EmergencyOptions code="ERT_NEED">
    {(options) => <NeedsForm options={options} onSubmit={onSubmit} />}
  </EmergencyOptions>
);

function NeedsForm({ options, onSubmit }: Props & { options: AppValue[] }) {
  const t = useTexts();
  const serverText = useServerText();
  // Codes in the order of ticking, without duplicates, because toggle adds a code only when it is
  // absent.
  const [needs, setNeeds] = useState<string[]>([]);
  const [others, setOthers] = useState('');
  const listed = options.filter(({ code }) => code !== OTHER_NEED);
  // The index counts the rows of `listed`, not of `options`, and OTHER has to be tested first
  // because it stands for the extra answer. With ['A'] ticked, pressing A gives [] and pressing B
  // gives ['A', 'B'].
  const toggle = (index: number) => {
    const code = index === OTHER ? OTHER_NEED : listed[index].code;
    setNeeds(needs.includes(code) ? needs.filter((each) => each !== code) : [...needs, code]);
  };
  return (
    <View style={styles.form}>
      <CheckboxList
        data={listed.map((need) => ({
          id: need.code,
          name: serverText(need, 'description'),
          isSelected: needs.includes(need.code),
        }))}
        hasOther={listed.length < options.length}
        isOtherSelected={needs.includes(OTHER_NEED)}
        otherAnswer={others}
        onPressOtherSubmit={setOthers}
        onChangeSelection={toggle}
      />
      <Button
        filled
        disabled={!areNeedsTold({ needs, others })}
        testID="EMERGENCY_SITUATIONS_SAVE"
        onPress={() => onSubmit({ needs, others })}
      >
        {t('general.submit')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
});
