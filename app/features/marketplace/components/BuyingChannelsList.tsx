/*
 * Shows the shops of a product as a wrapping row of picture links that open the seller's address
 * for each. An entry without a shop is left out, and one without an address keeps its picture but
 * cannot be tapped. The pictures come from the backend by shop id, which is encoded because it
 * becomes part of the path.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Picture } from '@/components/pictures/Picture';
import { Caption, Subtitle } from '@/components/text/Typography';
import { openURL } from '@/core/navigation/open-address';
import { EnvConfig } from '@/core/settings';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ProductBuyingChannel } from '../types';

/** Sellers may leave out "https://". */
const withScheme = (typed: string) => {
  // Trimmed first, because the pattern below looks for the scheme at the very start.
  const address = typed.trim();
  return /^[a-z][a-z\d+.-]*:\/\//i.test(address) ? address : `https://${address}`;
};

/** The other shops where the seller offers the product. */
export function BuyingChannelsList({ channels }: { channels: ProductBuyingChannel[] }) {
  const t = useTexts();
  return (
    <View style={styles.channels}>
      <Subtitle role="heading" weight="bold">
        {t('marketplace.buying_channels')}
      </Subtitle>
      <Caption>{t('marketplace.buying_channels_description')}:</Caption>
      <View style={styles.icons}>
        {channels.map(
          ({ buyingChannel, url }, at) =>
            buyingChannel && (
              <Tappable
                key={at}
                role="link"
                aria-label={buyingChannel.name}
                disabled={!url}
                onPress={() => url && openURL(withScheme(url))}
                style={styles.icon}
              >
                <Picture
                  source={`${EnvConfig.BASE_URL}/emarket/image/buying-channel/${encodeURIComponent(buyingChannel.id)}`}
                />
              </Tappable>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  channels: { gap: 12 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  icon: {
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
