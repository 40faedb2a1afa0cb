import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loaded';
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
  const floors = useList(requestSearchFloors, buildingId ? { buildingId } : false);

  const named = (floor: Floor) => ({ ...floor, name: `${t('general.floor')} ${floor.floorName}` });
  const dropdown = (offered?: Floor[]) => (
    <CustomDropdown
      data={offered?.filter((floor) => !hasGuests || isForGuests(floor)).map(named)}
      value={value && named(value).name}
      placeholderText={t('meeting_rooms.search.floor.placeholder')}
      disabled={!offered}
      onValueChange={onChange}
    />
  );
  return (
    <Field label={t('meeting_rooms.search.floor.label')}>
      <Loaded
        small
        value={floors.rows}
        progress={floors.progress}
        placeholder={dropdown()}
        onRetry={floors.onReload}
      >
        {dropdown}
      </Loaded>
    </Field>
  );
}
