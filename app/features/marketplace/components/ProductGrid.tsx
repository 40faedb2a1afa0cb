/*
 * Fills the shared infinite grid with product cards. A caller's props may replace the empty
 * picture, but not the row renderer, which is set after them.
 */
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import type { ListProps } from '@/components/lists/List';
import { Images } from '@/core/theme';

import type { MarketProduct } from '../types';
import { ProductCard } from './ProductCard';

/**
 * Outside the component, so the list receives the same function on each render.
 */
const renderProduct = (product: MarketProduct) => <ProductCard product={product} />;

/** A tap on a product opens it. */
export const ProductGrid = (props: Omit<ListProps<MarketProduct>, 'renderRow'>) => (
  <GridInfiniteList
    emptyPicture={Images.illustration.auction.empty_list}
    {...props}
    renderRow={renderProduct}
  />
);
