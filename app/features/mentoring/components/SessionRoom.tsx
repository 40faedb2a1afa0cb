import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/components/fields/Field';
import { SuggestionTextInput } from '@/components/fields/SuggestionTextInput';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loaded';
import { requestMeetingRooms, requestSearchFloors } from '@/features/meeting-rooms/public';
import { useTexts } from '@/i18n';

import { requestBuildings } from '../actions';
import type { RoomChoice, SessionDraft } from '../session-draft';
import { LoadedDropdown } from './LoadedDropdown';

interface Props {
  draft: SessionDraft;
  onChange: (choice: RoomChoice) => void;
  disabled: boolean;
}

/** A building, one of its floors, and a room there that is free. */
export function SessionRoom({ draft, onChange, disabled }: Props) {
  const { date, times, building, floor, room } = draft;
  const t = useTexts();
  const buildings = useList(requestBuildings, disabled ? false : {});
  const floors = useList(
    requestSearchFloors,
    building && !disabled ? { buildingId: building.id } : false,
  );
  // As it was when the floor was chosen: whether the room is still free decides who books it.
  const [search, setSearch] = useState<Parameters<typeof requestMeetingRooms>[0]>();
  const rooms = useList(requestMeetingRooms, (floor && search) ?? false);
  const [unfinished, setUnfinished] = useState('');

  const changeBuilding = (text: string) => {
    const named = buildings.rows?.find(({ name }) => name === text);
    setUnfinished(named ? '' : text);
    if (named?.id !== building?.id) onChange({ building: named });
  };
  const buildingInput = (names: string[], editable: boolean) => (
    <SuggestionTextInput
      value={building?.name ?? unfinished}
      onChangeText={changeBuilding}
      fullList={names}
      suggestionLimit={names.length}
      showAllOnEmpty
      editable={editable}
      placeholder={t('meeting_rooms.search.building.placeholder')}
    />
  );
  return (
    <>
      <Field
        label={t('coaching_and_mentoring.create_session.details.building.label')}
        required
        error={!date && t('coaching_and_mentoring.create_session.details.building.error')}
      >
        <Loaded
          small
          value={buildings.rows}
          progress={buildings.progress}
          placeholder={buildingInput([], false)}
          onRetry={buildings.onReload}
        >
          {(all) =>
            buildingInput(
              all.map(({ name }) => name),
              true,
            )
          }
        </Loaded>
      </Field>
      <View style={styles.pair}>
        <View style={styles.half}>
          <Field label={t('coaching_and_mentoring.create_session.details.floor.label')} required>
            <LoadedDropdown
              list={floors}
              nameOf={({ floorName }) => `${t('general.floor')} ${floorName}`}
              value={floor}
              disabled={!date}
              placeholder={t('coaching_and_mentoring.create_session.details.floor.placeholder')}
              onChange={(chosen) => {
                if (!date || !building) return;
                const { start: startTime, end: endTime } = times;
                const place = { buildingId: building.id, floorId: chosen.id };
                const wanted = { date, ...place, startTime, endTime };
                if (JSON.stringify(wanted) === JSON.stringify(search)) rooms.onReload();
                setSearch(wanted);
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
              placeholder={t(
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
