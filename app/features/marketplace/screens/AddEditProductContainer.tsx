/*
 * Loads what the product form needs and shows the form once it is there. The categories are needed
 * in both modes, the product only when the route carries an id. The form reads its product just
 * once, when it is mounted, so it is rendered inside the `Loaded` that supplies the product.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { requestAllCategories, requestSingleProduct } from '../actions';
import { ProductForm } from '../components/ProductForm';

export default function AddEditProductContainer({ route }: ScreenProps<'AddEditProductContainer'>) {
  const t = useTexts();
  // `params` is undefined when the screen was opened to make a new product.
  const productId = route.params?.productId;
  const categories = useList(requestAllCategories);
  // Without an id this passes `false` in place of parameters, as there is no product to request.
  const product = useRecord(requestSingleProduct, !!productId && { productId });
  return (
    <Screen title={t(`marketplace.add_edit_product.${productId ? 'edit' : 'add'}_title`)}>
      <Loaded shape="form" {...categories} value={categories.rows}>
        {(all) =>
          productId ? (
            <Loaded isForm {...product}>
              {(found) => <ProductForm categories={all} product={found} />}
            </Loaded>
          ) : (
            <ProductForm categories={all} />
          )
        }
      </Loaded>
    </Screen>
  );
}
