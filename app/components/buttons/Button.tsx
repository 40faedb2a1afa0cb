import { createContext, useContext, type ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/core/theme';

import { Caption } from '../text/Typography';
import { Tappable } from './Tappable';

interface Props {
  /** The label. `filledRound` only reads it aloud. */
  children: string;
  /** Read aloud in place of the label. */
  'aria-label'?: string;
  /** May return a promise: further taps are ignored until that has ended. */
  onPress?: () => unknown;
  /** The one main action of a screen. */
  filled?: boolean;
  /** A small circle that holds `buttonImage` alone. */
  filledRound?: boolean;
  /** Has no frame, for the least of several choices. */
  plain?: boolean;
  /** Red, for what cannot be undone. */
  danger?: boolean;
  disabled?: boolean;
  /** Stands before the label. */
  buttonImage?: ImageSourcePropType;
  /** The label at the start, the image at the far end: for choices that stand below each other. */
  invertOrder?: boolean;
  /** Stands in place of an image. */
  inlineComp?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const IsInRow = createContext(false);

/** Buttons side by side, in equal shares of the width. */
export const ButtonRow = ({ style, ...props }: ViewProps) => (
  <IsInRow value>
    <View {...props} style={[styles.row, style]} />
  </IsInRow>
);

export function Button({ children, onPress, filledRound, ...props }: Props) {
  const { filled = filledRound, plain, danger, disabled, buttonImage, invertOrder } = props;
  const look = looks[danger ? 'danger' : 'usual'][filled ? 'filled' : plain ? 'plain' : 'outlined'];
  const over = disabled && (plain ? looks.disabledPlain : looks.disabled);
  const { color } = over || look;
  const isInRow = useContext(IsInRow);
  return (
    <Tappable
      aria-label={props['aria-label'] ?? (filledRound ? children : undefined)}
      testID={props.testID}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        styles.frame,
        look.frame,
        filledRound && styles.round,
        invertOrder && styles.inverted,
        isInRow && styles.share,
        props.style,
        over && over.frame,
      ]}
    >
      {buttonImage ? (
        <Image source={buttonImage} style={[styles.image, { tintColor: color }]} />
      ) : (
        props.inlineComp
      )}
      {!filledRound && (
        <Caption weight="bold" align="center" color={color} style={styles.label}>
          {children}
        </Caption>
      )}
    </Tappable>
  );
}

const lookOf = (ground: string, border: string, color: string) => ({
  frame: { backgroundColor: ground, borderColor: border },
  color,
});

const kindOf = (color: string, outline = color) => ({
  filled: lookOf(color, color, Colors.TEXT_WHITE_COLOR),
  outlined: lookOf('transparent', outline, outline),
  plain: lookOf('transparent', 'transparent', color),
});

const looks = {
  usual: kindOf(Colors.BUTTON_PRIMARY_COLOR),
  danger: kindOf(Colors.ERROR_RED_COLOR, Colors.LINE_ACTIVE_RED_COLOR),
  disabled: lookOf(
    Colors.LIGHT_LINE_DISABLED_COLOR,
    Colors.LIGHT_LINE_DISABLED_COLOR,
    Colors.TEXT_ASH,
  ),
  disabledPlain: lookOf('transparent', 'transparent', Colors.TEXT_ASH),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  share: { flex: 1, paddingHorizontal: 8 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 25,
    borderWidth: 2,
  },
  round: { alignSelf: 'center', width: 44, minHeight: 44, paddingHorizontal: 0 },
  inverted: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  image: { width: 20, height: 20, resizeMode: 'contain' },
});
