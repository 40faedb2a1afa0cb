import { useImperativeHandle, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { Reveal } from '../fields/Field';
import { useReach } from './Column';
import { useRoomBelow } from './lower-edge';
import { useRevealing } from './use-revealing';

interface Props extends Omit<ScrollViewProps, 'onLayout' | 'onFocus' | 'onBlur'> {
  ref?: Ref<ScrollView>;
}

/**
 * For scrolling content that is no `List`: it scrolls beneath the phone's lower bar, but its end stops above it. The
 * field in which the user types stays above the keyboard.
 */
export function Scroll({ ref, children, style, contentContainerStyle, ...props }: Props) {
  const room = useRoomBelow();
  const reach = useReach();
  const { scroll, reveal, covered, onScroll, ...listeners } = useRevealing();
  useImperativeHandle(ref, () => scroll.current!, [scroll]);
  return (
    <ScrollView
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...props}
      {...listeners}
      ref={scroll}
      onScroll={(event) => {
        onScroll(event);
        props.onScroll?.(event);
      }}
      style={[style, reach.scroller]}
      // A border, since it adds to the padding of `contentContainerStyle`.
      contentContainerStyle={[
        contentContainerStyle,
        reach.content,
        { borderBottomWidth: Math.max(room, covered), borderBottomColor: 'transparent' },
      ]}
    >
      <Reveal value={reveal}>{children}</Reveal>
    </ScrollView>
  );
}
