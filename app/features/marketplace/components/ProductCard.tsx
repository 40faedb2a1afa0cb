/*
 * Draws one product with its picture, name, price, condition and likes, for buyers and for the
 * seller alike. The handlers that are passed decide which of the two it is: without them it is a
 * plain link to the product, and with them a strip of actions is added. The card changes nothing
 * itself, so a new state shows only when the parent passes a changed product.
 */
import { Image, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { ToggleSwitch } from '@/components/fields/ToggleSwitch';
import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Tag } from '@/components/text/Tag';
import { Caption, Text } from '@/components/text/Typography';
import { rupiah, toTitleCase, wordsOf } from '@/core/format';
import { navigateToMarketplaceProduct } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { MarketProduct } from '../types';

interface Props {
  product: MarketProduct;
  /** Each shows a button. Used for the seller's own products. */
  onEdit?: () => void;
  onToggle?: (active: boolean) => void;
  /**
   * Called right at the tap. The card does not ask for confirmation, so that is up to the parent.
   */
  onDelete?: () => void;
}

/** A product in a grid with two columns. */
export function ProductCard({ product, onEdit, onToggle, onDelete }: Props) {
  const t = useTexts();
  const { id, name, price, cover, condition, likes, active } = product;
  // Used only for being truthy. With no handler at all, the card gets no actions, and the strip
  // with its top line is not drawn.
  const hasActions = onEdit || onToggle || onDelete;
  // A product that is switched off gets no press handler, so its page cannot be opened from here,
  // not even by its seller, whose action buttons still work. Likes are shown from 0 upwards; null,
  // undefined and negative counts are hidden. An empty condition gives no tag.
  return (
    <Card
      style={styles.card}
      onPress={active ? () => navigateToMarketplaceProduct({ productId: id }) : undefined}
      actions={
        hasActions && (
          <View style={styles.actions}>
            {onEdit && (
              <IconButton
                label={wordsOf(t('marketplace.add_edit_product.edit_title'), name)}
                icon={Images.icons.general.ic_edit}
                color={Colors.PRIMARY_COLOR}
                onPress={onEdit}
              />
            )}
            {onToggle && <ToggleSwitch label={name} toggle={active} toggleStatus={onToggle} />}
            {onDelete && (
              <IconButton
                label={wordsOf(t('general.delete'), name)}
                icon={Images.icons.general.ic_trash}
                color={Colors.ERROR_RED_COLOR}
                onPress={onDelete}
              />
            )}
          </View>
        )
      }
    >
      <View style={styles.picture}>
        <Picture source={cover} placeholder={Images.place_holders.general.image} fit="cover" />
        {/* The seller has switched it off. On their own card the switch shows that. */}
        {!active && !onToggle && (
          <Text weight="bold" style={styles.closed}>
            {t('general.closed')}
          </Text>
        )}
      </View>
      <View style={styles.texts}>
        <Caption numberOfLines={2}>{name}</Caption>
        <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
          {rupiah(price)}
        </Caption>
      </View>
      <View style={styles.line}>
        {!!condition && <Tag name={toTitleCase(condition)} />}
        {likes != null && likes >= 0 && (
          <View style={styles.likes}>
            <Image source={Images.icons.marketPlace.heart} style={styles.heart} />
            <Text color={Colors.TEXT_ASH}>
              {likes} {t('general.likes')}
            </Text>
          </View>
        )}
      </View>
    </Card>
  );
}

/**
 * The texts take up the spare height of the card, so in a row of cards stretched to the same
 * height the bottom lines stay level even if one name needs two lines and the other one. The
 * closed label hides its overflow because iOS otherwise does not round the background of a text.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: 10, padding: 10 },
  picture: { width: '100%', height: 110, overflow: 'hidden', borderRadius: 16 },
  closed: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    color: Colors.TEXT_WHITE_COLOR,
    backgroundColor: Colors.TEXT_ASH,
  },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: 2 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
  },
  likes: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  heart: { width: 16, height: 16, resizeMode: 'contain', tintColor: Colors.TEXT_ASH },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
});
