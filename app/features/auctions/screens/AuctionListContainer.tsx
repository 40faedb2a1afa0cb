/*
 * Shows the auctions in tabs by category, with a filter for their order, and opens a single
 * auction when a link asks for it. The categories are loaded first, since the first known one is
 * the default tab and the list cannot be requested without a tab. The chosen tab and orders are
 * the parameters of the list's request, so changing them loads another list. Tab presses and the
 * filter all go through `show`, which also scrolls to the top.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { FilterButton } from '@/components/filter/FilterButton';
import { Screen } from '@/components/layout/Screen';
import { AboveList } from '@/components/lists/AboveList';
import { ChipList } from '@/components/lists/ChipList';
import { List } from '@/components/lists/List';
import { shapes } from '@/components/loading/shapes';
import { useList } from '@/core/loading/loaded';
import { navigateToAuction, navigateToAuctionList } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showFilterView } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestAuction, requestAuctionCategories, requestAuctionList } from '../actions';
import { AuctionListItem } from '../components/AuctionListItem';
import { DEFAULT_ORDERS, PRICE_ORDER_CHIPS, PUBLISH_ORDER_CHIPS } from '../orders';
import type { AuctionSummary, AuctionTab } from '../types';

const renderAuction = (auction: AuctionSummary) => <AuctionListItem auction={auction} />;
/**
 * One shared array, so that an empty result keeps its identity between renders.
 */
const none: never[] = [];
/**
 * Serves as the list of known categories too: one without an entry here gets no tab.
 */
const tabTitles = {
  UPCOMING: 'auction.upcoming',
  ONGOING: 'auction.ongoing',
  COMPLETED: 'auction.completed',
  MY_BIDS: 'auction.my_bids',
} as const;

export default function AuctionListContainer({ route }: ScreenProps<'AuctionListContainer'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const tabs = useList(requestAuctionCategories);
  // Undefined until the user chooses, and meanwhile the tab follows the first known category.
  const [chosenTab, setChosenTab] = useState<AuctionTab>();
  const [orders, setOrders] = useState(DEFAULT_ORDERS);
  // The backend may send categories that this version of the app does not know.
  const known = tabs.rows?.filter(({ status }) => status in tabTitles) ?? none;
  const tab = chosenTab ?? known[0]?.status;
  // False while no tab is known, as there is nothing to ask for yet.
  const auctions = useList(requestAuctionList, tab ? { selectedCategory: tab, ...orders } : false);

  const list = useRef<{ showTop: () => void }>(null);
  const { isOnTop } = useThisScreen();

  const auctionId = route.params?.auctionId;
  // Clearing the parameter makes this run again and return at the first line. There is no cleanup,
  // so the request already sent goes on.
  useEffect(() => {
    if (!auctionId) return;
    // Cleared, so that another link to the same auction opens it again.
    navigateToAuctionList({ auctionId: undefined });
    // Checked when the answer comes, not when the link was opened: a user who has moved on to
    // another screen is not pulled away.
    const callback = () => isOnTop() && navigateToAuction({ id: auctionId });
    dispatch(requestAuction({ id: auctionId, callback }));
  }, [auctionId, isOnTop, dispatch]);

  const { priceOrder, publishOrder } = orders;
  // Called without orders it returns to the defaults, so pressing a tab also drops the filter.
  const show = (next?: AuctionTab, by = DEFAULT_ORDERS) => {
    setChosenTab(next);
    setOrders(by);
    list.current?.showTop();
    // Compared with the values of the current render, as the setters above only take effect in the
    // next one. Pressing the selected tab with default orders changes no parameter, so nothing
    // would load; page 1 is then requested by hand.
    const isSame = next === tab && by.priceOrder === priceOrder && by.publishOrder === publishOrder;
    // Another tab or order loads by itself.
    if (next && isSame) dispatch(requestAuctionList({ selectedCategory: next, ...by, pageNo: 1 }));
  };
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        sections: [
          {
            id: 'priceOrder',
            name: t('general.price'),
            chips: PRICE_ORDER_CHIPS,
            isRadio: true,
          },
          {
            id: 'publishOrder',
            name: t('general.date'),
            chips: PUBLISH_ORDER_CHIPS,
            isRadio: true,
          },
        ],
        chosen: { priceOrder: [priceOrder], publishOrder: [publishOrder] },
        // A section without a choice keeps its current order. Only the first chip counts, as both
        // sections are radio groups.
        onApplyFilter: ({ chosen }) => {
          show(tab, {
            priceOrder: chosen.priceOrder?.[0] ?? priceOrder,
            publishOrder: chosen.publishOrder?.[0] ?? publishOrder,
          });
          // The counts on the tabs are refreshed as well, which `show` does not do.
          tabs.onReload();
        },
        onResetFilter: () => show(tab),
      }),
    );

  // The tab's total from the categories, which decides when the list is complete. With a count of
  // 12, a full page of 10 still allows more, and 12 rows end it.
  const count = known.find(({ status }) => status === tab)?.value;
  // The counts are asked for again with each further page, in the background, since a stale count
  // would end the list too early or too late.
  const more = () => {
    auctions.onMore?.();
    dispatch(requestAuctionCategories({ inBackground: true }));
  };
  // Without a tab the list shows the loading state of the categories. Its rows stay undefined
  // until they have come, then become empty if none is known, so the empty picture appears instead
  // of endless loading.
  const shown = tab ? auctions : { ...auctions, ...tabs, rows: tabs.rows && none };
  return (
    <Screen title={t('auction.title')}>
      <AboveList wide>
        <ChipList
          data={known.map(({ status, value }) => ({
            id: status,
            title: t(tabTitles[status]),
            count: value,
            selected: status === tab,
          }))}
          onSelectChip={({ id }) => show(id)}
        />
        <View style={styles.filter}>
          <FilterButton
            testID="AUCTION_LIST.FILTER"
            isActive={
              priceOrder !== DEFAULT_ORDERS.priceOrder ||
              publishOrder !== DEFAULT_ORDERS.publishOrder
            }
            onPress={openFilter}
          />
        </View>
      </AboveList>
      <List
        {...shown}
        ref={list}
        testID="AUCTION_LIST.LIST"
        onReload={() => {
          // Both are reloaded, because the counts and the rows come from separate requests and the
          // end of the list depends on their agreeing.
          tabs.onReload();
          auctions.onReload();
        }}
        onMore={auctions.onMore && auctions.rows?.length !== count ? more : undefined}
        renderRow={renderAuction}
        placeholder={shapes.page}
        emptyPicture={Images.illustration.auction.empty_list}
        emptyText={t(tab === 'MY_BIDS' ? 'auction.no_my_bids' : 'auction.no_auctions')}
      />
    </Screen>
  );
}

/**
 * Puts the filter button at the right edge, below the tabs.
 */
const styles = StyleSheet.create({
  filter: { alignSelf: 'flex-end', marginTop: 12, marginRight: 20 },
});
