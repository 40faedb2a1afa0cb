/*
 * Shows four dependent dropdowns, from province down to sub-district. The position in `levels`
 * ties everything together: the same index picks the list of choices, the chosen region and the
 * level that a new choice replaces. The parent owns the chosen regions and the lists, so a choice
 * only travels up through `onChange`.
 */
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Failed } from '@/components/loading/Failed';
import type { Region } from '@/core/session/region-actions';
import { useTexts } from '@/i18n';

import type { Problem } from '../home-place';
import type { useRegionLists } from '../use-home-place';
import { CheckedPart } from './CheckedPart';

interface Props {
  lists: ReturnType<typeof useRegionLists>;
  /** Province, city, district and sub-district. */
  value: Region[];
  /** Choosing a region clears all smaller regions. */
  onChange: (regions: Region[]) => void;
  isMissing: (name: Problem) => boolean;
}

export function RegionFields({ lists, value, onChange, isMissing }: Props) {
  const t = useTexts();
  // The order must match that of `lists` and `value`, from the largest region to the smallest. The
  // names double as problem names for `isMissing`.
  const levels = [
    {
      name: 'province',
      label: t('general.province'),
      error: t('FamilyMember.error_province_select'),
    },
    {
      name: 'city',
      label: t('general.city'),
      error: t('FamilyMember.error_city_select'),
    },
    {
      name: 'district',
      label: t('general.district'),
      error: t('FamilyMember.error_district_select'),
    },
    {
      name: 'subDistrict',
      label: t('general.sub_district'),
      error: t('FamilyMember.error_sub_district_select'),
    },
  ] as const;

  return levels.map(({ name, label, error }, level) => {
    const { rows, progress, onReload } = lists[level];
    const choose = ({ id, name: chosen }: Region) => {
      // Keeps the larger regions and drops the rest: with four regions chosen, another city (level
      // 1) leaves the province and the new city. Choosing the same region again changes nothing,
      // so its smaller regions survive.
      if (id !== value[level]?.id) onChange([...value.slice(0, level), { id, name: chosen }]);
    };
    // A dropdown stays disabled while its list is missing or empty. After a failed load the retry
    // appears below it, for that level alone.
    return (
      <CheckedPart key={name} name={name}>
        <Field label={label} required stacked error={isMissing(name) && error}>
          <CustomDropdown
            // With other choices the wheel starts again from the top.
            key={value[level - 1]?.id}
            data={rows}
            value={value[level]?.name}
            onValueChange={choose}
            placeholderText={t('general.please_select')}
            disabled={!rows?.length}
            {...(name === 'province' && testIDs)}
          />
          {progress === 'failed' && <Failed small onReload={onReload} />}
        </Field>
      </CheckedPart>
    );
  });
}

/**
 * Spread into the province dropdown only; for the other levels the condition is `false`, and
 * spreading that adds no props.
 */
const testIDs = {
  testID: 'FAMILY_MEMBER_WFH_PROVINCE_DROPDOWN',
  continueButtonTestID: 'FAMILY_MEMBER_WFH_PROVINCE_CONTINUE_BUTTON',
  cancelButtonTestID: 'FAMILY_MEMBER_WFH_PROVINCE_CANCEL_BUTTON',
};
