/*
 * Shows one product in full with its buying channels, and lets the user add it to the wishlist or
 * take it off. The product is loaded by the id from the route. A wishlist change goes out as an
 * action with a callback, which reports the outcome in a toaster and, on success, updates the
 * loaded record.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Scroll } from '@/components/layout/Scroll';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { setToaster } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { addToWishlist, removeFromWishlist, requestSingleProduct } from '../actions';
import { BuyingChannelsList } from '../components/BuyingChannelsList';
import { ProductDetailsBody } from '../components/ProductDetailsBody';

export default function MarketProductContainer({ route }: ScreenProps<'MarketProductContainer'>) {
  const { productId } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  // `edit` is taken out so that the rest can be spread into Loaded.
  const { edit, ...product } = useRecord(requestSingleProduct, { productId }, { reload: 'always' });

  // `liked` is the state wanted, not the present one. If adding fails, the key is 'add_fail' and
  // the record keeps its old value.
  const changeWishlist = (liked: boolean) => {
    const callback = (isDone: boolean) => {
      const key = `${liked ? 'add' : 'remove'}_${isDone ? 'success' : 'fail'}` as const;
      const title = t(`marketplace.wishlist.${key}`);
      dispatch(setToaster({ title, type: isDone ? 'SUCCESS' : 'FAIL' }));
      if (isDone) edit((before) => ({ ...before, liked }));
    };
    dispatch((liked ? addToWishlist : removeFromWishlist)({ productId, callback }));
  };
  // The channels may be null or empty. The `!!` turns a length of 0 into false, as React Native
  // cannot render a bare 0 outside a text.
  return (
    <Screen>
      <Loaded shape="cover" {...product}>
        {(found) => (
          <Scroll contentContainerStyle={styles.product}>
            <ProductDetailsBody product={found} onChangeWishlist={changeWishlist} />
            {!!found.buyingChannels?.length && (
              <BuyingChannelsList channels={found.buyingChannels} />
            )}
          </Scroll>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ product: { gap: 20, padding: 20 } });
