/*
 * Shows one auction as a slider card with its picture, name and a category label laid over the
 * corner. The category selects the label's text and colours, while the status alone decides
 * whether a tap opens the auction.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Typography';
import { navigateToAuction } from '@/core/navigation/destinations';
import { EnvConfig } from '@/core/settings';
import { Colors, moderateScale } from '@/core/theme';
import { LABEL_TYPES } from '@/features/auctions/public';

import type { LatestAuction } from '../types';
import { SliderCard } from './SliderCard';

/**
 * Keeps a card readable when its category is missing or has no entry in `LABEL_TYPES`.
 */
const unknown = {
  labelText: 'NOT FOUND',
  labelTextColor: Colors.TEXT_WHITE_COLOR,
  labelBackgroundColor: Colors.PRIMARY_COLOR,
};

export function AuctionCard({ auction }: { auction: LatestAuction }) {
  const { id, name, image, category = '', status } = auction;
  // A missing category becomes an empty string first, so the lookup always has a text key.
  const { labelText, labelTextColor, labelBackgroundColor } = LABEL_TYPES[category] ?? unknown;
  // Before it begins, an auction may have no status.
  const canOpen = status === 'ONGOING' || status === 'COMPLETED';
  const look = { color: labelTextColor, backgroundColor: labelBackgroundColor };
  return (
    <SliderCard
      picture={image && `${EnvConfig.BASE_URL}/auction/image/${encodeURIComponent(image)}`}
      label={
        <Text weight="bold" style={[styles.label, look]}>
          {labelText}
        </Text>
      }
      onPress={canOpen ? () => navigateToAuction({ id }) : undefined}
    >
      <Text weight="bold" numberOfLines={3} style={styles.name}>
        {name}
      </Text>
    </SliderCard>
  );
}

/**
 * The name has a fixed height, so cards with one line and with three stay equally tall.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 9,
    left: 9,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 11,
  },
  name: { height: moderateScale(48) },
});
