import { Field } from '@/components/fields/Field';
import { LoadedDropdown } from '@/components/fields/LoadedDropdown';
import type { Region } from '@/core/region-actions';
import { useTexts } from '@/i18n';

import type { Problem } from '../home-place';
import { useRegions } from '../use-home-place';
import { Asked } from './Asked';

interface Props {
  provinces: Region[];
  /** The regions chosen so far, from the province down. */
  value: Region[];
  /** A choice forgets all that were made below it. */
  onChange: (regions: Region[]) => void;
  isMissing: (name: Problem) => boolean;
}

export function RegionFields({ provinces, value, onChange, isMissing }: Props) {
  const t = useTexts();
  const [province, city, district] = value;
  const cities = useRegions('city', province?.id);
  const districts = useRegions('district', city?.id);
  const subDistricts = useRegions('sub-district', district?.id);

  const levels = [
    {
      name: 'province',
      label: t('general.province'),
      error: t('FamilyMember.error_province_select'),
      offered: { rows: provinces, progress: 'done', onReload: () => undefined },
    },
    {
      name: 'city',
      label: t('general.city'),
      error: t('FamilyMember.error_city_select'),
      offered: cities,
    },
    {
      name: 'district',
      label: t('general.district'),
      error: t('FamilyMember.error_district_select'),
      offered: districts,
    },
    {
      name: 'subDistrict',
      label: t('general.sub_district'),
      error: t('FamilyMember.error_sub_district_select'),
      offered: subDistricts,
    },
  ] as const;

  return levels.map(({ name, label, error, offered }, level) => {
    const choose = ({ id, name: chosen }: Region) => {
      if (id !== value[level]?.id) onChange([...value.slice(0, level), { id, name: chosen }]);
    };
    return (
      <Asked key={name} name={name}>
        <Field label={label} required>
          <LoadedDropdown
            list={offered}
            nameOf={(region) => region.name}
            value={value[level]}
            onChange={choose}
            placeholderText={t('general.please_select')}
            disabled={!offered.rows?.length}
            errorMessage={isMissing(name) ? error : undefined}
            {...(name === 'province' && testIDs)}
          />
        </Field>
      </Asked>
    );
  });
}

const testIDs = {
  testID: 'FAMILY_MEMBER_WFH_PROVINCE_DROPDOWN',
  continueButtonTestID: 'FAMILY_MEMBER_WFH_PROVINCE_CONTINUE_BUTTON',
  cancelButtonTestID: 'FAMILY_MEMBER_WFH_PROVINCE_CANCEL_BUTTON',
};
