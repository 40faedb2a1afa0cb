/*
 * Leads from a building to a floor to a room, where each choice opens the list for the next. The
 * choices themselves live in `draft`, while `search` keeps the query made when a floor was last
 * chosen here. A later change of date or times therefore does not alter the list of rooms by
 * itself. Each call of `onChange` holds the choices up to the step just taken, and `SessionPlace`
 * clears the ones left out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { LoadedSuggestions } from '@/components/fields/LoadedSuggestions';
import { useList } from '@/core/loading/loaded';
import { requestMeetingRooms, requestSearchFloors } from '@/features/meeting-rooms/public';
import { useTexts } from '@/i18n';

import { requestBuildings } from '../actions';
import type { RoomChoice, SessionDraft } from '../session-draft';

interface Props {
  draft: SessionDraft;
  onChange: (choice: RoomChoice) => void;
  disabled: boolean;
}

/** Chooses a building, a floor and a free room. */
export function SessionRoom({ draft, onChange, disabled }: Props) {
  const { date, times, building, floor, room } = draft;
  const t = useTexts();
  // `false` stands for nothing to ask, and `{}` for a query without conditions. A disabled form
  // asks for neither buildings nor floors.
  const buildings = useList(requestBuildings, disabled ? false : {});
  const floors = useList(
    requestSearchFloors,
    building && !disabled ? { buildingId: building.id } : false,
  );
  // Lists the rooms that were free when the floor was chosen. The backend checks again when one is booked.
  const [search, setSearch] = useState<Parameters<typeof requestMeetingRooms>[0]>();
  // Needs both a floor in the draft and a search made here. Choosing another building clears the
  // floor, so the rooms found for the old one are no longer asked for, although `search` still
  // holds that query.
  const rooms = useList(requestMeetingRooms, (floor && search) ?? false);
  return (
    <>
      <Field
        label={t('coaching_and_mentoring.create_session.details.building.label')}
        required
        error={!date && t('coaching_and_mentoring.create_session.details.building.error')}
      >
        <LoadedSuggestions
          list={buildings}
          value={building}
          onChange={(named) => {
            // Passing on the same building again would clear the floor and the room, since the
            // choice names neither.
            if (named?.id !== building?.id) onChange({ building: named });
          }}
          placeholder={t('meeting_rooms.search.building.placeholder')}
          disabled={disabled}
        />
      </Field>
      <View style={styles.pair}>
        <View style={styles.half}>
          <Field label={t('coaching_and_mentoring.create_session.details.floor.label')} required>
            <LoadedDropdown
              list={floors}
              nameOf={({ floorName }) => `${t('general.floor')} ${floorName}`}
              value={floor}
              disabled={!date}
              numberOfLines={1}
              placeholderText={t('coaching_and_mentoring.create_session.details.floor.placeholder')}
              onChange={(chosen) => {
                // A query needs both, so without them the choice of a floor is dropped.
                if (!date || !building) return;
                const { start: startTime, end: endTime } = times;
                const place = { buildingId: building.id, floorId: chosen.id };
                const wanted = { date, ...place, startTime, endTime };
                // Choosing the same floor at the same date and times gives an equal query, so the
                // rooms are reloaded explicitly to see which are free now. The comparison is by
                // text and depends on the order of the keys, which stays the same because each
                // query is built by the line above.
                if (JSON.stringify(wanted) === JSON.stringify(search)) rooms.onReload();
                setSearch(wanted);
                // Leaves out `room`, because the one chosen before came from an earlier search.
                onChange({ building, floor: chosen });
              }}
            />
          </Field>
        </View>
        <View style={styles.half}>
          <Field
            label={t('coaching_and_mentoring.create_session.details.meeting_room.label')}
            required
          >
            <LoadedDropdown
              list={rooms}
              nameOf={({ name }) => name}
              value={room}
              disabled={!date}
              numberOfLines={1}
              placeholderText={t(
                'coaching_and_mentoring.create_session.details.meeting_room.placeholder',
              )}
              onChange={(chosen) => onChange({ building, floor, room: chosen })}
            />
          </Field>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
