/*
 * Shows pictures as a row of rounded slides, each with an optional label and a count, and opens
 * them large on a tap. The carousel draws every slide from the same data that the viewer receives,
 * so both show the same pictures in the same order. One flag links the two: a tap on a slide sets
 * it, and closing the viewer clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { wordsOf } from '@/core/format';
import { Colors, Images } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Carousel } from '../lists/Carousel';
import { Caption, Text } from '../text/Typography';
import { Picture } from './Picture';
import type { PictureSource } from './picture-source';
import { PictureViewer } from './PictureViewer';

interface Props {
  /** What the pictures show, for screen readers. */
  label?: string;
  data: PictureSource[];
  /** Stands on every picture. */
  labelText?: string;
  labelBackgroundColor?: string;
  labelTextColor?: string;
  /**
   * On unless set to false, and then drawn for a single picture too, as 1/1.
   */
  showCount?: boolean;
}

/** Photos to swipe through; a tap shows them large. */
export function ImageCarousel({ label, data, labelText, showCount = true, ...props }: Props) {
  // Holds no position: whichever slide is tapped, the viewer gets the whole list. It is mounted
  // only while this is true, so each opening starts afresh.
  const [isLarge, setIsLarge] = useState(false);
  const { labelBackgroundColor = Colors.BACKGROUND_WHITE_COLOR, labelTextColor } = props;
  // The count is part of the button's name, "1/3" for the first of three, so the drawn count is
  // hidden from screen readers, which would else read it twice.
  return (
    <>
      <View style={data.length > 1 && styles.withDots}>
        <Carousel
          dots
          label={label}
          itemWidth={1}
          items={data}
          renderItem={(picture, at) => (
            <View style={styles.slide}>
              <Pressable
                role="button"
                aria-label={wordsOf(label, `${at + 1}/${data.length}`)}
                onPress={() => setIsLarge(true)}
                style={StyleSheet.absoluteFill}
              >
                <Picture
                  source={picture}
                  placeholder={Images.place_holders.general.image}
                  fit="cover"
                />
              </Pressable>
              {/* A tap on the words is meant for the picture. Android knows this only of views, not of texts. */}
              <View pointerEvents="none" style={StyleSheet.absoluteFill}>
                {!!labelText && (
                  <Caption
                    weight="bold"
                    style={[
                      styles.pill,
                      styles.left,
                      { color: labelTextColor, backgroundColor: labelBackgroundColor },
                    ]}
                  >
                    {labelText}
                  </Caption>
                )}
                {showCount && (
                  <Text aria-hidden style={[styles.pill, styles.right]}>
                    {at + 1}/{data.length}
                  </Text>
                )}
              </View>
            </View>
          )}
        />
      </View>
      {isLarge && <PictureViewer label={label} pictures={data} onClose={() => setIsLarge(false)} />}
    </>
  );
}

/**
 * The picture lies absolutely in its slide and gives it no height, so the slide takes its height
 * from its width: in a place 360 wide the margins leave 320, which makes it 180 high. The hidden
 * overflow cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  // The dots have their own margins.
  withDots: { marginBottom: -12 },
  slide: {
    overflow: 'hidden',
    marginHorizontal: 20,
    aspectRatio: 16 / 9,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  pill: {
    position: 'absolute',
    bottom: 10,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
  },
  left: { left: 10 },
  right: {
    right: 10,
    color: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
