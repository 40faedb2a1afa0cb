/*
 * Renders one found room as a card with its name, its capacity and a pill with the details label.
 * The press handler sits on the whole card and the pill has none of its own, so the pill is only a
 * visual cue. A press passes the room's id and name, together with the search that found it, to
 * the details route. The card keeps no state.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToMeetingRoomDetails } from '../routes';
import type { MeetingRoom, RoomSearch } from '../types';
import { Capacity } from './Capacity';

interface Props {
  data: MeetingRoom;
  /** The search that found the room. */
  search: RoomSearch;
}

export function MeetingRoomItem({ data: { id, name, capacity }, search }: Props) {
  const t = useTexts();
  // The route expects the id under `roomID`, hence the renaming. The search goes along unchanged.
  const open = () => navigateToMeetingRoomDetails({ roomID: id, name, search });
  return (
    <Card style={styles.card} onPress={open}>
      <View style={styles.box}>
        <Image source={Images.icons.meeting_room.ic_room} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={1}>
          {name}
        </Caption>
        <Capacity of={capacity} />
      </View>
      <View style={styles.line} />
      <View style={styles.pill}>
        <Text weight="bold" color={Colors.PRIMARY_COLOR}>
          {t('meeting_rooms.search.see_details')}
        </Text>
        <Chevron to="right" size={12} />
      </View>
    </Card>
  );
}

/**
 * `texts` takes the width that the icon, line and pill leave over, so a long name is cut to one
 * line instead of pushing the pill out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { padding: 10, borderRadius: 10, backgroundColor: Colors.BACKGROUND_SELECTED_COLOR },
  icon: { width: 24, height: 24, tintColor: Colors.PRIMARY_COLOR },
  texts: { flex: 1, gap: 4 },
  line: { width: 1, height: 36, backgroundColor: Colors.CARD_BORDER_COLOR },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: Colors.PRIMARY_COLOR,
  },
});
