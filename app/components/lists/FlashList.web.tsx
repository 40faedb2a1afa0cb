import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useEffect, useState, type RefAttributes } from 'react';
import { ScrollView } from 'react-native';

import { lazyComponent } from '../loading/lazy-component';

type Line = { key: string; title?: string }[];
type Props = FlashListProps<Line> & RefAttributes<FlashListRef<Line>>;

// In browsers, code that several screens import loads before the first screen. This is too large for that.
const LoadedList = lazyComponent<Props>(async () => ({
  default: (await import('@shopify/flash-list')).FlashList,
}));

let isLoaded = false;
const load = LoadedList.preload().then(
  () => (isLoaded = true),
  () => undefined,
);

/** Until the code has loaded, only the header and the content of an empty list show. */
export function FlashList(props: Props) {
  const [isReady, setIsReady] = useState(isLoaded);
  useEffect(() => void load.then(() => setIsReady(true)), []);
  if (isReady) return <LoadedList {...props} />;
  return (
    <ScrollView style={props.style} contentContainerStyle={props.contentContainerStyle}>
      {props.ListHeaderComponent as React.ReactElement}
      {props.data?.length === 0 && (props.ListEmptyComponent as React.ReactElement)}
    </ScrollView>
  );
}
