import type { ComponentProps, ReactNode } from 'react';

import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import { useTexts } from '@/i18n';

interface Props<Place> {
  label: string;
  /** The choices, as returned by `useList`. */
  places: ComponentProps<typeof LoadedDropdown<Place>>['list'];
  nameOf: (place: Place) => string;
  chosen?: Place;
  /** Drawn in place of the chosen name, if a part of it has another style. */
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
