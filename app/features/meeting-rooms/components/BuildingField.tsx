/*
 * Lets the user find a building by typing, with suggestions from the list behind
 * `requestSearchBuildings`. The chosen building is kept by the parent: value, change handler and
 * disabled state pass straight through to `LoadedSuggestions`, which gets the list and placeholder
 * here.
 */
import { Field } from '@/components/fields/Field';
import { LoadedSuggestions } from '@/components/fields/LoadedSuggestions';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestSearchBuildings } from '../actions';
import type { Building } from '../types';

interface Props {
  value?: Building;
  /** Called with undefined while the typed text is not the name of a building. */
  onChange: (building?: Building) => void;
  disabled: boolean;
}

export function BuildingField(props: Props) {
  const t = useTexts();
  return (
    <Field label={t('meeting_rooms.search.building.label')} required>
      <LoadedSuggestions
        {...props}
        list={useList(requestSearchBuildings)}
        placeholder={t('meeting_rooms.search.building.placeholder')}
      />
    </Field>
  );
}
