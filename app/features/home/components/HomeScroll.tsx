import { useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { BlueGround } from '@/components/layout/BlueGround';
import { useWideBox } from '@/components/layout/Column';
import { Scroll } from '@/components/layout/Scroll';
import { Appearing } from '@/components/motion/Appearing';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Colors } from '@/core/theme';

import { useRefresh } from '../use-refresh';
import { PANEL_HEIGHT } from './ProfileHeader';

/** Scrolled further than this, home shows only the round end of the blue panel. */
const PANEL_END = PANEL_HEIGHT - 30;

/** Holds the scroll state of home, so that nothing else renders again when it changes. */
export function HomeScroll({ children }: { children: ReactNode }) {
  const [isScrolled, setIsScrolled] = useState(false);
  const pull = useRefresh();
  const wide = useWideBox();
  return (
    <View style={[styles.body, wide]}>
      <PullToRefresh {...pull}>
        <BlueGround style={styles.above} />
        <Scroll
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > PANEL_END)}
          refreshControl={
            <RefreshControl {...pull} tintColor={Colors.TEXT_WHITE_COLOR} style={styles.spinner} />
          }
          contentContainerStyle={styles.content}
        >
          <BlueGround style={styles.above} />
          {children}
        </Scroll>
      </PullToRefresh>
      <Strip isShown={isScrolled} />
    </View>
  );
}

/** The round end of the top bar, once the blue panel has scrolled away. */
function Strip({ isShown }: { isShown: boolean }) {
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    <Appearing style={styles.strip} isLeaving={!isShown} onGone={() => setIsDrawn(false)}>
      <BlueGround style={styles.end} />
    </Appearing>
  );
}

const styles = StyleSheet.create({
  // Overlaps the top bar, or a fine line would show between the two blue backgrounds.
  body: { flex: 1, marginTop: -1 },
  // Keeps the chat bot's button from covering the last card.
  content: { paddingBottom: 100 },
  // An iPhone would draw it behind the blue.
  spinner: { zIndex: 1 },
  // The blue above the panel when home is pulled down. Browsers move the whole page, phones only the list.
  above: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 400 },
  strip: { position: 'absolute', top: -1, left: 0, right: 0, pointerEvents: 'none' },
  end: { height: 25, borderBottomLeftRadius: 30, borderBottomRightRadius: 30 },
});
