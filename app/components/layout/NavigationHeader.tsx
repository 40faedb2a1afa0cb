import type { ReactNode } from 'react';
import { Image, StatusBar, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '@/core/navigation/navigation';
import { Colors, Images, scale } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Subtitle } from '../text/Typography';
import { BlueGround } from './BlueGround';
import { useScreenName } from './screen-focus';

export interface HeaderProps {
  title?: string;
  /** Read aloud where neither a title nor a first heading names the screen. */
  name?: string;
  /** `false` shows a cross in place of the arrow, for what is closed rather than left. */
  isBackIcon?: boolean;
  hideBackIcon?: boolean;
  /** Called in place of `goBack`. */
  onBack?: () => unknown;
  /** Shows the ground of the screen in place of the blue one. */
  noDefaultBackground?: boolean;
  /** Shown, or only read aloud when there is an image. */
  rightButtonText?: string;
  rightButtonImage?: ImageSourcePropType;
  /** The image keeps its own colours. */
  rightButtonHasColors?: boolean;
  /** Adds the right button. */
  onPressRightButton?: () => void;
  /** Names a second button, left of the first. */
  rightSecondaryButtonText?: string;
  rightSecondaryButtonImage?: ImageSourcePropType;
  onPressRightSecondaryButton?: () => void;
  /** Stands in place of the buttons, like a photo. */
  rightSide?: ReactNode;
}

export function NavigationHeader({ title, name, isBackIcon = true, ...props }: HeaderProps) {
  const { hideBackIcon, onBack = goBack, noDefaultBackground } = props;
  const { onPressRightButton, onPressRightSecondaryButton } = props;
  const t = useTexts();
  useScreenName();
  const { top } = useSafeAreaInsets();
  const Ground = noDefaultBackground ? View : BlueGround;
  const color = noDefaultBackground ? Colors.PRIMARY_COLOR : Colors.TEXT_WHITE_COLOR;
  const { ic_back, ic_cross } = Images.icons.nav;
  return (
    <Ground style={[styles.header, { paddingTop: Math.max(top, 14) + scale(10) - ABOVE_TITLE }]}>
      {!noDefaultBackground && <StatusBar barStyle="light-content" />}
      <View style={styles.row}>
        {!hideBackIcon && (
          <View style={[styles.side, styles.left]}>
            <Side
              text={t(isBackIcon ? 'general.back' : 'general.close')}
              image={isBackIcon ? ic_back : ic_cross}
              color={color}
              testID="NAVIGATION_HEADER_BACK_BTN"
              onPress={() => onBack()}
            />
          </View>
        )}
        <Subtitle
          role={title || name ? 'heading' : undefined}
          aria-label={title ? undefined : name}
          level={1}
          weight="bold"
          align="center"
          numberOfLines={noDefaultBackground ? 1 : 2}
          color={color}
          style={[styles.title, onPressRightSecondaryButton && styles.narrow]}
        >
          {title}
        </Subtitle>
        <View style={[styles.side, styles.right]}>
          {props.rightSide}
          {onPressRightSecondaryButton && (
            <Side
              text={props.rightSecondaryButtonText}
              image={props.rightSecondaryButtonImage}
              color={color}
              onPress={onPressRightSecondaryButton}
            />
          )}
          {onPressRightButton && (
            <Side
              text={props.rightButtonText}
              image={props.rightButtonImage}
              color={color}
              hasColors={props.rightButtonHasColors}
              onPress={onPressRightButton}
            />
          )}
        </View>
      </View>
    </Ground>
  );
}

interface SideProps {
  text?: string;
  image?: ImageSourcePropType;
  color: string;
  hasColors?: boolean;
  onPress: () => void;
  testID?: string;
}

const Side = ({ text, image, color, hasColors, onPress, testID }: SideProps) => (
  <Tappable aria-label={text} testID={testID} onPress={() => onPress()} style={styles.button}>
    {image ? (
      <Image source={image} style={[styles.image, !hasColors && { tintColor: color }]} />
    ) : (
      <Subtitle weight="bold" numberOfLines={1} color={color}>
        {text}
      </Subtitle>
    )}
  </Tappable>
);

/** How far the buttons reach above, and below, a title of one line. */
const ABOVE_TITLE = 11;

const styles = StyleSheet.create({
  header: {
    paddingBottom: 24 - ABOVE_TITLE,
    borderBottomLeftRadius: 35,
    borderBottomRightRadius: 35,
  },
  row: { alignItems: 'center', paddingVertical: ABOVE_TITLE },
  side: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center' },
  left: { left: 10 },
  right: { right: 10 },
  button: {
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  image: { width: scale(24), height: scale(24), resizeMode: 'contain' },
  title: { width: '60%', minHeight: 22 },
  narrow: { width: '48%' },
});
