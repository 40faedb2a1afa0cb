import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { useClearingAtClose } from '@/core/clearing';
import { useLoading, type ScreenProps } from '@/core/navigation';
import { sectionsOf } from '@/core/paging';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { MeetingRoomItem } from '../components/MeetingRoomItem';
import { MeetingRoomSummaryCard } from '../components/MeetingRoomSummaryCard';
import { searchResultsSelector } from '../selectors';
import type { MeetingRoom } from '../types';

export default function MeetingRoomSearchResultsContainer({
  route,
}: ScreenProps<'MeetingRoomSearchResultsContainer'>) {
  const { search } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const rooms = useSelector(searchResultsSelector);
  const progress = useProgress(actions.requestSearchResults);

  const load = useCallback(
    (pageNo = 1) => dispatch(actions.requestSearchResults({ search, pageNo })),
    [dispatch, search],
  );
  // The search form has loaded the first page. Other lists take `useClearing` and `useLoading(load)`.
  useClearingAtClose(actions.clearSearchResults);
  useLoading(load, rooms !== undefined);

  const floors = useMemo(
    () => rooms && sectionsOf(rooms.rows, ({ floorName }) => `${t('general.floor')} ${floorName}`),
    [rooms, t],
  );
  const renderRoom = useCallback(
    (room: MeetingRoom) => <MeetingRoomItem data={room} search={search} />,
    [search],
  );
  const title =
    search.selectedType === 'EXTERNAL'
      ? t('meeting_rooms.external_users.header_external')
      : t('meeting_rooms.search.result_title');
  return (
    <Screen title={title}>
      <List
        sections={floors}
        progress={progress}
        header={
          <View style={styles.summary}>
            <MeetingRoomSummaryCard
              {...search}
              title={t('meeting_rooms.search.search_filter')}
              building={search.building.name}
              floor={search.floor?.floorName}
            />
          </View>
        }
        renderRow={renderRoom}
        onReload={load}
        onMore={rooms?.nextPage ? () => load(rooms.nextPage) : undefined}
        emptyPicture={Images.illustration.auction.empty_list}
        emptyText={t('meeting_rooms.search.empty')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  summary: { marginHorizontal: 5 },
});
