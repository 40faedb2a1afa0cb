import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { useList } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { requestSearchResults } from '../actions';
import { ProductGrid } from '../components/ProductGrid';

export default function MarketSearchContainer() {
  const t = useTexts();
  const [keyword, setKeyword] = useState('');
  const results = useList(requestSearchResults, keyword.trim() ? { keyword } : false);
  const placeholder = `${t('marketplace.search.product')} / ${t('marketplace.seller.title')}`;
  return (
    <Screen name={placeholder} isBackIcon={false}>
      <View style={styles.field}>
        <SearchTextInput
          autoFocus
          value={keyword}
          onChangeText={setKeyword}
          placeholderText={placeholder}
        />
      </View>
      <ProductGrid {...results} emptyText={t('marketplace.no_products_search')} />
    </Screen>
  );
}

const styles = StyleSheet.create({ field: { paddingTop: 16, paddingHorizontal: 20 } });
