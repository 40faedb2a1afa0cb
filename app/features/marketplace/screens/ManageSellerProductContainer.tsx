/*
 * Lists the seller's products with a search field, and lets the seller add, edit, switch or delete
 * them. Deleting and switching take the same path: the card calls a handler, the handler opens an
 * alert, and the confirming button dispatches the action with a callback. The callback shows a
 * message, corrects the rows on the screen and reloads the list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { SearchTextInput } from '@/components/fields/SearchTextInput';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { useList } from '@/core/loading/loaded';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import {
  changeConditionSellerProduct,
  deleteSellerProduct,
  requestSellerProducts,
} from '../actions';
import { ProductCard } from '../components/ProductCard';
import { navigateToAddEditProduct } from '../routes';
import type { MarketProduct } from '../types';

export default function ManageSellerProductContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  // The focus effect that clears this needs its `useCallback` with no dependencies. With a new
  // function on each render it would run again after each letter and wipe what was typed.
  const [keyword, setKeyword] = useState('');
  // `editRows` is taken out, so that the remaining object can be spread into the list. The keyword
  // is part of the request, so a new keyword means another list.
  const { editRows, ...products } = useList(
    requestSellerProducts,
    { keyword },
    { reload: 'always' },
  );
  // Taken out for the hooks below. `products` is a new object on each render, and depending on it
  // would renew the handlers each time.
  const { onReload } = products;
  // Cleared when the user comes back: a product they have just renamed may not match the search.
  useFocusEffect(useCallback(() => setKeyword(''), []));

  const askToDelete = useCallback(
    ({ id }: MarketProduct) => {
      // Keeps the `id` of the product that was asked about, even if the list changes while the
      // alert is open.
      const callback = () => {
        const title = t('marketplace.manage_product.delete_item_success');
        dispatch(setToaster({ title, type: 'SUCCESS' }));
        // Removed at once: until the list has reloaded, the user could delete it again.
        editRows((rows) => rows.filter((row) => row.id !== id));
        // The edit above changes only the rows on the screen; the reload brings them in line with
        // the backend.
        onReload();
      };
      dispatch(
        showCustomAlert({
          type: 'MARKETPLACE_POPUP',
          title: t('marketplace.manage_product.delete_item_message'),
          primaryButtonTitle: t('general.cancel'),
          secondaryButtonTitle: t('marketplace.manage_product.delete_confirm'),
          secondaryActs: true,
          deleteButton: true,
          // Deleting is the secondary button and cancelling the primary one. In `askToChange` it
          // is the other way round, so the action hangs on the primary button there.
          onPressSecondaryButton: () => dispatch(deleteSellerProduct({ id, callback })),
        }),
      );
    },
    [t, dispatch, editRows, onReload],
  );

  const askToChange = useCallback(
    ({ id }: MarketProduct, active: boolean) => {
      const callback = () => {
        const title = t('marketplace.manage_product.update_item_success');
        dispatch(setToaster({ title, type: 'SUCCESS' }));
        // Only the matching row is copied with the new value; the others stay the same objects.
        // The card thus shows the new state without waiting for the reload.
        editRows((rows) => rows.map((row) => (row.id === id ? { ...row, active } : row)));
        onReload();
      };
      // `active` is the state that the user wants, not the present one: true becomes "activate".
      // `as const` keeps the words as literal types instead of plain strings.
      const change = { id, active: active ? 'activate' : 'deactivate', callback } as const;
      dispatch(
        showCustomAlert({
          type: 'MARKETPLACE_POPUP',
          title: t('marketplace.manage_product.change_condition'),
          body: t('marketplace.manage_product.change_condition_message'),
          primaryButtonTitle: t('general.yes'),
          secondaryButtonTitle: t('general.no'),
          onPressPrimaryButton: () => dispatch(changeConditionSellerProduct(change)),
        }),
      );
    },
    [t, dispatch, editRows, onReload],
  );

  // Changes only when one of the two handlers does, so typing in the search field does not by
  // itself give the list a new renderer.
  const renderProduct = useCallback(
    (product: MarketProduct) => (
      <ProductCard
        product={product}
        onEdit={() => navigateToAddEditProduct({ productId: product.id })}
        onToggle={(active) => askToChange(product, active)}
        onDelete={() => askToDelete(product)}
      />
    ),
    [askToChange, askToDelete],
  );

  // A keyword of only spaces counts as no search, so an empty list then says that there are no
  // products to sell.
  return (
    <Screen title={t('marketplace.manage_product.title')}>
      <GridInfiniteList
        {...products}
        renderRow={renderProduct}
        header={
          <SearchTextInput
            value={keyword}
            onChangeText={setKeyword}
            placeholderText={t('marketplace.search.product')}
          />
        }
        emptyPicture={Images.illustration.market_place.manage_product_empty_list}
        emptyText={t(
          keyword.trim()
            ? 'marketplace.no_products_search'
            : 'marketplace.manage_product.no_products_to_sell',
        )}
      />
      <BottomBar>
        <Button filled onPress={() => navigateToAddEditProduct()}>
          {t('marketplace.manage_product.add_new_product')}
        </Button>
      </BottomBar>
    </Screen>
  );
}
