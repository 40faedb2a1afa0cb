import type { ReactNode } from 'react';

import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Loaded } from '@/components/loading/Loaded';
import type { Progress } from '@/core/progress';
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
  const { label, places, nameOf, chosen, onChoose, disabled, error } = props;
  const t = useTexts();
  const dropdown = (all: Place[]) => (
    <CustomDropdown
      data={all.map((place) => ({ name: nameOf(place), place }))}
      value={chosen && nameOf(chosen)}
      drawnValue={props.drawnName}
      placeholderText={t('general.please_select')}
      disabled={disabled || all.length === 0}
      onValueChange={({ place }) => onChoose(place)}
    />
  );
  return (
    <Field label={label} error={error}>
      <Loaded
        small
        value={places.rows}
        progress={places.progress}
        placeholder={dropdown([])}
        onRetry={places.onReload}
      >
        {dropdown}
      </Loaded>
    </Field>
  );
}
