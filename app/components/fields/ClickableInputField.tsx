/*
 * Draws a box that looks like a text input but acts as a button: a press only calls `onPress`, and
 * the owner opens the picker. The box keeps no state, so its text and its active, error and
 * disabled looks change only when the owner passes other props. The frame and text colours come
 * from the shared field helpers, and the name and note for screen readers from the field contexts,
 * so it works alone as well as inside a `Field`.
 */
import { useContext, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Caption, Text } from '../text/Typography';
import { useFieldFacts } from './field-facts';
import { FieldLabel } from './Field';
import { fieldColor, fieldFrame } from './field-frame';

interface Props {
  /**
   * Empty text counts as not filled: the placeholder shows, and `drawnValue` is ignored.
   */
  value?: string;
  /** The same text as an element, for example with a part in bold. */
  drawnValue?: ReactNode;
  placeholder?: string;
  onPress?: () => void;
  /** Stands small above the field. */
  label?: string;
  icon?: ImageSourcePropType;
  hint?: string;
  hasError?: boolean;
  /** True while its picker is open in the page itself, not in a sheet. */
  isActive?: boolean;
  disabled?: boolean;
  numberOfLines?: number;
  testID?: string;
}

/** Looks like an input, and opens the picker that fills it. */
export function ClickableInputField(props: Props) {
  const { value, placeholder, onPress, label, icon, hint, hasError, disabled } = props;
  // Used for the spoken name only when no `label` is passed. Missing parts are filtered out before
  // joining: the label "Birthday" with no value and the placeholder "DD/MM/YYYY" reads "Birthday,
  // DD/MM/YYYY", and without a label just "DD/MM/YYYY".
  const fieldLabel = useContext(FieldLabel);
  // Only the hint counts as a note here, because the text of an error is drawn by the owner.
  const { noteId, description } = useFieldFacts({ hasNote: !!hint });
  return (
    <View style={styles.field}>
      {!!label && <Text color={Colors.PRIMARY_COLOR}>{label}</Text>}
      <Pressable
        role="button"
        aria-label={[label ?? fieldLabel, value || placeholder].filter(Boolean).join(', ')}
        {...description}
        testID={props.testID}
        disabled={disabled}
        onPress={() => onPress?.()}
        style={[fieldFrame({ hasFocus: props.isActive, hasError, disabled }), styles.frame]}
      >
        <Caption
          numberOfLines={props.numberOfLines ?? 2}
          color={value || disabled ? fieldColor(disabled) : Colors.TEXT_PLACEHOLDER}
          style={styles.value}
        >
          {(value && props.drawnValue) || value || placeholder}
        </Caption>
        {icon && <Image source={icon} style={[styles.icon, disabled && styles.off]} />}
      </Pressable>
      {!!hint && (
        <Text id={noteId} color={Colors.TEXT_ASH}>
          {hint}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  frame: { gap: 8, paddingVertical: 8, paddingRight: 12 },
  value: { flex: 1 },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  off: { tintColor: Colors.TEXT_ASH },
});
