import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useReach } from './Column';
import { useRoomBelow } from './lower-edge';

/** For scrolling content that is no `List`: it scrolls beneath the phone's lower bar, but its end stops above it. */
export function Scroll({
  style,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const room = useRoomBelow();
  const reach = useReach();
  return (
    <ScrollView
      {...props}
      style={[style, reach.scroller]}
      // A border, since it adds to the padding of `contentContainerStyle`.
      contentContainerStyle={[
        contentContainerStyle,
        reach.content,
        { borderBottomWidth: room, borderBottomColor: 'transparent' },
      ]}
    />
  );
}
