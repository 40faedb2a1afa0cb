import { ScrollView, StyleSheet } from 'react-native';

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
export const ChipList = <Item extends Entry>({ data, onSelectChip, primaryColor }: Props<Item>) => (
  <ScrollView
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.chips}
  >
    {data.map((item) => (
      <Chip
        key={item.id}
        title={item.title}
        count={item.count}
        selected={item.selected}
        primaryColor={primaryColor}
        testID={`CHIP.${item.id}`}
        onPress={() => onSelectChip(item)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  // As high as with chips: what stands below keeps its place until they have come.
  list: { flexGrow: 0, minHeight: 59 },
  chips: { gap: 10, paddingTop: 15, paddingHorizontal: 20 },
});
