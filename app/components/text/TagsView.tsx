/*
 * Lays out texts as tags that wrap onto further rows. A removal reports the index along with the
 * text, since the same text may occur twice.
 */
import { StyleSheet, View } from 'react-native';

import { Tag } from './Tag';

interface Props {
  tags?: string[];
  /** Adds a cross to each tag. */
  onRemoveTag?: (tag: { item: string; index: number }) => void;
}

export const TagsView = ({ tags = [], onRemoveTag }: Props) => (
  <View style={styles.tags}>
    {tags.map((item, index) => (
      <Tag key={index} name={item} onClose={onRemoveTag && (() => onRemoveTag({ item, index }))} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
