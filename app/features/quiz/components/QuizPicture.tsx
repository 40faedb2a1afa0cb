/*
 * Loads a picture by its ID into a rounded frame, with a placeholder image to stand in for it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Colors, Images } from '@/core/theme';

import { quizPicture } from '../api';

interface Props {
  imageID?: string;
  /** Sets the size. */
  style: StyleProp<ViewStyle>;
}

/** The picture of a quiz, a question or an answer. */
export const QuizPicture = ({ imageID, style }: Props) => (
  <View style={[styles.frame, style]}>
    <Picture
      source={quizPicture(imageID)}
      placeholder={Images.place_holders.general.image}
      fit="cover"
    />
  </View>
);

/**
 * The hidden overflow cuts the picture to the round corners. The caller's style comes later and
 * wins, so a borderRadius of 16 replaces the 10.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
