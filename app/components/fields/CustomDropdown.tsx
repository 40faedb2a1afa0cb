/*
 * Shows the chosen label in a pressable field and lets the user pick another one from a wheel in a
 * sheet. Turning the wheel only records a position; the owner hears of it when Continue or the
 * wheel's enter action runs `choose`, while Cancel just closes the sheet. The chosen value belongs
 * to the owner and comes back as a label, which is looked up in the list to place the wheel.
 * Errors are kept here: they come from a check called through the ref or from a changed
 * `errorMessage`, and a choice clears them.
 */
import { useContext, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Sheet } from '../overlays/Sheet';
import { Caption } from '../text/Typography';
import { ClickableInputField } from './ClickableInputField';
import type { Checked } from './CustomTextInput';
import { FieldFacts, useFieldFacts } from './field-facts';
import { FieldError, FieldLabel } from './Field';
import { Wheel } from './Wheel';

interface Entry {
  name: string;
  /** Shown in place of the name. */
  value?: string;
}

interface Props<Item> {
  ref?: Ref<Checked>;
  data?: Item[];
  /** The label of the chosen entry. */
  value?: string;
  /** The same text as an element, for example with a part in bold. */
  drawnValue?: ReactNode;
  /**
   * Gets the whole entry with its own fields, but with `value` replaced by the full label, which
   * is what the owner passes back as `value`.
   */
  onValueChange: (item: Item & { value: string }) => void;
  placeholderText?: string;
  disabled?: boolean;
  /** Shown after a failed check. A new message shows at once. */
  errorMessage?: string;
  /** Makes the check fail whatever is chosen. */
  customError?: boolean;
  blurBackground?: boolean;
  numberOfLines?: number;
  testID?: string;
  cancelButtonTestID?: string;
  continueButtonTestID?: string;
}

/**
 * Applies to the rows of the wheel only. A label of 30 characters stays whole; one of 31 becomes
 * its first 30 and three dots.
 */
const LONGEST = 30;
/**
 * An empty `value` falls back to the name. If both are empty the result is falsy, and the filter
 * on the list drops the entry.
 */
const labelOf = ({ name, value }: Entry) => value || name;
const shorten = (label: string) =>
  label.length > LONGEST ? `${label.slice(0, LONGEST)}...` : label;

export function CustomDropdown<Item extends Entry>({
  ref,
  data: given = [],
  ...props
}: Props<Item>) {
  // Entries without a name cannot be chosen.
  const data = given.filter(labelOf);
  // `value` is matched by label, so of two entries with the same label the first one is found.
  const { value, onValueChange, errorMessage, customError, placeholderText } = props;
  const t = useTexts();
  const fieldLabel = useContext(FieldLabel);
  const [isOpen, setIsOpen] = useState(false);
  // `to` is an index into the filtered list. `from` and `name` record the value and the entry at
  // that moment, so that a turn made under another value or another list can be recognised as
  // outdated.
  const [turned, setTurned] = useState<{ from?: string; to: number; name: string }>();
  const lastTurn = useRef(turned);
  const [error, setError] = useState<string>();
  // Starts with the first message, so one that is there from the beginning stays hidden until a
  // check fails.
  const [told, setTold] = useState(errorMessage);

  // Comparing while rendering puts the new message in place before anything is drawn. `told` must
  // be set as well, or the condition would stay true and the render would repeat without end. A
  // message that becomes undefined removes the error.
  if (told !== errorMessage) {
    setTold(errorMessage);
    setError(errorMessage);
  }
  // Only sets an error and does not remove one when the check passes; a choice or a changed
  // `errorMessage` does that.
  const checkValidation = () => {
    if (!value || customError) setError(errorMessage || t('components.empty_field_error'));
  };
  // Has no dependency list, so the owner's ref gets a check that sees the current props after each
  // render.
  useImperativeHandle(ref, () => ({ checkValidation }));

  // Where the user left the wheel, until the owner sets another value or other choices.
  const positionAfter = (last: typeof turned) =>
    last && last.from === value && data[last.to]?.name === last.name
      ? last.to
      : data.findIndex((entry) => labelOf(entry) === value);
  // With A, B, C and the value B, a turn to C stores from B, to 2, name C, and gives 2. If the
  // owner then sets A, `from` no longer matches and the search gives 0. A value that is not in the
  // list gives -1.
  const position = positionAfter(turned);
  const turn = (to: number) => {
    // The ref is written at once for `choose`; the state makes the wheel draw at the new position.
    lastTurn.current = { from: value, to, name: data[to].name };
    setTurned(lastTurn.current);
  };
  const choose = () => {
    // Not the state: a busy phone hands over the last turn and the tap on the button at once, before it draws the turn.
    const entry = data[positionAfter(lastTurn.current)] ?? data[0];
    // Closes before the test for an entry, so that Continue also closes the sheet when the list is
    // empty.
    setIsOpen(false);
    if (!entry) return;
    setError(undefined);
    onValueChange({ ...entry, value: labelOf(entry) });
  };
  // Leaves the last turn in place: after Cancel, the wheel opens again where it was left, as long
  // as the value and the entry there are the same.
  const close = () => setIsOpen(false);
  const { noteId } = useFieldFacts();
  // The facts of a surrounding `Field` pass through unchanged, except that the field is described
  // by the dropdown's own error while there is one.
  const facts = useContext(FieldFacts);

  return (
    <View style={styles.field}>
      <FieldFacts value={error ? { ...facts, describedBy: noteId } : facts}>
        <ClickableInputField
          value={value}
          drawnValue={props.drawnValue}
          placeholder={placeholderText}
          icon={Images.icons.register.ic_dropdown}
          hasError={!!error}
          disabled={props.disabled}
          numberOfLines={props.numberOfLines}
          testID={props.testID}
          onPress={() => setIsOpen(true)}
        />
      </FieldFacts>
      {!!error && <FieldError id={noteId} text={error} />}
      {isOpen && (
        <Sheet
          onClose={close}
          label={fieldLabel ?? placeholderText}
          blurBackground={props.blurBackground}
          header={
            <View style={styles.answers}>
              <Answer color={Colors.TEXT_ASH} onPress={close} testID={props.cancelButtonTestID}>
                {t('general.cancel')}
              </Answer>
              <Answer
                color={Colors.PRIMARY_COLOR}
                onPress={choose}
                testID={props.continueButtonTestID}
              >
                {t('general.continue')}
              </Answer>
            </View>
          }
        >
          {data.length > 0 ? (
            <Wheel
              label={fieldLabel ?? placeholderText ?? ''}
              items={data.map((entry) => shorten(labelOf(entry)))}
              index={Math.max(0, position)}
              onPick={turn}
              onEnter={choose}
            />
          ) : (
            <Caption weight="bold" align="center" style={styles.nothing}>
              {t('general.no_options')}
            </Caption>
          )}
        </Sheet>
      )}
    </View>
  );
}

interface AnswerProps {
  children: string;
  onPress: () => void;
  color: string;
  testID?: string;
}

const Answer = ({ children, onPress, color, testID }: AnswerProps) => (
  <Tappable testID={testID} onPress={onPress} style={styles.answer}>
    <Caption weight="bold" color={color}>
      {children}
    </Caption>
  </Tappable>
);

const styles = StyleSheet.create({
  field: { gap: 6 },
  nothing: { paddingVertical: 56, color: Colors.TEXT_ASH },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: Colors.BACKGROUND_CONCRETE_COLOR,
  },
  // The margin leaves room for the ring around the one that has the keyboard.
  answer: {
    minHeight: 44,
    margin: 4,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 10,
  },
});
