/*
 * Takes a four-character code through one nearly transparent input that lies over four drawn
 * cells. The owner keeps the value: typed text is cleaned and cut, goes out through `onChange`,
 * and the cells are drawn from what comes back. Focus is the only state kept here, and it decides
 * which cell is marked as the next one. The system caret is hidden, since a drawn one takes its
 * place.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Colors } from '@/core/theme';

import { useAnnouncement } from '../text/use-announcement';
import { Text, Title } from '../text/Typography';
import { useFieldFacts } from './field-facts';
import { typing } from './field-frame';
import { useCaretAtEnd } from './use-caret-at-end';

/**
 * Sets the number of cells as well as the longest text that the input takes and `onChange` passes
 * on.
 */
const LENGTH = 4;

interface Props {
  /** Read aloud by screen readers. */
  label: string;
  value: string;
  onChange: (digits: string) => void;
  /** Called by the Enter key. */
  onSubmit?: () => void;
  error?: string;
  disabled?: boolean;
  autoFocus?: boolean;
  /** Shows the digits in place of dots. */
  isShown?: boolean;
  /** Takes letters too, for a form that says what is wrong with them. */
  takesLetters?: boolean;
}

/** Four cells below one invisible input, so that keyboards, pasting and screen readers work as in any field. */
export function PinField({ label, value, onChange, error, disabled, ...input }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  // The text below the cells is drawn even without an error, so there is always a note to refer
  // to.
  const { noteId, facts } = useFieldFacts({ hasError: !!error, hasNote: true });
  const caretAtEnd = useCaretAtEnd(value.length);
  useAnnouncement(error);
  // Removes the other signs before cutting, so that they take no place from a digit: "1a2b" gives
  // "12", but stays "1a2b" with `takesLetters`. The cut means `onChange` gets four characters at
  // most.
  const type = (text: string) =>
    onChange((input.takesLetters ? text : text.replace(/\D/g, '')).slice(0, LENGTH));
  return (
    <View style={styles.field}>
      <View style={styles.cells}>
        {Array.from({ length: LENGTH }, (_, at) => {
          // With "12" typed, the third cell (index 2) is next. With all four filled, the minimum
          // keeps the mark on the last cell, index 3, in place of a fifth that does not exist;
          // that cell then shows its character and no caret.
          const isNext = hasFocus && at === Math.min(value.length, LENGTH - 1);
          // Later styles win: a next cell with an error keeps its thicker border and its ring, but
          // the border turns red.
          return (
            <View
              key={at}
              style={[
                styles.cell,
                isNext && styles.next,
                !!error && styles.wrong,
                disabled && styles.disabled,
              ]}
            >
              {at < value.length ? (
                input.isShown ? (
                  <Title weight="bold">{value[at]}</Title>
                ) : (
                  <View style={styles.dot} />
                )
              ) : isNext ? (
                <View style={styles.caret} />
              ) : (
                <Title color={Colors.TEXT_ASH}>–</Title>
              )}
            </View>
          );
        })}
        <TextInput
          aria-label={label}
          {...typing}
          {...facts}
          value={value}
          onChangeText={type}
          editable={!disabled}
          autoFocus={input.autoFocus}
          onSubmitEditing={input.onSubmit}
          {...caretAtEnd}
          secureTextEntry={!input.isShown}
          caretHidden
          autoComplete="off"
          inputMode="numeric"
          maxLength={LENGTH}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={styles.input}
        />
      </View>
      <Text role="alert" id={noteId} align="center" color={Colors.TEXT_ERROR_RED_COLOR}>
        {error}
      </Text>
    </View>
  );
}

/**
 * The input fills the row of cells and is drawn after them, so a tap on any cell lands on it and
 * gives it the focus.
 */
const styles = StyleSheet.create({
  field: { gap: 6 },
  cells: { flexDirection: 'row', alignSelf: 'center', gap: 12 },
  cell: {
    width: 62,
    height: 66,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.LINE_DISABLED_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  next: {
    borderWidth: 2,
    borderColor: Colors.PRIMARY_COLOR,
    boxShadow: `0 0 0 3px ${Colors.PRIMARY_COLOR}16`,
  },
  wrong: { borderColor: Colors.TEXT_ERROR_RED_COLOR },
  disabled: { backgroundColor: Colors.BACKGROUND_DISABLED_COLOR },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.TEXT_EBONY_CLAY_COLOR },
  caret: { width: 2, height: 24, backgroundColor: Colors.PRIMARY_COLOR },
  // An iPhone gives no touches to what is paler than 0.01.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
