import {
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
  type Ref,
} from 'react';
import { Platform, StyleSheet, View, type TextInputProps } from 'react-native';

import { Colors } from '@/core/theme';
import { useKeyboard } from '@/core/use-keyboard';
import { validateText } from '@/core/validations';
import { useTexts } from '@/i18n';

import { Pressable } from '../buttons/Pressable';
import { Caption, Text } from '../text/Typography';
import { afterPress } from './after-press';
import { CustomTextInput, type Checked } from './CustomTextInput';
import { FieldFacts, useFieldFacts } from './field-facts';
import { FieldError, FieldLabel, Reveal } from './Field';
import { uncorrected, withPlainQuotes } from './field-frame';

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

/** Until the keyboard has come, and the form has moved the field above it. */
const TIME_TO_RISE = 400;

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
    // The blank after a completed word stays: the next word needs it.
    if (value !== text && value !== text?.trim()) {
      setText(value);
      setIsOpen(false);
    }
  }
  const checkValidation = () => setIsWrong(!validateText(text?.trim() ?? ''));
  useImperativeHandle(ref, () => ({ checkValidation }));

  const change = (next: string, goesOn: boolean) => {
    setText(next);
    setIsOpen(goesOn);
    setMarked(-1);
    setIsWrong(false);
    onChangeText?.(next);
  };
  const findMatches = () => {
    if (!text) return showAllOnEmpty ? fullList : [];
    // Keyboards add a blank to a word that they complete.
    const words = withPlainQuotes(text.trim()).toLowerCase();
    // The backend may have an entry without a name.
    const isMatch = (entry?: string) =>
      !!entry && withPlainQuotes(entry).toLowerCase().includes(words);
    return fullList.filter(isMatch).slice(0, suggestionLimit);
  };
  const suggestions = editable && isOpen ? findMatches() : [];

  // The keyboard leaves only the field in sight, not what stands below it.
  const isTyping = useKeyboard();
  const count = suggestions.length;
  const reveal = useContext(Reveal);
  const whole = useRef<View>(null);
  useEffect(() => {
    if (!isTyping || count === 0) return;
    const timer = setTimeout(() => whole.current && reveal(whole.current), TIME_TO_RISE);
    return () => clearTimeout(timer);
  }, [isTyping, count, reveal]);

  // The focus stays in the field: the arrow keys only mark an entry, and Enter takes it.
  const [marked, setMarked] = useState(-1);
  const listId = useId();
  const idOf = (at: number) => `${listId}${at}`;
  const markedId = suggestions[marked] === undefined ? undefined : idOf(marked);
  useEffect(() => {
    if (markedId)
      globalThis.document?.getElementById(markedId)?.scrollIntoView({ block: 'nearest' });
  }, [markedId]);
  const press: TextInputProps['onKeyPress'] = (event) => {
    const { key } = event.nativeEvent;
    const step = { ArrowDown: 1, ArrowUp: -1 }[key];
    if (step) {
      setIsOpen(true);
      setMarked(Math.max(-1, Math.min(suggestions.length - 1, marked + step)));
    } else if (key === 'Tab') return setIsOpen(false);
    else if (key === 'Escape' && suggestions.length > 0) setIsOpen(false);
    else if (key === 'Enter' && markedId) change(suggestions[marked], false);
    else return;
    event.preventDefault();
  };
  const combobox = {
    'aria-autocomplete': 'list',
    'aria-controls': suggestions.length > 0 ? listId : undefined,
    'aria-activedescendant': markedId,
  } as object;
  const { noteId } = useFieldFacts();
  const facts = useContext(FieldFacts);
  const notes = [isWrong && `${noteId}error`, hint && `${noteId}hint`, facts.describedBy];
  const describedBy = notes.filter(Boolean).join(' ');

  return (
    <View ref={whole} style={styles.field}>
      <FieldFacts value={{ ...facts, describedBy }}>
        <CustomTextInput
          {...combobox}
          {...uncorrected}
          value={text}
          onChangeText={(next) => change(next, true)}
          onFocus={() => setIsOpen(true)}
          onBlur={() => afterPress(() => setIsOpen(false))}
          onKeyPress={press}
          disabled={!editable}
          hasError={isWrong}
          placeholder={placeholder}
          testID={props.testID}
        />
      </FieldFacts>
      {suggestions.length > 0 && (
        <View {...listbox} id={listId} aria-label={label ?? placeholder} style={styles.list}>
          {suggestions.map((entry, at) => (
            <Pressable
              key={at}
              id={idOf(at)}
              role="option"
              // What keys cannot reach, Android's screen readers and switches cannot press.
              tabIndex={Platform.OS === 'web' ? -1 : 0}
              aria-selected={at === marked}
              onPress={() => change(entry, false)}
              style={[styles.entry, at === marked && styles.marked]}
            >
              <Caption color={Colors.PRIMARY_BLUE_COLOR}>{entry}</Caption>
            </Pressable>
          ))}
        </View>
      )}
      {isWrong && <FieldError id={`${noteId}error`} text={t('components.empty_field_error')} />}
      {!!hint && (
        <Text id={`${noteId}hint`} color={Colors.TEXT_ASH}>
          {hint}
        </Text>
      )}
    </View>
  );
}

/** React Native's types know the options, but not what they stand in. A mouse on it leaves the focus in the field. */
const listbox: object = {
  role: 'listbox',
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

const styles = StyleSheet.create({
  field: { gap: 6 },
  list: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  marked: { backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
});
