import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchOpener } from '@/components/fields/SearchTextInput';

import { navigateToMarketplaceSearch } from '../routes';

interface Props {
  placeholder: string;
  /** Drawn beside the field. */
  children?: ReactNode;
}

/** Looks like a search field. A tap opens the search screen. */
export const SearchBar = ({ placeholder, children }: Props) => (
  <View style={styles.bar}>
    <View style={styles.field}>
      <SearchOpener placeholder={placeholder} onPress={() => navigateToMarketplaceSearch()} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
});
