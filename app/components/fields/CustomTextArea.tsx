/*
 * Draws a multiline input in the shared field frame, with either an error or a hint below it. The
 * text belongs to the caller and passes straight through to the input; the only state here is
 * whether the box has the focus, which decides the look of the frame. The name comes from the
 * surrounding `Field` unless the caller passes one.
 */
import { useContext, useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { Colors } from '@/core/theme';

import { Text } from '../text/Typography';
import { useFieldFacts } from './field-facts';
import { FieldError, FieldLabel } from './Field';
import { fieldColor, fieldFrame, fieldText, typing } from './field-frame';

interface Props extends Omit<TextInputProps, 'style'> {
  disabled?: boolean;
  isError?: boolean;
  errorText?: string;
  /** Under the box while there is no error. */
  hint?: string;
  componentHeight?: number;
  /** The return key starts a new line, for texts with paragraphs. Without this it ends the typing. */
  hasParagraphs?: boolean;
}

/** Takes free text of several lines. */
export function CustomTextArea({ disabled, isError, errorText, hint, ...props }: Props) {
  // What remains in `input` is spread after the defaults, so a caller can override the name and
  // the typing settings. `multiline`, `editable`, the style and the focus handlers come after it
  // and cannot be overridden that way.
  const { componentHeight = 100, hasParagraphs, ...input } = props;
  const fieldLabel = useContext(FieldLabel);
  const [hasFocus, setHasFocus] = useState(false);
  // Follows what is drawn below the box: an error without a text still leaves the hint there, so
  // the note exists in that case too.
  const hasNote = !!(isError ? errorText || hint : hint);
  const { noteId, facts } = useFieldFacts({ hasError: isError, hasNote });
  // The error look goes away while the user types and returns on blur if `isError` still holds.
  // The facts for screen readers keep the error throughout.
  const frame = fieldFrame({ hasFocus, hasError: isError && !hasFocus, disabled });
  return (
    <View style={styles.field}>
      <View style={[frame, styles.box, { height: componentHeight }]}>
        <TextInput
          aria-label={fieldLabel}
          {...typing}
          {...(!hasParagraphs && endedByReturn)}
          {...facts}
          {...input}
          multiline
          editable={!disabled}
          style={[fieldText, styles.text, { color: fieldColor(disabled) }]}
          onFocus={(event) => {
            // This handler replaces the caller's own, which therefore has to be called by hand;
            // the same goes for blur.
            setHasFocus(true);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            input.onBlur?.(event);
          }}
        />
      </View>
      {isError && errorText ? (
        <FieldError id={noteId} text={errorText} />
      ) : (
        !!hint && (
          <Text id={noteId} color={Colors.TEXT_BELORA_FLAT}>
            {hint}
          </Text>
        )
      )}
    </View>
  );
}

const endedByReturn = {
  returnKeyType: 'done',
  blurOnSubmit: true,
  // Without a listener, the return key starts a new line in browsers.
  onSubmitEditing: () => undefined,
} as const;

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: { alignItems: 'stretch', borderRadius: 15 },
  text: { textAlignVertical: 'top' },
});
