/*
 * Shows one auction with its bidders, its winner once it is completed, and a bid button while it
 * is running. The auction and the bidders come from one paged request, the winner from a second
 * one that depends on the auction's status. When the time runs out, both are reloaded until the
 * result is settled. The bid panel opens over the screen and reads its figures from the same
 * record as the header.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Loaded } from '@/components/loading/Loaded';
import { shapes } from '@/components/loading/shapes';
import { CardTitle } from '@/components/text/CardTitle';
import { markStale } from '@/core/loading/data-version';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestAuction, requestWinner } from '../actions';
import { AuctionHeaderCard } from '../components/AuctionHeaderCard';
import { BidderRow } from '../components/BidderRow';
import { BidPanel } from '../components/BidPanel';
import { WinnerCard, winnerPlaceholder } from '../components/WinnerCard';
import { navigateToAuctionClaimSubmission } from '../routes';
import type { AuctionBidder } from '../types';

/**
 * Kept outside the component so that the list gets the same function on every render.
 */
const renderBidder = (bidder: AuctionBidder) => <BidderRow {...bidder} />;

/** A link may open another auction on this very screen. With the key, nothing of the old one stays. */
export default function AuctionContainer({ route: { params } }: ScreenProps<'AuctionContainer'>) {
  return <Auction key={params.id} id={params.id} />;
}

/**
 * Holds all state of one auction. It relies on being mounted anew for another id, as nothing here
 * resets `isBidding` or the list's position.
 */
function Auction({ id }: { id: string }) {
  const t = useTexts();
  const dispatch = useDispatch();
  // `head` is the auction itself and `total` the number of all bidders, not only of the loaded
  // rows. With 45 bidders, 20 a page, more can be asked for at 20 and 40 rows; at 45 `onMore` is
  // withheld.
  const { head: auction, total = 0, ...bidders } = useList(requestAuction, { id });
  // Both flags are false while the auction is loading and before it begins, so neither the winner
  // nor the bid button shows then.
  const isCompleted = auction?.status === 'COMPLETED';
  const isRunning = auction?.status === 'ONGOING';
  // Passing false instead of parameters holds the request back until the auction is known to be
  // completed.
  const winner = useRecord(requestWinner, isCompleted ? { id } : false);
  // The backend may take a moment to name the winner. Where nobody has bid, nobody has won.
  const isSettled = isCompleted && (total === 0 || !!winner.value?.winnerUserId);
  // Separate from `isRunning`: if the auction ends while the panel is open, the bar with the
  // button goes but the panel stays until it is closed.
  const [isBidding, setIsBidding] = useState(false);
  const list = useRef<{ showTop: () => void }>(null);

  // One pull refreshes the winner too, which the list's own `onReload` would leave out.
  const reload = () => {
    bidders.onReload();
    winner.onReload();
  };
  // Can run several times for one ending. The first call sees the auction as running; once the
  // reload brings another status, `isRunning` is false and the scrolling stops.
  const end = () => {
    // The list still shows this auction as running.
    markStale();
    // The winner stands at the top. Later, while the backend is asked again, the user may be reading the bidders.
    if (isRunning) list.current?.showTop();
    reload();
  };
  // The panel opens at once with the figures at hand. When the background request brings a higher
  // bid, the panel gets it through `highestBid`.
  const bid = () => {
    setIsBidding(true);
    // Somebody may have bid more meanwhile.
    dispatch(requestAuction({ id, inBackground: true }));
  };
  return (
    <Screen title={t('auction.title')}>
      <List
        {...bidders}
        ref={list}
        lined
        onReload={reload}
        onMore={bidders.rows?.length === total ? undefined : bidders.onMore}
        placeholder={shapes.cover}
        header={
          auction && (
            <View style={styles.header}>
              <AuctionHeaderCard auction={auction} isSettled={isSettled} onEnd={end} />
              {isCompleted && (
                <Loaded small {...winner} placeholder={total > 0 && winnerPlaceholder}>
                  {(found) =>
                    found.winnerUserId && (
                      <WinnerCard
                        winner={found}
                        onPressWinner={() => navigateToAuctionClaimSubmission({ id })}
                      />
                    )
                  }
                </Loaded>
              )}
              {!!bidders.rows?.length && <CardTitle>{t('auction.bidders')}</CardTitle>}
            </View>
          )
        }
        renderRow={renderBidder}
        emptyPicture={Images.illustration.auction.empty_list}
        emptyText={t(isCompleted ? 'auction.no_winners' : 'auction.no_bidders')}
      />
      {isRunning && (
        <BottomBar>
          <Button filled onPress={bid}>
            {t('auction.place_your_bid')}
          </Button>
        </BottomBar>
      )}
      {auction && isBidding && (
        <BidPanel
          id={id}
          highestBid={auction.highestBid ?? 0}
          multiplier={auction.multiplier || 1000}
          bidders={total}
          onClose={() => setIsBidding(false)}
        />
      )}
    </Screen>
  );
}

/**
 * Spaces the header card, the winner and the bidders' title alike.
 */
const styles = StyleSheet.create({ header: { gap: 20 } });
