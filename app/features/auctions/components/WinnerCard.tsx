/*
 * Shows who won an auction, in a card whose right side depends on the viewer. A winner who has not
 * sent the claim yet gets a claim pill and a pressable card; other viewers get the winning amount
 * and a card that does nothing. A matching placeholder is exported for the time of loading.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Chevron } from '@/components/pictures/Chevron';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { AuctionWinner } from '../types';
import { ShortAmount } from './ShortAmount';

interface Props {
  winner: AuctionWinner;
  /**
   * Called only while the claim is open; otherwise the card gets no press handler.
   */
  onPressWinner: () => void;
}

/** Opens the winner's claim form, until the claim has been sent. */
export function WinnerCard({ winner, onPressWinner }: Props) {
  const t = useTexts();
  const { winnerUserId = '', name, winnerBidAmount, isWinner, isSubmitted } = winner;
  // Both flags are optional, and a missing `isWinner` counts as false. With `isWinner` true and
  // `isSubmitted` true the winner sees the amount again, like everybody else.
  const canClaim = !!isWinner && !isSubmitted;
  return (
    <View style={styles.winner}>
      <CardTitle>{t('general.winner')}</CardTitle>
      <Card onPress={canClaim ? onPressWinner : undefined}>
        <PersonRow id={winnerUserId} name={name ?? 'N/A'}>
          {canClaim ? (
            <View style={styles.claim}>
              <Caption weight="bold" color={Colors.TEXT_WHITE_COLOR}>
                Claim
              </Caption>
              <Chevron to="right" size={12} color={Colors.TEXT_WHITE_COLOR} />
            </View>
          ) : (
            <ShortAmount>{winnerBidAmount}</ShortAmount>
          )}
        </PersonRow>
      </Card>
    </View>
  );
}

/**
 * `row` serves only the placeholder, where it stands in for the height of the person's row.
 */
const styles = StyleSheet.create({
  winner: { gap: 12 },
  row: { height: 44 },
  claim: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 25,
    backgroundColor: Colors.PRIMARY_COLOR,
  },
});

/**
 * An element rather than a component: it takes no props, so one instance made at load time is
 * enough.
 */
export const winnerPlaceholder = (
  <SkeletonLoader>
    <View style={styles.winner}>
      Title
      <Card>
        <View style={styles.row} />
      </Card>
    </View>
  </SkeletonLoader>
);
