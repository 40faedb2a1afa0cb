import { CustomTextInput } from '@/components/fields/CustomTextInput';

interface Props {
  label: string;
  value: string;
  onChange: (digits: string) => void;
  unit: string;
  placeholder: string;
}

/** Drops whatever is no digit. */
export const NumberField = ({ label, value, onChange, unit, placeholder }: Props) => (
  <CustomTextInput
    aria-label={label}
    value={value}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    rightText={unit}
    placeholder={placeholder}
    maxLength={12}
    keyboardType="number-pad"
  />
);
