import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Loaded } from '@/components/loading/Loaded';
import { useProgress } from '@/core/progress';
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
  const progress = useProgress(actions.requestSearchFloors, buildingId);

  const load = useCallback(
    () => dispatch(actions.requestSearchFloors({ buildingId })),
    [dispatch, buildingId],
  );
  useEffect(() => {
    if (buildingId) load();
  }, [buildingId, load]);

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
      <Loaded small value={floors} progress={progress} placeholder={dropdown()} onRetry={load}>
        {dropdown}
      </Loaded>
    </Field>
  );
}
