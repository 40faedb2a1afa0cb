/*
 * The entry screen of the marketplace: a short list of products that can be ordered by price and
 * narrowed to a category, with header buttons to the wishlist and the user's own seller profile.
 * The filter state feeds the product request, while a second request loads the categories, which
 * serve as the chips of the filter view. Applying the filter there calls back into the state, and
 * the list then asks with the new parameters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Subtitle } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { showFilterView } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestAllCategories, requestProducts } from '../actions';
import { FilterIcon } from '../components/FilterIcon';
import { ProductGrid } from '../components/ProductGrid';
import { SearchBar } from '../components/SearchBar';
import { LATEST, PRICE_ORDER_CHIPS } from '../orders';
import { navigateToMarketplaceWishlist, navigateToSellerProfile } from '../routes';
import type { ProductFilter } from '../types';
import { useSellerTerms } from '../use-seller-terms';

/**
 * Without a category the products of all categories are asked for. The type is needed: inferred
 * from this value alone, the state would have no `category` to read or set.
 */
const unfiltered: ProductFilter = { order: LATEST };

export default function MarketHomeContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const [filter, setFilter] = useState(unfiltered);
  // Five products a page instead of the usual ten. `pageSize` comes after the spread, so it holds
  // whatever the filter contains.
  const products = useList(requestProducts, { ...filter, pageSize: 5 });
  // Empty until the categories have arrived. The filter can be opened before that, and its
  // category section then has no chips.
  const categories = useList(requestAllCategories).rows ?? [];
  // Called for its effect alone: it may show the reminder about the seller terms over this screen.
  useSellerTerms();

  // The filter view works with lists, so the single values are wrapped. No category becomes an
  // empty list, not a list holding undefined.
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        sections: [
          {
            id: 'order',
            name: t('marketplace.add_edit_product.pick_price'),
            chips: PRICE_ORDER_CHIPS,
            isRadio: true,
          },
          {
            id: 'category',
            name: t('marketplace.add_edit_product.pick_category'),
            chips: categories,
            isRadio: true,
          },
        ],
        chosen: { order: [filter.order], category: filter.category ? [filter.category] : [] },
        // The first entry of each list is taken. With { order: [], category: ['home'] } the filter
        // becomes LATEST and 'home'; without a category it is undefined again, which means all.
        onApplyFilter: ({ chosen }) =>
          setFilter({ order: chosen.order?.[0] ?? LATEST, category: chosen.category?.[0] }),
        onResetFilter: () => setFilter(unfiltered),
      }),
    );

  return (
    <Screen
      title={t('marketplace.title')}
      rightButtonText={t('marketplace.wishlist.title')}
      rightButtonImage={Images.icons.marketPlace.heart}
      onPressRightButton={() => navigateToMarketplaceWishlist()}
      rightSecondaryButtonText={t('general.my_profile')}
      rightSecondaryButtonImage={Images.icons.marketPlace.profile}
      onPressRightSecondaryButton={() => navigateToSellerProfile()}
    >
      <ProductGrid
        {...products}
        header={
          <View style={styles.header}>
            <SearchBar
              placeholder={`${t('marketplace.search.product')} / ${t('marketplace.seller.title')}`}
            >
              <FilterIcon
                isActive={filter.order !== LATEST || !!filter.category}
                onPress={openFilter}
              />
            </SearchBar>
            <Subtitle role="heading" weight="bold">
              {t('marketplace.latest_products')}
            </Subtitle>
          </View>
        }
        emptyText={t('marketplace.no_products_search')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ header: { gap: 20 } });
