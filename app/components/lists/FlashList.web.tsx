import type { FlashListProps } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { lazyComponent } from '../loading/lazy-component';

type Props = FlashListProps<{ key: string; title?: string }[]>;

// Browsers load what several screens import before the first screen: too early for so much code.
const LoadedList = lazyComponent<Props>(async () => ({
  default: (await import('@shopify/flash-list')).FlashList,
}));

let isLoaded = false;
const load = LoadedList.preload().then(
  () => (isLoaded = true),
  () => undefined,
);

/** Until the code is there, what stands above and in place of the rows shows already. */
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
