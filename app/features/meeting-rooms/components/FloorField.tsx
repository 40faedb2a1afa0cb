import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { CustomDropdown } from '@/components/CustomDropdown';
import { Field } from '@/components/Field';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { isForGuests } from '../headquarters';
import { floorsSelector } from '../selectors';
import type { Floor } from '../types';

interface Props {
  buildingId?: string;
  hasGuests: boolean;
  value?: Floor;
  onChange: (floor: Floor) => void;
}

export function FloorField({ buildingId = '', hasGuests, value, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const floors = useSelector(floorsSelector)[buildingId];

  useEffect(() => {
    if (buildingId) dispatch(actions.requestSearchFloors({ buildingId }));
  }, [dispatch, buildingId]);

  const named = (floor: Floor) => ({ ...floor, name: `${t('general.floor')} ${floor.floorName}` });
  return (
    <Field label={t('meeting_rooms.search.floor.label')}>
      <CustomDropdown
        data={floors?.filter((floor) => !hasGuests || isForGuests(floor)).map(named)}
        value={value && named(value).name}
        placeholderText={t('meeting_rooms.search.floor.placeholder')}
        disabled={!floors}
        onValueChange={onChange}
      />
    </Field>
  );
}
