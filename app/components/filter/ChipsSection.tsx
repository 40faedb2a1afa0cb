/*
 * Draws a titled group of pills that act as checkboxes or, with isRadio, as radio buttons. It
 * keeps no state: the owner passes the chosen ids, hears of each press by id, and passes new ids
 * to move the marks.
 */
import { StyleSheet, View } from 'react-native';

import type { FilterChip } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { onSpace } from '../fields/space-key';
import { Subtitle, Text } from '../text/Typography';

interface Props {
  name: string;
  /**
   * A chip with a text has it translated; any other shows its name as it stands.
   */
  chips: FilterChip[];
  /** Their ids. */
  chosen: string[];
  /**
   * Called for a chosen chip, too: the owner decides whether that takes the choice away.
   */
  onPressChip: (id: string) => void;
  /** One of them is chosen, never none. */
  isRadio?: boolean;
}

/** A titled group of pills to choose from. */
export function ChipsSection({ name, chips, chosen, onPressChip, isRadio }: Props) {
  const t = useTexts();
  return (
    <View role={isRadio ? 'radiogroup' : 'group'} aria-label={name} style={styles.section}>
      <Subtitle weight="bold" color={Colors.PRIMARY_COLOR}>
        {name}
      </Subtitle>
      <View style={styles.chips}>
        {chips.map((chip) => {
          const isChosen = chosen.includes(chip.id);
          // Shared by the tap and the Space key, so that both do the same.
          const press = () => onPressChip(chip.id);
          return (
            <Tappable
              key={chip.id}
              role={isRadio ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              onPress={press}
              {...onSpace(press)}
              style={styles.target}
            >
              <Text style={[styles.chip, isChosen && styles.chosen]}>
                {'text' in chip ? t(chip.text) : chip.name}
              </Text>
            </Tappable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The target is at least 44 high, so a finger can hit a pill that is drawn smaller. The pill hides
 * its overflow because an iPhone would otherwise paint a text's background beyond the round
 * corners.
 */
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
  chosen: {
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.PRIMARY_COLOR,
    color: Colors.TEXT_WHITE_COLOR,
  },
});
