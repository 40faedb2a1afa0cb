import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchOpener } from '@/components/fields/SearchTextInput';

import { navigateToMarketplaceSearch } from '../routes';

interface Props {
  placeholder: string;
  /** Stands beside the field. */
  children?: ReactNode;
}

/** Leads to the search, where one can type at once. */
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
