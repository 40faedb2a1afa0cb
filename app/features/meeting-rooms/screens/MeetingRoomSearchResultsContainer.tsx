/*
 * Lists the rooms that match a search, grouped by floor, below a card that sums up the search. The
 * search comes from the route and drives everything: it is the argument of the request, the
 * content of the header and part of what each row passes on to the room's details.
 */
import { useCallback } from 'react';
import { View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestSearchResults } from '../actions';
import { MeetingRoomItem } from '../components/MeetingRoomItem';
import { MeetingRoomSummaryCard } from '../components/MeetingRoomSummaryCard';
import type { FoundRoom } from '../types';

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const floorOf = ({ floorName }: FoundRoom) => floorName;

export default function MeetingRoomSearchResultsContainer({
  route,
}: ScreenProps<'MeetingRoomSearchResultsContainer'>) {
  const { search } = route.params;
  const t = useTexts();
  // Availability can change while the user looks at a room, so the search runs again on return and
  // not only on the first visit.
  const rooms = useList(requestSearchResults, { search }, { reload: 'always' });

  const floorTitle = useCallback((name: string) => `${t('general.floor')} ${name}`, [t]);
  // Changes only with the search, so other renders hand the list the same function.
  const renderRoom = useCallback(
    (room: FoundRoom) => <MeetingRoomItem data={room} search={search} />,
    [search],
  );
  // Any type other than 'EXTERNAL' gets the general title.
  const title =
    search.selectedType === 'EXTERNAL'
      ? t('meeting_rooms.external_users.header_external')
      : t('meeting_rooms.search.result_title');
  return (
    <Screen title={title}>
      <List
        {...rooms}
        testID="MEETING_ROOM_LIST"
        header={
          <View>
            <MeetingRoomSummaryCard
              {...search}
              title={t('meeting_rooms.search.search_filter')}
              building={search.building.name}
              floor={search.floor?.floorName}
            />
          </View>
        }
        sectionOf={floorOf}
        sectionTitle={floorTitle}
        renderRow={renderRoom}
        emptyPicture={Images.illustration.auction.empty_list}
        emptyText={t('meeting_rooms.search.empty')}
      />
    </Screen>
  );
}
