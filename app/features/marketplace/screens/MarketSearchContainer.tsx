/*
 * Searches products and sellers while the user types. The text in the state decides what is
 * requested: nothing before the first change, all products for blank text, and otherwise the
 * matches.
 */
import { useState } from 'react';

import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestSearchResults } from '../actions';
import { ProductGrid } from '../components/ProductGrid';

export default function MarketSearchContainer() {
  const t = useTexts();
  // Undefined until something has been typed: a field that was emptied asks for all products.
  const [keyword, setKeyword] = useState<string>();
  // Spaces alone count as no text. Other text is sent as typed, with any spaces around it.
  const isAll = !keyword?.trim();
  // The first value is false until something is typed, which holds the request back. Only a real
  // search asks to be reloaded always.
  const results = useList(
    requestSearchResults,
    keyword !== undefined && (isAll ? {} : { keyword }),
    isAll ? {} : { reload: 'always' },
  );
  const placeholder = `${t('marketplace.search.product')} / ${t('marketplace.seller.title')}`;
  return (
    <Screen name={placeholder} isBackIcon={false}>
      <AboveList>
        <SearchTextInput
          autoFocus
          value={keyword}
          onChangeText={setKeyword}
          placeholderText={placeholder}
        />
      </AboveList>
      {/* With no search text, "no results" would make no sense. */}
      {!(isAll && results.rows?.length === 0) && (
        <ProductGrid {...results} emptyText={t('marketplace.no_products_search')} />
      )}
    </Screen>
  );
}
