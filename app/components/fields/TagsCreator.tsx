import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { Image, StyleSheet, TextInput, View } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Text } from '../text/Typography';
import { afterPress } from './after-press';
import { useFieldFacts } from './field-facts';
import { FieldError, FieldLabel } from './Field';
import { fieldFrame, fieldText, typing } from './field-frame';

interface Props {
  /** What is typed. */
  value: string;
  onChangeText: (text: string) => void;
  /** Receives a new tag without blanks around it. Repeats are the owner's to refuse. */
  onTagCreate: (tag: string) => void;
  maxLength?: number;
  /** True while the list has no room for what is typed: that stays in the field, and the hint turns into an error. */
  isAddButtonDisabled?: boolean;
  disabled?: boolean;
  placeholder?: string;
  hint?: string;
  testID?: string;
}

/** Adds to the tags of a form (see `useTags`): by its button, by the return key, or when it is left. */
export function TagsCreator({ value, onChangeText, onTagCreate, hint, ...props }: Props) {
  const { maxLength = 20, isAddButtonDisabled, disabled, placeholder, testID } = props;
  const t = useTexts();
  const label = useContext(FieldLabel);
  const [hasFocus, setHasFocus] = useState(false);
  const field = useRef<TextInput>(null);
  const tag = value.trim();
  const isBlocked = !tag || isAddButtonDisabled || disabled;
  const hasError = !!tag && isAddButtonDisabled;
  const { noteId, facts } = useFieldFacts({ hasError, hasNote: !!hint });

  const add = () => {
    if (isBlocked) return;
    onChangeText('');
    onTagCreate(tag);
  };
  // In browsers, the button has taken the focus from the field.
  const pressAdd = () => {
    add();
    field.current?.focus();
  };
  const latestAdd = useRef(add);
  useLayoutEffect(() => {
    latestAdd.current = add;
  });
  // An iPhone corrects the last word as the field loses the focus, and a busy phone hands over the last letters together
  // with the return key: both are drawn first.
  const addOnceDrawn = () => void setTimeout(() => latestAdd.current());

  return (
    <View style={styles.field}>
      <View style={[fieldFrame({ hasFocus, hasError, disabled }), styles.frame]}>
        <TextInput
          ref={field}
          aria-label={label}
          {...facts}
          testID={testID}
          value={value}
          onChangeText={onChangeText}
          maxLength={maxLength}
          editable={!disabled}
          placeholder={placeholder}
          {...typing}
          returnKeyType="done"
          blurOnSubmit={false}
          onSubmitEditing={addOnceDrawn}
          onFocus={() => setHasFocus(true)}
          onBlur={() => {
            setHasFocus(false);
            afterPress(addOnceDrawn);
          }}
          style={fieldText}
        />
        <Tappable
          aria-label={t('general.add')}
          disabled={isBlocked}
          onPress={pressAdd}
          style={styles.add}
        >
          <Image
            source={Images.icons.general.ic_plus_circle}
            style={[styles.plus, isBlocked && styles.blocked]}
          />
        </Tappable>
      </View>
      {!!hint &&
        (hasError ? (
          <FieldError id={noteId} text={hint} />
        ) : (
          <Text id={noteId} color={Colors.TEXT_ASH}>
            {hint}
          </Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  frame: { paddingRight: 4 },
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  plus: { width: 24, height: 24, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  blocked: { tintColor: Colors.KIVO_DISABLE_COLOR },
});
