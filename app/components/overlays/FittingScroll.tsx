import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Reveal } from '../fields/Field';
import { useRevealing } from '../layout/use-revealing';
import { Chevron } from '../pictures/Chevron';

interface Props {
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Told how far it is scrolled. */
  onScroll?: (offset: number) => void;
}

/** As high as its content. With less room it scrolls, and an arrow shows that more follows below. */
export function FittingScroll({ children, contentContainerStyle, onScroll }: Props) {
  // The keyboard leaves less room: the field in use could then lie below the end.
  const { scroll: scroller, reveal, covered, onScroll: follow, ...listeners } = useRevealing();
  const heights = useRef({ room: 0, content: 0, offset: 0 });
  const [canScroll, setCanScroll] = useState(false);
  const [hasMore, setHasMore] = useState(false);
  const measure = (changed: Partial<typeof heights.current>) => {
    const { room, content, offset } = Object.assign(heights.current, changed);
    setCanScroll(content > room + 1);
    setHasMore(content - offset > room + HIDDEN);
  };
  return (
    <View
      style={styles.box}
      onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
    >
      <ScrollView
        {...listeners}
        ref={scroller}
        style={styles.scroll}
        contentContainerStyle={contentContainerStyle}
        keyboardShouldPersistTaps="handled"
        // On phones, it would take the pull that closes a sheet. In browsers, nobody could zoom where it is disabled.
        scrollEnabled={canScroll || Platform.OS === 'web'}
        bounces={false}
        scrollEventThrottle={16}
        onContentSizeChange={(_, content) => measure({ content })}
        onScroll={(event) => {
          follow(event);
          const offset = event.nativeEvent.contentOffset.y;
          measure({ offset });
          onScroll?.(offset);
        }}
      >
        <Reveal value={reveal}>{children}</Reveal>
      </ScrollView>
      {hasMore && (
        // Also keeps a tap at the arrow from hitting the half hidden button below it.
        <Pressable
          tabIndex={-1}
          aria-hidden
          style={styles.more}
          onPress={() => scroller.current?.scrollToEnd()}
        >
          <LinearGradient colors={[`${WHITE}00`, WHITE, WHITE]} style={styles.fading}>
            <Chevron to="down" size={20} />
          </LinearGradient>
        </Pressable>
      )}
    </View>
  );
}

const WHITE = Colors.BACKGROUND_WHITE_COLOR;

/** Less than this, in points, is only the margin at the end. */
const HIDDEN = 20;

const styles = StyleSheet.create({
  box: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  more: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 48,
  },
  fading: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
