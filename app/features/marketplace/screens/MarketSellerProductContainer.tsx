/*
 * Shows a seller's card above the products they offer. The seller comes whole with the route, so
 * the card needs no request, and only the products are loaded, by the seller's id.
 */
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Subtitle } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { requestOtherSellerProducts } from '../actions';
import { ProductGrid } from '../components/ProductGrid';
import { SellerCard } from '../components/SellerCard';

export default function MarketSellerProductContainer({
  route,
}: ScreenProps<'MarketSellerProductContainer'>) {
  const { seller } = route.params;
  const t = useTexts();
  // `useList` is a hook although it is called within the JSX, so this must not move behind a
  // condition or an early return.
  return (
    <Screen name={seller.name}>
      <ProductGrid
        {...useList(requestOtherSellerProducts, { sellerId: seller.id }, { reload: 'always' })}
        header={
          <View style={styles.header}>
            <SellerCard seller={seller} />
            <Subtitle role="heading" weight="bold">
              {t('general.products')}
            </Subtitle>
          </View>
        }
        emptyText={t('marketplace.no_products_search')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ header: { gap: 20 } });
