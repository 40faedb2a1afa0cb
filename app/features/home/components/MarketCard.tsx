/*
 * Shows a marketplace product as a slider card with its cover, name and price, and opens that
 * product by its id when pressed.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Typography';
import { rupiah } from '@/core/format';
import { navigateToMarketplaceProduct } from '@/core/navigation/destinations';
import { Colors, moderateScale } from '@/core/theme';

import type { LatestProduct } from '../types';
import { SliderCard } from './SliderCard';

export const MarketCard = ({ product: { id, name, price, cover } }: { product: LatestProduct }) => (
  <SliderCard picture={cover} onPress={() => navigateToMarketplaceProduct({ productId: id })}>
    <Text weight="bold" numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    <Text numberOfLines={1} style={styles.price}>
      {rupiah(price)}
    </Text>
  </SliderCard>
);

/**
 * The name has a fixed height, so prices line up across cards whether a name takes one line or
 * two.
 */
const styles = StyleSheet.create({
  name: { height: moderateScale(32) },
  price: { marginTop: 6, color: Colors.TEXT_ASH },
});
