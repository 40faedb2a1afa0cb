import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';

import { FilterButton } from '@/components/filter/FilterButton';
import { Screen } from '@/components/layout/Screen';
import { showFilterView } from '@/core/app-actions';
import { useList } from '@/core/loaded';
import type { ScreenProps } from '@/core/navigation';
import { useTexts } from '@/i18n';

import { requestProducts } from '../actions';
import { ProductGrid } from '../components/ProductGrid';
import { SearchBar } from '../components/SearchBar';
import { CONDITION_CHIPS, LATEST, PRICE_ORDER_CHIPS, PUBLISH_ORDER_CHIPS } from '../orders';

const unfiltered = { order: LATEST, condition: '' };

export default function MarketCategoryContainer({ route }: ScreenProps<'MarketCategoryContainer'>) {
  const { categoryId, categoryName } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const [filter, setFilter] = useState(unfiltered);
  const products = useList(requestProducts, { category: categoryId, ...filter });
  const { order, condition } = filter;

  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        chipsList: [
          {
            name: t('general.condition'),
            chips: CONDITION_CHIPS,
            selectedChips: CONDITION_CHIPS.filter(({ id }) => id === condition),
            isRadio: true,
          },
        ],
        radioChipLists: [
          {
            sectionId: 'ORDER',
            selectedRadioChip: [...PRICE_ORDER_CHIPS, ...PUBLISH_ORDER_CHIPS].find(
              ({ id }) => id === order,
            ),
            chipsList: [
              { name: t('general.date'), chips: PUBLISH_ORDER_CHIPS },
              { name: t('general.price'), chips: PRICE_ORDER_CHIPS },
            ],
          },
        ],
        onApplyFilter: ({ selectedChipsArrays: [[chosen]], selectedRadioChips = [] }) =>
          setFilter({
            order: selectedRadioChips[0]?.selectedRadioChip?.id ?? LATEST,
            condition: chosen?.id ?? '',
          }),
        onResetFilter: () => setFilter(unfiltered),
      }),
    );

  return (
    <Screen title={categoryName}>
      <ProductGrid
        {...products}
        header={
          <View style={{}}>
            <SearchBar placeholder={t('marketplace.search.product')}>
              <FilterButton isActive={order !== LATEST || condition !== ''} onPress={openFilter} />
            </SearchBar>
          </View>
        }
        emptyText={t('marketplace.no_products_category')}
      />
    </Screen>
  );
}
