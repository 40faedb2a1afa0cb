import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Loaded } from '@/components/loading/Loaded';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getROLocation } from '../actions';
import type { Place } from '../types';

/** The kinds of places, from the widest to the one that outlets are looked for in. */
export const levels = [
  {
    loctype: 'regions',
    label: 'rovia.region',
    placeholder: 'rovia.create_schedule.select_region',
  },
  { loctype: 'cities', label: 'rovia.city', placeholder: 'rovia.create_schedule.select_city' },
  {
    loctype: 'districts',
    label: 'rovia.district',
    placeholder: 'rovia.create_schedule.select_district',
  },
  {
    loctype: 'subDistricts',
    label: 'rovia.subDistrict',
    placeholder: 'rovia.create_schedule.select_subdistrict',
  },
] as const;

interface Props {
  level: (typeof levels)[number];
  /** The place chosen one level above. Undefined until there is one, and for regions. */
  parentID?: string;
  value?: string;
  /** Left out if the place cannot be changed. */
  onChange?: (place: Place) => void;
}

export function LocationField({ level, parentID, value, onChange }: Props) {
  const { loctype, label, placeholder } = level;
  const t = useTexts();
  const canAsk = !!onChange && (loctype === 'regions' || !!parentID);
  const places = useList(getROLocation, canAsk && { loctype, parentID });

  const dropdown = (offered?: Place[]) => (
    <CustomDropdown
      blurBackground
      data={offered}
      value={value}
      placeholderText={t(placeholder)}
      disabled={!offered}
      onValueChange={({ ID, name }) => onChange?.({ ID, name })}
    />
  );
  return (
    <Field label={t(label)}>
      <Loaded small {...places} value={places.rows} placeholder={dropdown()}>
        {dropdown}
      </Loaded>
    </Field>
  );
}
