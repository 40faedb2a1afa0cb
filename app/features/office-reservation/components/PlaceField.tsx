import type { ReactNode } from 'react';

import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import type { Progress } from '@/core/loading/progress';
import { useTexts } from '@/i18n';

interface Props<Place> {
  label: string;
  /** What to choose from, as `useList` gives it. */
  places: { rows?: Place[]; progress: Progress; onReload: () => void };
  nameOf: (place: Place) => string;
  chosen?: Place;
  /** The name of the chosen one, where a part of it stands out. */
  drawnName?: ReactNode;
  onChoose: (place: Place) => void;
  disabled?: boolean;
  error?: string;
}

/** Chooses an office, or a floor of it. */
export function PlaceField<Place extends { id: string }>(props: Props<Place>) {
  const { label, places, disabled } = props;
  const t = useTexts();
  return (
    <Field label={label} error={props.error}>
      <LoadedDropdown
        list={places}
        nameOf={props.nameOf}
        value={props.chosen}
        drawnValue={props.drawnName}
        placeholderText={t('general.please_select')}
        disabled={disabled || places.rows?.length === 0}
        onChange={props.onChoose}
      />
    </Field>
  );
}
