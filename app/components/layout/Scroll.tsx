import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useRoomBelow } from './lower-edge';

/** What scrolls on a screen and is no `List`: it runs on beneath the phone's lower bar, and ends above it. */
export function Scroll({
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const room = useRoomBelow();
  return (
    <ScrollView
      {...props}
      // A border adds to whatever padding there is.
      contentContainerStyle={[
        contentContainerStyle,
        { borderBottomWidth: room, borderBottomColor: 'transparent' },
      ]}
    />
  );
}
