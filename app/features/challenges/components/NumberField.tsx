import type { ComponentProps } from 'react';

import { CustomTextInput } from '@/components/fields/CustomTextInput';

type Input = ComponentProps<typeof CustomTextInput>;

interface Props extends Pick<Input, 'label' | 'aria-label' | 'value' | 'placeholder'> {
  onChange: (figure: string) => void;
  unit: string;
}

/** Removes letters and spaces. Dots and commas stay, and the form rejects them: otherwise "3,5" would become 35. */
export const NumberField = ({ onChange, unit, ...input }: Props) => (
  <CustomTextInput
    {...input}
    onChangeText={(text) => onChange(text.replace(/[^\d.,]/g, ''))}
    rightText={unit}
    maxLength={12}
    keyboardType="number-pad"
  />
);
