/*
 * Holds the fields of one product in local state, filled from an existing product or left empty,
 * and sends them to the store as a single draft. Typing and picking change only this state until
 * the button is pressed. `submit` then checks that the form is complete, checks the addresses of
 * the buying channels, and dispatches the draft with the product's id, if there is one. The
 * callback sent along shows the success message and closes the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { TagsCreator } from '@/components/fields/TagsCreator';
import { useTags } from '@/components/fields/use-tags';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { TagsView } from '@/components/text/TagsView';
import { rupiahDigits } from '@/core/format';
import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster } from '@/core/overlay-actions';
import { regexDigits, validateURL } from '@/core/validations';
import { useTexts } from '@/i18n';

import { requestToAddUpdateProduct } from '../actions';
import { isFilled, markWrongAddresses, rowsOf } from '../channel-rows';
import type { MarketCategory, ProductDetail, ProductDraft } from '../types';
import { BuyingChannelsEditor } from './BuyingChannelsEditor';
import { ProductPhotos } from './ProductPhotos';

interface Props {
  categories: MarketCategory[];
  /** The product to change. Without it a new one is made. */
  product?: ProductDetail;
}

/**
 * The form cannot be submitted while `tags.isTooMany` is set.
 */
const MOST_TAGS = 5;
/** The backend takes them in one text, separated by commas. */
const addSeveral = (tags: string[], typed: string) => [
  ...tags,
  ...typed.split(',').flatMap((tag) => tag.trim() || []),
];
/** A number cannot hold longer prices exactly. */
const MOST_DIGITS = 15;

/**
 * `product` only gives the first values of the state. If it arrived or changed after the form was
 * mounted, the fields would not follow, so the caller must mount the form with the product at
 * hand.
 */
export function ProductForm({ categories, product }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const [photos, setPhotos] = useState<ProductDraft['photos']>(product?.images ?? []);
  const [name, setName] = useState(product?.name ?? '');
  const [categoryId, setCategoryId] = useState(product?.category?.id);
  const [conditionId, setConditionId] = useState(product?.condition);
  const [description, setDescription] = useState(product?.description ?? '');
  // Kept as text, because the field edits text: a price of 95000 starts as "95000" and a missing
  // one as "".
  const [price, setPrice] = useState(String(product?.price ?? ''));
  // With the tag "a" present, typing "b, ,c" makes `addSeveral` return "a", "b", "c": the blank
  // piece becomes an empty list, which `flatMap` drops. It does not remove duplicates.
  const tags = useTags({ most: MOST_TAGS, first: product?.tags, read: addSeveral });
  // Passed as a function, so that `rowsOf` runs only for the first render.
  const [rows, setRows] = useState(() => rowsOf(product?.buyingChannels));

  const conditions = [
    { id: 'NEW', name: t('marketplace.add_edit_product.new') },
    { id: 'USED', name: t('marketplace.add_edit_product.pre_owned') },
  ];
  // Only the id is in the state; the name shown comes from the list. An id that the list lacks
  // gives undefined, which empties the dropdown and keeps the button disabled until the user picks
  // again.
  const category = categories.find(({ id }) => id === categoryId);
  const condition = conditions.find(({ id }) => id === conditionId);
  // This may be an empty string instead of false, so use it only as a condition. A name or
  // description of nothing but spaces does not count. `every` is true for an empty list, so having
  // no rows does not block the form.
  const isReady =
    photos.length > 0 &&
    name.trim() &&
    description.trim() &&
    regexDigits.test(price) &&
    tags.all.length > 0 &&
    !tags.isTooMany &&
    rows.every(isFilled);

  // Text with more than 15 digits is ignored as a whole and the old price stays. The largest
  // price, 999,999,999,999,999, is below the greatest integer that a JavaScript number holds
  // exactly, 9,007,199,254,740,991.
  const typePrice = (text: string) => {
    const digits = rupiahDigits(text);
    if (digits.length <= MOST_DIGITS) setPrice(digits);
  };
  // The key depends on the mode: `update_item_success` with a product, `add_item_success` without.
  const tellSuccess = () => {
    const title = t(`marketplace.add_edit_product.${product ? 'update' : 'add'}_item_success`);
    dispatch(setToaster({ title, type: 'SUCCESS' }));
    close();
  };
  const submit = () => {
    // The button is disabled under the same condition. The check here also tells TypeScript that
    // `category` and `condition` are defined below.
    if (!isReady || !category || !condition) return;
    // Addresses are checked here and not in `isReady`, so the button can be pressed with a wrong
    // one, and the user then learns which rows to correct. Nothing is sent in that case.
    if (!rows.every(({ url }) => validateURL(url))) {
      setRows(markWrongAddresses);
      const title = t('marketplace.add_edit_product.invalid_url');
      return dispatch(setToaster({ title, type: 'FAIL' }));
    }
    // `flatMap` leaves out rows without a channel and narrows the type in the same step. Only the
    // channel's id and the address go into the draft.
    const channels = rows.flatMap(({ channel, url }) => (channel ? { id: channel.id, url } : []));
    const chosen = { category: category.id, condition: condition.id };
    const draft = { photos, name, description, price, tags: tags.all, channels, ...chosen };
    // For a new product the id is undefined. The form stays open until the callback runs, so the
    // input is still there after a failure.
    dispatch(requestToAddUpdateProduct({ id: product?.id, draft, callback: tellSuccess }));
  };

  return (
    <Form
      footer={
        <Button filled disabled={!isReady || !category || !condition} onPress={submit}>
          {product
            ? t('marketplace.add_edit_product.update_product')
            : t('marketplace.manage_product.add_new_product')}
        </Button>
      }
    >
      <CardTitle>{t('marketplace.add_edit_product.product_details')}</CardTitle>
      <Field label={t('marketplace.add_edit_product.product_photos')} required>
        <ProductPhotos photos={photos} onChange={setPhotos} />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_name')} required>
        <CustomTextInput
          value={name}
          onChangeText={setName}
          maxLength={100}
          placeholder={t('components.type_here')}
        />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_category')} required>
        <CustomDropdown
          data={categories}
          value={category?.name}
          onValueChange={({ id }) => setCategoryId(id)}
          placeholderText={t('marketplace.add_edit_product.pick_category')}
        />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_condition')} required>
        <CustomDropdown
          data={conditions}
          value={condition?.name}
          onValueChange={({ id }) => setConditionId(id)}
          placeholderText={t('marketplace.add_edit_product.pick_condition')}
        />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_description')} required>
        <CustomTextArea
          value={description}
          onChangeText={setDescription}
          maxLength={300}
          placeholder={t('marketplace.add_edit_product.describe')}
        />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_price')} required>
        <CustomTextInput
          value={price}
          onChangeText={typePrice}
          regexExpression={regexDigits}
          keyboardType="number-pad"
          placeholder={t('marketplace.add_edit_product.price_examples')}
        />
      </Field>
      <Field label={t('marketplace.add_edit_product.product_tag')} required>
        <View style={styles.tags}>
          <TagsCreator
            {...tags.creator}
            placeholder={t('components.type_here')}
            hint={t('coaching_and_mentoring.create_update_mentor_profile.choose_tags')}
          />
          {tags.added.length > 0 && <TagsView tags={tags.added} onRemoveTag={tags.remove} />}
        </View>
      </Field>
      <Divider />
      <BuyingChannelsEditor rows={rows} onChange={setRows} />
    </Form>
  );
}

const styles = StyleSheet.create({ tags: { gap: 12 } });
