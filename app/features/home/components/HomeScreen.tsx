/*
 * Lays out home: the top bar stays in place above the scrolling parts, and the chat bot's button
 * comes after them. The screen passes no data to the parts; onOpenMenu goes straight to the top
 * bar.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWideBox } from '@/components/layout/Column';
import { Colors } from '@/core/theme';

import { BannerSlider } from './BannerSlider';
import { ChatBotButton } from './ChatBotButton';
import { ContentSliders } from './ContentSliders';
import { FeatureSection } from './FeatureSection';
import { HomeScroll } from './HomeScroll';
import { HomeTopBar } from './HomeTopBar';
import { ProfileHeader } from './ProfileHeader';
import { Shortcuts } from './Shortcuts';

/** Each part loads its own data, from top to bottom, and renders on its own. */
export const HomeScreen = memo(({ onOpenMenu }: { onOpenMenu: () => void }) => (
  <View style={[styles.screen, useWideBox()]}>
    <HomeTopBar onOpenMenu={onOpenMenu} />
    <HomeScroll>
      <ProfileHeader />
      <Shortcuts />
      <BannerSlider />
      <FeatureSection />
      <ContentSliders />
    </HomeScroll>
    <ChatBotButton />
  </View>
));
// The component inside memo is an arrow function without a name, so developer tools need this one.
HomeScreen.displayName = 'HomeScreen';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
