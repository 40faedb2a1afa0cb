/*
 * Stacks three cards in a scrolling page that makes room for the keyboard, and lets the first card
 * bring one of its parts into view. That card hands a view to `reveal`, which works out the target
 * from window positions and the last scroll offset.
 */
import { useCallback, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { Scroll } from '@/components/layout/Scroll';
import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import { useTexts } from '@/i18n';

import { FamilyCovidCard } from '../components/FamilyCovidCard';
import { FamilyMembersCard } from '../components/FamilyMembersCard';
import { HomePlaceCard } from '../components/HomePlaceCard';

const GAP = 20;

export default function FamilyMemberContainer() {
  const t = useTexts();
  const scroll = useRef<ScrollView>(null);
  // Must not be collapsable: Android may drop a view that only does layout, and it could not be
  // measured then.
  const frame = useRef<View>(null);
  // Held in a ref so that scrolling causes no render, while the memoised `reveal` still reads the
  // latest offset.
  const position = useRef(0);
  useScreenTag('Family Information');

  const reveal = useCallback((part: View) => {
    // With an offset of 300, the part at 500 and the frame at 100, the target is 300 + 500 - 100 -
    // 20 = 680, which leaves a gap above the part.
    part.measureInWindow((_x, top) =>
      frame.current?.measureInWindow((_frameX, frameTop) =>
        scroll.current?.scrollTo({ y: position.current + top - frameTop - GAP }),
      ),
    );
  }, []);

  return (
    <Screen title={t('FamilyMember.family_member')}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <View ref={frame} collapsable={false} style={styles.page}>
          <Scroll
            ref={scroll}
            onScroll={({ nativeEvent }) => {
              position.current = nativeEvent.contentOffset.y;
            }}
            contentContainerStyle={styles.cards}
          >
            <HomePlaceCard onReveal={reveal} />
            <FamilyMembersCard />
            <FamilyCovidCard />
          </Scroll>
        </View>
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { gap: 12, padding: GAP },
});
