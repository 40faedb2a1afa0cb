import {
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from 'react';
import {
  Image,
  StyleSheet,
  TextInput,
  View,
  type ImageSourcePropType,
  type TextInputProps,
} from 'react-native';

import { Colors, FontSize } from '@/core/theme';
import { validateEmail, validateTelephone } from '@/core/validations';
import { useTexts, type Translate } from '@/i18n';

import { Text } from '../text/Typography';
import { afterPress } from './after-press';
import { useFieldFacts } from './field-facts';
import { FieldError, FieldLabel } from './Field';
import { fieldColor, fieldFrame, fieldText, typing } from './field-frame';
import { useCaretAtEnd } from './use-caret-at-end';

/** Blanks, hyphens, and the invisible marks around a number that was copied. */
const PHONE_SIGNS = /[\s\p{Pd}\p{Cf}]/gu;

export interface Checked {
  /** Shows what is wrong with the value; with `force` also that it is missing. */
  checkValidation: (force?: boolean) => void;
}

interface Rules {
  /** What the text must match. Goes before the check that comes with `textContentType`. */
  regexExpression?: RegExp;
  /** Shown for a text that does not match. */
  errorMessage?: string;
  textContentType?: TextInputProps['textContentType'];
}

interface Props extends Rules, Omit<TextInputProps, 'style' | 'textContentType'> {
  ref?: Ref<Checked>;
  label?: string;
  /** Draws the border of an error whose message shows elsewhere. */
  hasError?: boolean;
  disabled?: boolean;
  icon?: ImageSourcePropType;
  isRightIcon?: boolean;
  /** A unit or the domain of an address, after the text. */
  rightText?: string;
  /** Writes large and in the middle, for a single figure between its buttons. */
  isFigure?: boolean;
  /** The text can be changed at its end only. */
  disableMidEdit?: boolean;
}

export function CustomTextInput({
  ref,
  value = '',
  label,
  regexExpression,
  errorMessage,
  hasError,
  disabled,
  icon,
  isRightIcon,
  rightText,
  isFigure,
  disableMidEdit,
  ...input
}: Props) {
  const t = useTexts();
  const fieldLabel = useContext(FieldLabel);
  const [error, setError] = useState<string>();
  const [hasFocus, setHasFocus] = useState(false);
  const { noteId, facts } = useFieldFacts({ hasError: hasError || !!error, hasNote: !!error });
  const caretAtEnd = useCaretAtEnd(value.length);

  const plain = (text: string) => {
    // Phones add a blank to the address that they suggest. Browsers leave it out by themselves.
    if (input.keyboardType === 'email-address') return text.trim();
    // Phones suggest "+62 812-3456-7890", which people also paste. The backend takes no such signs.
    return input.keyboardType === 'phone-pad' ? text.replace(PHONE_SIGNS, '') : text;
  };

  const check = (force = false) => {
    const rules = { regexExpression, errorMessage, textContentType: input.textContentType };
    setError(force || value ? findError(value, rules, t) : undefined);
  };
  useImperativeHandle(ref, () => ({
    checkValidation: (force) => {
      setHasFocus(false);
      check(force);
    },
  }));
  const latestCheck = useRef(check);
  useLayoutEffect(() => {
    latestCheck.current = check;
  });

  return (
    <View style={styles.field}>
      {!!label && <Text color={Colors.PRIMARY_COLOR}>{label}</Text>}
      <View style={fieldFrame({ hasFocus, hasError: hasError || !!error, disabled })}>
        {icon && !isRightIcon && <Image source={icon} style={styles.icon} />}
        <TextInput
          aria-label={label ?? fieldLabel}
          {...typing}
          editable={!disabled}
          {...facts}
          {...input}
          value={value}
          {...(disableMidEdit && caretAtEnd)}
          onChangeText={(text) => input.onChangeText?.(plain(text))}
          style={[fieldText, isFigure && styles.figure, { color: fieldColor(disabled) }]}
          onFocus={(event) => {
            setHasFocus(true);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            afterPress(() => latestCheck.current());
            input.onBlur?.(event);
          }}
        />
        {icon && isRightIcon && <Image source={icon} style={styles.icon} />}
        {rightText && <Text color={Colors.TEXT_ASH}>{rightText}</Text>}
      </View>
      {!!error && <FieldError id={noteId} text={error} />}
    </View>
  );
}

function findError(value: string, rules: Rules, t: Translate) {
  const { regexExpression, errorMessage, textContentType = 'none' } = rules;
  const isChecked =
    regexExpression ||
    ['emailAddress', 'telephoneNumber', 'username', 'password'].includes(textContentType);
  if (!isChecked) return undefined;
  if (!value.trim()) return t('components.empty_field_error');
  if (regexExpression)
    return regexExpression.test(value)
      ? undefined
      : errorMessage || t('auth.text_input_errors.common');
  if (textContentType === 'emailAddress' && !validateEmail(value))
    return t('auth.text_input_errors.email');
  if (textContentType === 'telephoneNumber' && !validateTelephone(value))
    return t('auth.text_input_errors.phone');
  return undefined;
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  figure: { textAlign: 'center', fontFamily: 'BeloraBold', fontSize: FontSize.subtitle },
});
