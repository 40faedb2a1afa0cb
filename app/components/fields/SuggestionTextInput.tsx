import { useContext, useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { validateText } from '@/core/validations';
import { useTexts } from '@/i18n';

import { Caption, Text } from '../text/Typography';
import { CustomTextInput, type Checked } from './CustomTextInput';
import { FieldError, FieldLabel } from './Field';

interface Props {
  ref?: Ref<Checked>;
  value?: string;
  onChangeText?: (text: string) => void;
  /** What can be suggested. */
  fullList?: string[];
  suggestionLimit?: number;
  /** Offers the whole list as long as the field is empty. */
  showAllOnEmpty?: boolean;
  hint?: string;
  editable?: boolean;
  placeholder?: string;
  testID?: string;
}

/** Offers the entries that hold what has been typed so far. */
export function SuggestionTextInput({ ref, value, onChangeText, fullList = [], ...props }: Props) {
  const { suggestionLimit = 3, showAllOnEmpty, hint, editable = true, placeholder } = props;
  const t = useTexts();
  const label = useContext(FieldLabel);
  const [owner, setOwner] = useState({ value, editable });
  const [text, setText] = useState(value);
  const [isOpen, setIsOpen] = useState(false);
  const [isWrong, setIsWrong] = useState(false);

  if (owner.value !== value || owner.editable !== editable) {
    setOwner({ value, editable });
    setText(value);
    if (value !== text) setIsOpen(false);
  }
  const checkValidation = () => setIsWrong(!validateText(text?.trim() ?? ''));
  useImperativeHandle(ref, () => ({ checkValidation }));

  const change = (next: string, goesOn: boolean) => {
    setText(next);
    setIsOpen(goesOn);
    setIsWrong(false);
    onChangeText?.(next);
  };
  const findMatches = () => {
    if (!text) return showAllOnEmpty ? fullList : [];
    const isMatch = (entry: string) => entry.toLowerCase().includes(text.toLowerCase());
    return fullList.filter(isMatch).slice(0, suggestionLimit);
  };
  const suggestions = editable && isOpen ? findMatches() : [];

  return (
    <View style={styles.field}>
      <CustomTextInput
        value={text}
        onChangeText={(next) => change(next, true)}
        onFocus={() => setIsOpen(true)}
        disabled={!editable}
        hasError={isWrong}
        placeholder={placeholder}
        testID={props.testID}
      />
      {suggestions.length > 0 && (
        <View {...listbox} aria-label={label ?? placeholder} style={styles.list}>
          {suggestions.map((entry, at) => (
            <Pressable
              key={at}
              role="option"
              onPress={() => change(entry, false)}
              style={styles.entry}
            >
              <Caption style={styles.words}>{entry}</Caption>
            </Pressable>
          ))}
        </View>
      )}
      {isWrong && <FieldError text={t('components.empty_field_error')} />}
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
}

/** React Native's types know the options, but not what they stand in. */
const listbox: object = { role: 'listbox' };

const styles = StyleSheet.create({
  field: { gap: 6 },
  list: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  words: { color: Colors.PRIMARY_BLUE_COLOR },
  hint: { color: Colors.TEXT_ASH },
});
