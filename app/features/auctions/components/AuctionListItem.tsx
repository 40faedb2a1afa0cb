/*
 * Shows one auction of a list as a card with picture, category label, amount and badge.
 * AuctionListItem settles the status and picks a path: a running auction goes through
 * RunningAuction, which follows the clock and works out the time left, while others go straight to
 * AuctionCard. Both paths end in the same card, which passes the time on to the badge and opens
 * the auction's page only when it is told it may.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { momentOf } from '@/components/text/dates';
import { Caption, Subtitle, Text } from '@/components/text/Typography';
import { rupiah } from '@/core/format';
import { navigateToAuction } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { LABEL_TYPES } from '../labels';
import { auctionPicture } from '../pictures';
import type { AuctionSummary } from '../types';
import { AuctionBadge } from './AuctionBadge';

interface Props {
  auction: AuctionSummary;
}

/**
 * A missing status counts as UPCOMING. It is put back into the object so that the card and the
 * badge see the same default.
 */
export function AuctionListItem({ auction: { status = 'UPCOMING', ...rest } }: Props) {
  const auction = { ...rest, status };
  return status === 'ONGOING' ? (
    <RunningAuction auction={auction} />
  ) : (
    <AuctionCard auction={auction} canOpen={status === 'COMPLETED'} />
  );
}

/** Only running auctions are redrawn every second. */
function RunningAuction({ auction }: Props) {
  // Milliseconds from the clock's time to the end, negative once the end has passed. From 0 on the
  // card can no longer be pressed, even while the status still says ONGOING.
  const timeLeft = momentOf(auction.endTime).diff(useTime());
  return <AuctionCard auction={auction} timeLeft={timeLeft} canOpen={timeLeft > 0} />;
}

interface CardProps extends Props {
  /**
   * Left out for auctions that are not running; the badge then falls back to 0 and does not show
   * it.
   */
  timeLeft?: number;
  /**
   * True for completed auctions and for running ones with time left, false for upcoming ones.
   */
  canOpen: boolean;
}

function AuctionCard({ auction, timeLeft, canOpen }: CardProps) {
  const t = useTexts();
  const { id, name, image, category = '', status, startingBid, highestBid } = auction;
  // A category without an entry gives undefined, and the picture then carries no label.
  const label = LABEL_TYPES[category];
  const isUpcoming = status === 'UPCOMING';
  // An upcoming auction always shows its starting amount. A running one counts as without bids
  // while both amounts are equal, and a completed one is always labelled with the highest bid.
  const hasNoBid = isUpcoming || (status === 'ONGOING' && highestBid === startingBid);
  return (
    <Card style={styles.card} onPress={canOpen ? () => navigateToAuction({ id }) : undefined}>
      <View style={styles.picture}>
        <Picture
          source={image && auctionPicture(image)}
          placeholder={Images.place_holders.general.image}
          fit="cover"
        />
        {label && (
          <Text
            weight="bold"
            style={[
              styles.label,
              { color: label.labelTextColor, backgroundColor: label.labelBackgroundColor },
            ]}
          >
            {label.labelText}
          </Text>
        )}
      </View>
      <View style={styles.texts}>
        <Subtitle weight="bold" numberOfLines={2} color={Colors.PRIMARY_COLOR}>
          {name}
        </Subtitle>
        <View style={styles.line}>
          <View>
            <Text color={Colors.TEXT_ASH}>
              {t(hasNoBid ? 'auction.starting_amount' : 'auction.highest_bid')}
            </Text>
            <Caption weight="bold">{rupiah(isUpcoming ? startingBid : highestBid)}</Caption>
          </View>
          <AuctionBadge auction={auction} timeLeft={timeLeft} />
        </View>
      </View>
    </Card>
  );
}

/**
 * Without padding the picture reaches the card's edges, and the hidden overflow clips it to the
 * card's outline. The texts bring their own padding instead.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  picture: { width: '100%', height: 150 },
  label: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
  },
  texts: { gap: 8, padding: 16 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
  },
});
