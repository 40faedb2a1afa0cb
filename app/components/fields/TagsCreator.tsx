import { useContext, useState } from 'react';
import { Image, StyleSheet, TextInput, View } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Text } from '../text/Typography';
import { useFieldFacts } from './field-facts';
import { FieldLabel } from './Field';
import { fieldFrame, fieldText } from './field-frame';

interface Props {
  /** Receives a new tag without blanks around it. Repeats are the owner's to refuse. */
  onTagCreate: (tag: string) => void;
  maxLength?: number;
  /** True while the list is full: what is typed stays in the field. */
  isAddButtonDisabled?: boolean;
  disabled?: boolean;
  placeholder?: string;
  hint?: string;
  testID?: string;
}

/** Adds to a list of tags, which `TagsView` shows. */
export function TagsCreator({ onTagCreate, maxLength = 20, hint, ...props }: Props) {
  const { isAddButtonDisabled, disabled, placeholder, testID } = props;
  const t = useTexts();
  const label = useContext(FieldLabel);
  const { noteId, facts } = useFieldFacts({ hasNote: !!hint });
  const [text, setText] = useState('');
  const [hasFocus, setHasFocus] = useState(false);
  const tag = text.trim();
  const isBlocked = !tag || isAddButtonDisabled || disabled;

  const add = () => {
    if (isBlocked) return;
    setText('');
    onTagCreate(tag);
  };

  return (
    <View style={styles.field}>
      <View style={[fieldFrame({ hasFocus, disabled }), styles.frame]}>
        <TextInput
          aria-label={label}
          {...facts}
          testID={testID}
          value={text}
          onChangeText={setText}
          maxLength={maxLength}
          editable={!disabled}
          placeholder={placeholder}
          placeholderTextColor={Colors.TEXT_PLACEHOLDER}
          returnKeyType="done"
          blurOnSubmit={false}
          onSubmitEditing={add}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={fieldText}
        />
        <Tappable
          aria-label={t('general.add')}
          disabled={isBlocked}
          onPress={add}
          style={styles.add}
        >
          <Image
            source={Images.icons.general.ic_plus_circle}
            style={[styles.plus, isBlocked && styles.blocked]}
          />
        </Tappable>
      </View>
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
  frame: { paddingRight: 4 },
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  plus: { width: 24, height: 24, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  blocked: { tintColor: Colors.KIVO_DISABLE_COLOR },
});
