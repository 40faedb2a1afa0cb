/*
 * Lays out the page of one product from top to bottom: photos, name with price and heart, facts,
 * description and seller. It only reads the product, and the parts whose data is missing are left
 * out together with their headings. Two ways lead out of it: the heart reports the wanted state to
 * the parent, and the seller's card opens the list of that seller's products.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pressedState } from '@/components/buttons/chosen';
import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { ImageCarousel } from '@/components/pictures/ImageCarousel';
import { CardTitle } from '@/components/text/CardTitle';
import { shownDay } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { ReadMore } from '@/components/text/ReadMore';
import { SubHeading, Subtitle, Title } from '@/components/text/Typography';
import { rupiah } from '@/core/format';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToMarketplaceSellerProducts } from '../routes';
import type { ProductDetail } from '../types';
import { SellerCard } from './SellerCard';

interface Props {
  product: ProductDetail;
  /**
   * Gets the state the user wants, not the present one. The heart follows product.liked, so it
   * changes only once the parent passes an updated product.
   */
  onChangeWishlist: (liked: boolean) => void;
}

/**
 * The parts are returned in a fragment, so the space between them comes from the layout of the
 * parent.
 */
export function ProductDetailsBody({ product, onChangeWishlist }: Props) {
  const t = useTexts();
  const { name, price, liked, condition, category, createdAt, description, seller } = product;
  const { heart, heart_filled } = Images.icons.marketPlace;
  // The number of photos is turned into a boolean, because a bare 0 would be rendered as text
  // outside a Text, which React Native does not allow. A missing or empty category name becomes
  // "N/A", and the date is formatted only if there is one. An undefined liked counts as not liked,
  // so the first tap asks for true.
  return (
    <>
      {!!product.images?.length && (
        <View style={styles.photos}>
          <ImageCarousel label={name} data={product.images.map(({ path }) => path)} />
        </View>
      )}
      <View style={styles.heading}>
        <View style={styles.words}>
          <Title role="heading" level={1} weight="bold">
            {name}
          </Title>
          <SubHeading weight="bold" color={Colors.PRIMARY_COLOR}>
            {rupiah(price)}
          </SubHeading>
        </View>
        <Tappable
          aria-label={t('marketplace.wishlist.title')}
          {...pressedState(!!liked)}
          onPress={() => onChangeWishlist(!liked)}
          style={styles.heart}
        >
          <Image source={liked ? heart_filled : heart} style={styles.icon} />
        </Tappable>
      </View>
      <Card style={styles.card}>
        <CardTitle>{t('marketplace.add_edit_product.product_details')}</CardTitle>
        <Facts
          lines={[
            [
              { label: 'Condition', value: condition },
              { label: 'Category', value: category?.name || 'N/A' },
            ],
            [{ label: 'Date Added', value: createdAt && shownDay(createdAt) }],
          ]}
        />
      </Card>
      {!!description && (
        <View style={styles.part}>
          <Subtitle role="heading" weight="bold">
            {t('marketplace.description')}
          </Subtitle>
          <ReadMore characters={100}>{description}</ReadMore>
        </View>
      )}
      {seller && (
        <View style={styles.part}>
          <Subtitle role="heading" weight="bold">
            {t('marketplace.seller.title')}
          </Subtitle>
          <SellerCard
            seller={seller}
            product={name}
            onPress={() => navigateToMarketplaceSellerProducts({ seller })}
          />
        </View>
      )}
    </>
  );
}

/**
 * The negative margin lets the photos reach 20 points past the content on both sides, which brings
 * them to the edges in a parent with a padding of 20. The words take the remaining width, so a
 * long name wraps instead of pushing the heart out. The heart's radius is half of its 48 points,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  photos: { marginHorizontal: -20 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 4 },
  heart: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  card: { gap: 12 },
  part: { gap: 8 },
});
