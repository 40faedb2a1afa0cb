import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import type { ListProps } from '@/components/lists/List';
import { Images } from '@/core/theme';

import type { MarketProduct } from '../types';
import { ProductCard } from './ProductCard';

const renderProduct = (product: MarketProduct) => <ProductCard product={product} />;

/** Products to look through; a tap opens one. */
export const ProductGrid = (props: Omit<ListProps<MarketProduct>, 'renderRow'>) => (
  <GridInfiniteList
    emptyPicture={Images.illustration.auction.empty_list}
    {...props}
    renderRow={renderProduct}
  />
);
