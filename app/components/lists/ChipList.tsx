import { StyleSheet } from 'react-native';

import { Chip } from './Chip';
import { TabRow } from './TabRow';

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
export const ChipList = <Item extends Entry>({ data, onSelectChip, ...look }: Props<Item>) => (
  <TabRow
    selected={data.find((item) => item.selected)?.id}
    style={styles.list}
    contentContainerStyle={styles.chips}
  >
    {data.map((item) => (
      <Chip
        {...look}
        key={item.id}
        title={item.title}
        count={item.count}
        selected={item.selected}
        testID={`CHIP.${item.id}`}
        onPress={() => onSelectChip(item)}
      />
    ))}
  </TabRow>
);

const styles = StyleSheet.create({
  // As high as with chips: what stands below keeps its place until they have come.
  list: { minHeight: 59 },
  chips: { gap: 10, paddingTop: 15, paddingHorizontal: 20 },
});
