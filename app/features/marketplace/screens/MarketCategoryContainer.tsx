/*
 * Shows the products of one category in a grid, with a search bar and a filter for condition and
 * order above it. The chosen filter lives in the component's state and is spread into the
 * parameters of the product request, so applying or resetting it changes what the list asks for.
 * The filter view is opened through the store: the action carries the current choice in, and its
 * two callbacks bring the new choice back into the state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { FilterButton } from '@/components/filter/FilterButton';
import { Screen } from '@/components/layout/Screen';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { showFilterView } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { requestProducts } from '../actions';
import { ProductGrid } from '../components/ProductGrid';
import { SearchBar } from '../components/SearchBar';
import { CONDITION_CHIPS, LATEST, PRICE_ORDER_CHIPS, PUBLISH_ORDER_CHIPS } from '../orders';

/**
 * Both the first state and what a reset returns to. The empty condition stands for no choice.
 */
const unfiltered = { order: LATEST, condition: '' };

export default function MarketCategoryContainer({ route }: ScreenProps<'MarketCategoryContainer'>) {
  const { categoryId, categoryName } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const [filter, setFilter] = useState(unfiltered);
  // The filter adds only `order` and `condition`, so it cannot replace the category from the
  // route.
  const products = useList(
    requestProducts,
    { category: categoryId, ...filter },
    { reload: 'always' },
  );
  const { order, condition } = filter;

  // The date and price sections share the id 'order' because the request takes a single order, so
  // `chosen` holds one list for both.
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        sections: [
          {
            id: 'condition',
            name: t('general.condition'),
            chips: CONDITION_CHIPS,
            isRadio: true,
          },
          { id: 'order', name: t('general.date'), chips: PUBLISH_ORDER_CHIPS, isRadio: true },
          { id: 'order', name: t('general.price'), chips: PRICE_ORDER_CHIPS, isRadio: true },
        ],
        chosen: { condition: [condition], order: [order] },
        // A list in `chosen` may be missing or empty. With { order: [], condition: ['NEW'] } the
        // state becomes LATEST and 'NEW'.
        onApplyFilter: ({ chosen }) =>
          setFilter({
            order: chosen.order?.[0] ?? LATEST,
            condition: chosen.condition?.[0] ?? '',
          }),
        onResetFilter: () => setFilter(unfiltered),
      }),
    );

  return (
    <Screen title={categoryName}>
      <ProductGrid
        {...products}
        header={
          <View style={styles.header}>
            <SearchBar placeholder={t('marketplace.search.product')} />
            <View style={styles.filter}>
              <FilterButton isActive={order !== LATEST || condition !== ''} onPress={openFilter} />
            </View>
          </View>
        }
        emptyText={t('marketplace.no_products_category')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  filter: { alignSelf: 'flex-end' },
});
