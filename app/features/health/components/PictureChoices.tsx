import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { onSpace } from '@/components/fields/space-key';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Choice<Code> {
  code: Code;
  name: string;
  picture?: PictureSource;
  /** The colour of the name, and of the frame once it is chosen. */
  color?: string;
  disabled?: boolean;
}

interface Props<Code> {
  choices: Choice<Code>[];
  onPress: (code: Code) => void;
  /** The name of a group in which one choice stays selected. Without a name, a tap acts at once. */
  label?: string;
  chosen?: Code;
}

/** Answers in boxes, two in a row, each with a picture and a name. */
export function PictureChoices<Code extends string>({ choices, label, ...props }: Props<Code>) {
  const { chosen, onPress } = props;
  return (
    <View role={label ? 'radiogroup' : undefined} aria-label={label} style={styles.grid}>
      {choices.map(({ code, name, picture, color = Colors.PRIMARY_COLOR, disabled }) => {
        const press = () => onPress(code);
        const marked = [styles.marked, { borderColor: color }];
        return (
          <View key={code} style={styles.cell}>
            <Pressable
              role={label ? 'radio' : 'button'}
              aria-checked={label ? code === chosen : undefined}
              disabled={disabled}
              onPress={press}
              {...(label && onSpace(press))}
              style={({ pressed }) => [
                styles.box,
                (pressed || code === chosen) && marked,
                disabled && styles.disabled,
              ]}
            >
              <View style={styles.picture}>{picture && <Picture source={picture} />}</View>
              <Caption weight="bold" align="center" style={{ color }}>
                {name}
              </Caption>
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

const GAP = 12;
const HEIGHT = 98;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GAP / 2, rowGap: GAP },
  cell: { width: '50%', paddingHorizontal: GAP / 2 },
  box: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: HEIGHT,
    padding: 9,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  // Less padding, so that the thicker border moves nothing.
  marked: { borderWidth: 2, padding: 8, backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
  disabled: { opacity: 0.5 },
  picture: { width: 36, height: 36 },
  block: { height: HEIGHT, borderRadius: 16 },
});

/** The placeholder while the choices load. */
export const choicesPlaceholder = (
  <SkeletonLoader>
    <View style={styles.grid}>
      {[1, 2, 3, 4].map((each) => (
        <View key={each} style={styles.cell}>
          <View style={styles.block} />
        </View>
      ))}
    </View>
  </SkeletonLoader>
);
