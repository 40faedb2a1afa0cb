import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { BannerSlider } from './BannerSlider';
import { ChatBotButton } from './ChatBotButton';
import { ContentSliders } from './ContentSliders';
import { FeatureSection } from './FeatureSection';
import { HomeScroll } from './HomeScroll';
import { HomeTopBar } from './HomeTopBar';
import { ProfileHeader } from './ProfileHeader';
import { Shortcuts } from './Shortcuts';

interface Props {
  onOpenMenu: () => void;
  onRefresh: () => void;
}

/** Its parts read the store themselves: each is drawn anew alone. */
export const HomeScreen = memo(({ onOpenMenu, onRefresh }: Props) => (
  <View style={styles.screen}>
    <HomeTopBar onOpenMenu={onOpenMenu} />
    <HomeScroll onRefresh={onRefresh}>
      <ProfileHeader />
      <Shortcuts />
      <BannerSlider />
      <FeatureSection />
      <ContentSliders />
    </HomeScroll>
    <ChatBotButton />
  </View>
));
HomeScreen.displayName = 'HomeScreen';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
