/*
 * Renders choices in rows, for one answer or for several, with an optional "Other" that opens a
 * text box. A choice is known by its position in `data`, which goes to `isChosen`, `testIDOf` and
 * `onChangeSelection` alike, with -2 for "Other". No selection is kept here: a press reports the
 * index, and the owner answers through `isChosen` in the next render.
 */
import { useContext, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { inRows } from '../layout/in-rows';
import { Caption } from '../text/Typography';
import { CustomTextArea } from './CustomTextArea';
import { useFieldFacts } from './field-facts';
import { Field, FieldLabel } from './Field';
import { Revealed } from './Revealed';
import { onSpace } from './space-key';

/** Stands for the answer "Other" where the others have their position. */
export const OTHER = -2;

export interface Choice {
  /**
   * Serves only as a React key, for the choice and, from the first in a row, for the row too, so
   * it must be unique in `data`. Selection does not use it.
   */
  id: string | number;
  name: string;
  icon?: ImageSourcePropType;
}

export interface ChoicesProps<Item extends Choice> {
  data: Item[];
  /**
   * Called at every press, even on a choice that is already chosen; whether that takes it out
   * again is up to the owner.
   */
  onChangeSelection: (index: number) => void;
  /**
   * Sets both where the rows break and how wide a cell is.
   */
  columns?: number;
  /** The share of the first one in a row of two, from 0 to 1, where the other has a longer name. */
  columnsProportion?: number;
  /** Draws a frame around each choice. */
  isCards?: boolean;
  disabled?: boolean;
  /** Adds the choice "Other", at the index -2, with a box for an answer in the user's own words. */
  hasOther?: boolean;
  /** What the box begins with. */
  otherAnswer?: string;
  /** Receives what stands in the box at every keystroke. */
  onPressOtherSubmit?: (text: string) => void;
  /** The box for "Other" takes these three. */
  maxLength?: number;
  isError?: boolean;
  errorText?: string;
}

interface Props<Item extends Choice> extends ChoicesProps<Item> {
  role: 'radio' | 'checkbox';
  /**
   * With `hasOther` it is asked about -2 as well, so an implementation that reads `data[index]`
   * has to treat that index first.
   */
  isChosen: (index: number) => boolean;
  mark: (isChosen: boolean) => ReactNode;
  testIDOf: (index: number) => string;
  otherTestID?: string;
  /** Puts the name before the icon. */
  inverted?: boolean;
}

/** What `RadioList` and `CheckboxList` have in common. */
export function Choices<Item extends Choice>({ data, role, isChosen, ...props }: Props<Item>) {
  const { columns = 1, columnsProportion, isCards, disabled, onChangeSelection } = props;
  const t = useTexts();
  // The group takes its spoken name from the field around it, through context.
  const label = useContext(FieldLabel);
  const { description, facts } = useFieldFacts();

  // Draws the items and "Other" alike. "Other" has no entry in `data`, which is why no `id` is
  // asked for.
  const choice = (index: number, { name, icon }: Omit<Choice, 'id'>) => {
    // Shared by `onPress` and `onSpace`, so both report the same index.
    const press = () => onChangeSelection(index);
    const chosen = isChosen(index);
    return (
      <Tappable
        role={role}
        aria-label={name}
        aria-checked={chosen}
        testID={props.testIDOf(index)}
        disabled={disabled}
        onPress={press}
        {...onSpace(press)}
        style={[styles.choice, isCards && styles.card, isCards && chosen && styles.chosen]}
      >
        {props.mark(chosen)}
        <View style={[styles.content, props.inverted && styles.inverted]}>
          {icon && <Image source={icon} style={styles.icon} />}
          <Caption weight={isCards ? 'medium' : 'normal'} style={styles.name}>
            {name}
          </Caption>
        </View>
      </Tappable>
    );
  };

  // The position is attached before the list is cut into rows, because counting starts again in
  // each row: with two columns, the third item is at 0 in its row but must report 2.
  const rows = inRows(
    data.map((item, index) => ({ item, index })),
    columns,
  );
  // Only the first two items follow `columnsProportion`. With two columns and 0.4 they take 40%
  // and 60%, and later rows are split evenly. A proportion of 0 counts as not given.
  const shareOf = (index: number) => {
    if (!columnsProportion || index > 1) return 1 / columns;
    return index === 0 ? columnsProportion : 1 - columnsProportion;
  };

  // "Other" follows the rows at full width, whatever the number of columns. Its box exists only
  // while "Other" is chosen: choosing something else removes it, and choosing "Other" again mounts
  // a new one that begins with the current `otherAnswer`.
  return (
    <View
      role={role === 'radio' ? 'radiogroup' : 'group'}
      aria-label={label}
      {...(role === 'radio' ? facts : description)}
      style={[isCards && styles.apart, disabled && styles.disabled]}
    >
      {rows.map((row) => (
        <View key={row[0].item.id} style={styles.row}>
          {row.map(({ item, index }) => (
            <View key={item.id} style={[styles.cell, { width: `${100 * shareOf(index)}%` }]}>
              {choice(index, item)}
            </View>
          ))}
        </View>
      ))}
      {props.hasOther && choice(OTHER, { name: t('general.other') })}
      {props.hasOther && isChosen(OTHER) && (
        <Revealed>
          <Field label={t('general.other')}>
            <CustomTextArea
              defaultValue={props.otherAnswer}
              onChangeText={props.onPressOtherSubmit}
              maxLength={props.maxLength}
              isError={props.isError}
              errorText={props.errorText}
              disabled={disabled}
              testID={props.otherTestID}
            />
          </Field>
        </Revealed>
      )}
    </View>
  );
}

/**
 * Each cell has half of this as padding at both sides, and the negative margin of the row pulls
 * the outer halves back to the edge. The widths can then add up to 100% with no gap to subtract.
 * Cards have the same distance between their rows.
 */
const GAP = 10;

/**
 * `chosen` only recolours a border that `card` provides, so it comes after `card` in the list of
 * styles and is left out for plain choices, where the mark alone shows the state.
 */
const styles = StyleSheet.create({
  apart: { rowGap: GAP },
  disabled: { opacity: 0.7 },
  row: { flexDirection: 'row', marginHorizontal: -GAP / 2 },
  cell: { paddingHorizontal: GAP / 2 },
  choice: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 4,
    borderRadius: 10,
  },
  card: {
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  chosen: { borderColor: Colors.PRIMARY_COLOR },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  inverted: { flexDirection: 'row-reverse' },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  name: { flex: 1, color: Colors.PRIMARY_COLOR },
});
