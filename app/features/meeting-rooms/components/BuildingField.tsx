import { useState } from 'react';

import { Field } from '@/components/fields/Field';
import { SuggestionTextInput } from '@/components/fields/SuggestionTextInput';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { requestSearchBuildings } from '../actions';
import type { Building } from '../types';

interface Props {
  value?: Building;
  /** Called with undefined as long as the text names no building. */
  onChange: (building?: Building) => void;
  disabled: boolean;
}

export function BuildingField({ value, onChange, disabled }: Props) {
  const t = useTexts();
  const { rows: buildings, progress, onReload } = useList(requestSearchBuildings);
  const [unfinished, setUnfinished] = useState('');

  const change = (text: string) => {
    const building = buildings?.find(({ name }) => name === text);
    setUnfinished(building ? '' : text);
    onChange(building);
  };
  const input = (names: string[], editable: boolean) => (
    <SuggestionTextInput
      value={value?.name ?? unfinished}
      onChangeText={change}
      fullList={names}
      suggestionLimit={names.length}
      showAllOnEmpty
      editable={editable}
      placeholder={t('meeting_rooms.search.building.placeholder')}
    />
  );
  return (
    <Field label={t('meeting_rooms.search.building.label')} required>
      <Loaded
        small
        value={buildings}
        progress={progress}
        placeholder={input([], false)}
        onRetry={onReload}
      >
        {(all) =>
          input(
            all.map(({ name }) => name),
            !disabled,
          )
        }
      </Loaded>
    </Field>
  );
}
