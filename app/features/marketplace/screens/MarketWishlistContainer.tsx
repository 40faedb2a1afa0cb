/*
 * Lists the products on the user's wishlist, requested without parameters and with reload set to
 * 'always', and has its own text for an empty list.
 */
import { Screen } from '@/components/layout/Screen';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestWishlist } from '../actions';
import { ProductGrid } from '../components/ProductGrid';

export default function MarketWishlistContainer() {
  const t = useTexts();
  return (
    <Screen title={t('marketplace.wishlist.title')}>
      <ProductGrid
        {...useList(requestWishlist, {}, { reload: 'always' })}
        emptyText={t('marketplace.wishlist.empty')}
      />
    </Screen>
  );
}
