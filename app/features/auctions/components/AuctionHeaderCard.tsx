/*
 * Shows the top of an auction's page: its pictures, name, description, a share button, the current
 * amount and a countdown. Everything is derived from `auction` on each render, and the card keeps
 * no state of its own. The status decides both the label of the amount and which moment the
 * countdown runs to, while `onEnd` carries the countdown's signal back to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { ImageCarousel } from '@/components/pictures/ImageCarousel';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { useSharing } from '@/components/text/use-sharing';
import { msToTime, rupiah } from '@/core/format';
import { EnvConfig } from '@/core/settings';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { LABEL_TYPES } from '../labels';
import { auctionPicture } from '../pictures';
import type { AuctionDetail } from '../types';
import { AuctionFigure } from './AuctionFigure';
import { TimeRemaining } from './TimeRemaining';

interface Props {
  auction: AuctionDetail;
  /** Whether it has ended, and the winner is known. */
  isSettled: boolean;
  /**
   * Handed to both countdowns, so it can report that an upcoming auction begins as well as that a
   * running one ends.
   */
  onEnd: () => void;
}

export function AuctionHeaderCard({ auction, isSettled, onEnd }: Props) {
  const t = useTexts();
  const { share } = useSharing();
  const { id, name, description, image, additionalImages, category = '' } = auction;
  // An UPCOMING auction counts down to `startTime`, any other to `endTime`. The two countdowns
  // have different keys, so React mounts a new TimeRemaining when the status changes instead of
  // carrying over the state of the first.
  const { status, startingBid, highestBid, startTime, endTime } = auction;
  // Equal amounts are read as no bid yet: with both at 50,000 the label names the starting bid, at
  // 55,000 against 50,000 the highest one. A COMPLETED auction is labelled with the highest bid
  // even when they are equal.
  const hasNoBid = highestBid === startingBid && status !== 'COMPLETED';
  // The main image comes first. Null and missing entries are dropped, and an empty result leaves
  // out the whole carousel.
  const files = [image, ...(additionalImages ?? [])].filter((file) => file != null);
  // Encoding keeps the id a single path segment, even if it holds a slash or a question mark.
  const address = `${EnvConfig.WEB_BASE_URL}/en/auction/detail/${encodeURIComponent(id)}`;
  return (
    <View style={styles.auction}>
      {files.length > 0 && (
        <View style={styles.pictures}>
          <ImageCarousel
            label={name}
            data={files.map(auctionPicture)}
            showCount={false}
            {...LABEL_TYPES[category]}
          />
        </View>
      )}
      <Card style={styles.card}>
        <View style={styles.title}>
          <View style={styles.name}>
            <CardTitle>{name}</CardTitle>
          </View>
          <Button
            style={styles.share}
            onPress={() => share({ title: name, message: `${name}\n${address}` })}
          >
            Share
          </Button>
        </View>
        {!!description && <Caption>{description}</Caption>}
        <View style={styles.figures}>
          <AuctionFigure
            label={t(hasNoBid ? 'auction.starting_bid' : 'auction.highest_bid')}
            value={rupiah(highestBid)}
          />
          {status === 'UPCOMING' ? (
            <TimeRemaining
              key="start"
              label={t('auction.starts_in')}
              endTime={startTime}
              overText={msToTime(0)}
              onEnd={onEnd}
            />
          ) : (
            <TimeRemaining
              key="end"
              label={t('auction.time_remaining')}
              endTime={endTime}
              overText={t('general.closed')}
              isSettled={isSettled}
              onEnd={onEnd}
            />
          )}
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  auction: { gap: 12 },
  // The pictures are as wide as the screen, beyond the list's own margins.
  pictures: { marginHorizontal: -20 },
  card: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1 },
  share: { minHeight: 44, paddingHorizontal: 16 },
  figures: {
    gap: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
