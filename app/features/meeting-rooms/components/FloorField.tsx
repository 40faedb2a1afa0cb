/*
 * Offers the floors of the chosen building in a dropdown. The floors are loaded per building and
 * then narrowed here, so adding or removing guests changes the choice without another query.
 */
import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestSearchFloors } from '../actions';
import { isForGuests } from '../headquarters';
import type { Floor } from '../types';

interface Props {
  buildingId?: string;
  hasGuests: boolean;
  value?: Floor;
  onChange: (floor: Floor) => void;
}

export function FloorField({ buildingId, hasGuests, value, onChange }: Props) {
  const t = useTexts();
  // Until a building is chosen there is no query to make, and `false` is passed in its place.
  const floors = useList(requestSearchFloors, buildingId ? { buildingId } : false);

  // Without guests every floor is kept. Rows that are not there yet stay undefined and do not turn
  // into an empty list.
  const offered = floors.rows?.filter((floor) => !hasGuests || isForGuests(floor));
  return (
    <Field label={t('meeting_rooms.search.floor.label')}>
      <LoadedDropdown
        list={{ ...floors, rows: offered }}
        nameOf={({ floorName }) => `${t('general.floor')} ${floorName}`}
        value={value}
        onChange={onChange}
        placeholderText={t('meeting_rooms.search.floor.placeholder')}
      />
    </Field>
  );
}
