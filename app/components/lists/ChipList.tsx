import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useFadingSides } from '../layout/Column';
import { Chip } from './Chip';

interface Entry {
  id: string;
  title: string;
  count: number;
  selected: boolean;
}

interface Props<Item extends Entry> {
  data: Item[];
  onSelectChip: (item: Item) => void;
  primaryColor?: string;
}

/** `Chip`s in one row that scrolls aside. */
export function ChipList<Item extends Entry>({ data, onSelectChip, primaryColor }: Props<Item>) {
  const row = useRef<ScrollView>(null);
  const fading = useFadingSides();
  const places = useRef(new Map<string, number>());
  const selected = data.find((item) => item.selected)?.id;
  // A mouse cannot scroll aside: the one that is cut off has to bring the next into view.
  useEffect(() => {
    const place = selected === undefined ? undefined : places.current.get(selected);
    if (place !== undefined) row.current?.scrollTo({ x: place - 60, animated: true });
  }, [selected]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.list, fading]}
      contentContainerStyle={styles.chips}
    >
      {data.map((item) => (
        <View
          key={item.id}
          onLayout={({ nativeEvent }) => places.current.set(item.id, nativeEvent.layout.x)}
        >
          <Chip
            title={item.title}
            count={item.count}
            selected={item.selected}
            primaryColor={primaryColor}
            testID={`CHIP.${item.id}`}
            onPress={() => onSelectChip(item)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As high as with chips: what stands below keeps its place until they have come.
  list: { flexGrow: 0, minHeight: 59 },
  chips: { gap: 10, paddingTop: 15, paddingHorizontal: 20 },
});
