import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useReach } from './Column';
import { useRoomBelow } from './lower-edge';

/** What scrolls on a screen and is no `List`: it runs on beneath the phone's lower bar, and ends above it. */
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
      // A border adds to whatever padding there is.
      contentContainerStyle={[
        contentContainerStyle,
        reach.content,
        { borderBottomWidth: room, borderBottomColor: 'transparent' },
      ]}
    />
  );
}
