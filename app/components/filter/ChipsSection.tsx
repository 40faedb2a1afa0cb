import { StyleSheet, View } from 'react-native';

import type { FilterChip } from '@/core/app-actions';
import { Colors } from '@/core/theme';
import type { Language } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { onSpace } from '../fields/space-key';
import { Subtitle, Text } from '../text/Typography';

interface Props {
  name: string;
  chips: FilterChip[];
  selectedChips: FilterChip[];
  onPressChip: (chip: FilterChip) => void;
  selectedLanguage?: Language;
  /** One of them is chosen, never none. */
  isRadio?: boolean;
}

export const isSameChip = (one: FilterChip, other?: FilterChip) =>
  one.id === other?.id && one.nameEN === other.nameEN && one.nameID === other.nameID;

/** A titled group of pills to choose from. */
export function ChipsSection({ name, chips, selectedChips, onPressChip, ...props }: Props) {
  const { selectedLanguage = 'EN', isRadio } = props;
  return (
    <View role={isRadio ? 'radiogroup' : 'group'} aria-label={name} style={styles.section}>
      <Subtitle weight="bold" color={Colors.PRIMARY_COLOR}>
        {name}
      </Subtitle>
      <View style={styles.chips}>
        {chips.map((chip) => {
          const isSelected = selectedChips.some((selected) => isSameChip(chip, selected));
          const press = () => onPressChip(chip);
          return (
            <Tappable
              key={chip.id}
              role={isRadio ? 'radio' : 'checkbox'}
              aria-checked={isSelected}
              onPress={press}
              {...onSpace(press)}
              style={styles.target}
            >
              <Text style={[styles.chip, isSelected && styles.selected]}>
                {chip[`name${selectedLanguage}`]}
              </Text>
            </Tappable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  target: { minHeight: 44, maxWidth: '100%', justifyContent: 'center' },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: 15,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    color: Colors.PRIMARY_COLOR,
  },
  selected: {
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.PRIMARY_COLOR,
    color: Colors.TEXT_WHITE_COLOR,
  },
});
