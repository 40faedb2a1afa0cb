/*
 * Draws the free-text purpose of a request and marks it as an error once the text is too long. The
 * length rule is exported too, so a form can hold back its submit action by the same limit.
 */
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { useTexts } from '@/i18n';

const LONGEST = 100;
/**
 * Null counts as length 0 and passes; 100 characters still pass, 101 do not.
 */
export const isTooLong = (purpose: string | null) => (purpose?.length ?? 0) > LONGEST;

interface Props {
  label: string;
  placeholder: string;
  value: string | null;
  onChange: (purpose: string) => void;
}

export function PurposeField({ label, placeholder, value, onChange }: Props) {
  const t = useTexts();
  return (
    <Field label={label}>
      <CustomTextArea
        value={value ?? ''}
        onChangeText={onChange}
        placeholder={placeholder}
        hint={t('document_request.visa_application_purpose.hint')}
        isError={isTooLong(value)}
        errorText={t('document_request.visa_application_purpose.error')}
      />
    </Field>
  );
}
