/*
 * Shows the slides at full height, with a foot of dots and a button lying over them. The button
 * does not change the active slide itself: it sets the wanted one, the carousel moves there, and
 * its onChange makes that slide active. Swipes arrive through the same onChange, so dots, button
 * text and hidden slides follow both ways alike. On the last slide the button calls onComplete
 * instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Carousel } from '@/components/lists/Carousel';
import { Caption, Display } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

const { screen_1, screen_2, screen_3, screen_4 } = Images.background.onboarding;
/**
 * The names are part of the translation keys, as in 'onboarding.screen_2.title', and serve as
 * React keys for the dots, so they must be unique. The const assertion keeps them literal.
 */
const slides = [
  { name: 'screen_1', picture: screen_1 },
  { name: 'screen_2', picture: screen_2 },
  { name: 'screen_3', picture: screen_3 },
  { name: 'screen_4', picture: screen_4 },
] as const;

/** The height of what stands below the slides, without the safe area. */
const FOOT = 128;

export function IntroSlides({ onComplete }: { onComplete: () => void }) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  // The window height serves the first render; onLayout then replaces it with the height the view
  // really has.
  const [height, setHeight] = useState(useWindowDimensions().height);
  const [activeSlide, setActiveSlide] = useState(0);
  // The slide the button has asked for, undefined when there is no open wish.
  const [wanted, setWanted] = useState<number>();
  const isLast = activeSlide === slides.length - 1;
  // Used both as the height of the foot and as the padding under the slide texts, so the texts end
  // above it. A bottom inset of 34 gives 162.
  const foot = FOOT + bottom;

  // From slide 0 the button sets wanted to 1, and it stays 1 on arrival. A swipe back to 0 clears
  // it, so the next press changes it from undefined to 1; setting 1 over 1 would change nothing
  // and the carousel would not move.
  const follow = (at: number) => {
    setActiveSlide(at);
    // After a swipe back, the button may lead there once more.
    if (at !== wanted) setWanted(undefined);
  };
  return (
    <View style={styles.intro} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Carousel
        label={t('onboarding.screen_1.title')}
        items={[...slides]}
        itemWidth={1}
        at={wanted}
        onChange={follow}
        renderItem={({ name, picture }, at) => (
          <View aria-hidden={at !== activeSlide} collapsable={false} style={{ height }}>
            <Image source={picture} style={styles.picture} />
            <LinearGradient
              colors={[`${Colors.PRIMARY_COLOR}00`, Colors.PRIMARY_COLOR]}
              locations={[0.3, 0.75]}
              style={[styles.ground, { paddingBottom: foot }]}
            >
              <Display
                role="heading"
                level={1}
                weight="bold"
                align="center"
                color={Colors.TEXT_WHITE_COLOR}
              >
                {t(`onboarding.${name}.title`).trim()}
              </Display>
              <Caption align="center" color={Colors.TEXT_WHITE_COLOR}>
                {t(`onboarding.${name}.description`)}
              </Caption>
            </LinearGradient>
          </View>
        )}
      />
      <View style={[styles.foot, { height: foot, paddingBottom: bottom }]}>
        <View style={styles.dots}>
          {slides.map(({ name }, at) => (
            <View key={name} style={[styles.dot, at === activeSlide && styles.active]} />
          ))}
        </View>
        <Button
          style={styles.button}
          onPress={() => (isLast ? onComplete() : setWanted(activeSlide + 1))}
        >
          {t(isLast ? 'general.continue' : 'general.next')}
        </Button>
      </View>
    </View>
  );
}

/**
 * The active style follows the dot style in the array and overrides its size and colour. The row
 * is as high as the active dot, and a radius of 5 is enough to keep its 9 points round.
 */
const styles = StyleSheet.create({
  intro: { flex: 1, backgroundColor: Colors.PRIMARY_COLOR },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
  ground: { flex: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 20 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 20,
  },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 9 },
  dot: { width: 6, height: 6, borderRadius: 5, backgroundColor: Colors.BUTTON_DISABLED_COLOR },
  active: { width: 9, height: 9, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
  button: {
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
