/*
 * Draws a session's picture, or a general placeholder picture if there is no cover id.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Images } from '@/core/theme';

import { sessionImageAddress } from '../api';

interface Props {
  /** The id of the cover. */
  image?: string;
  /**
   * Applied after the own style, so a caller can override the proportions.
   */
  style?: StyleProp<ViewStyle>;
}

/** The picture of a session, in full width. */
export const SessionCover = ({ image, style }: Props) => (
  <View style={[styles.cover, style]}>
    <Picture
      source={image ? sessionImageAddress(image) : undefined}
      placeholder={Images.place_holders.general.image}
      fit="cover"
    />
  </View>
);

/**
 * The ratio is 1.6, so a cover 160 wide is 100 high.
 */
const styles = StyleSheet.create({
  cover: { aspectRatio: 320 / 200, overflow: 'hidden' },
});
