import type { ComponentProps } from 'react';

import { CustomTextInput } from '@/components/fields/CustomTextInput';

type Input = ComponentProps<typeof CustomTextInput>;

interface Props extends Pick<Input, 'label' | 'aria-label' | 'value' | 'placeholder'> {
  onChange: (figure: string) => void;
  unit: string;
}

/** Drops letters and blanks. Dots and commas stay for the form to refuse: without its comma "3,5" would be 35. */
export const NumberField = ({ onChange, unit, ...input }: Props) => (
  <CustomTextInput
    {...input}
    onChangeText={(text) => onChange(text.replace(/[^\d.,]/g, ''))}
    rightText={unit}
    maxLength={12}
    keyboardType="number-pad"
  />
);
