/*
 * Shows the personal fields of a family member and reports each change to the parent. It keeps no
 * state of its own: values come from `draft`, and each input sends back only the property it
 * edits, which the parent must merge and pass down again. The age is the exception, as it is
 * computed from the birth date and cannot be typed.
 */
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { DateField } from '@/components/fields/DateField';
import { Field } from '@/components/fields/Field';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { regexDigits, regexNoEmptyString } from '@/core/validations';
import { useServerText, useTexts } from '@/i18n';
import { today } from '@/today/days';

import { ageOf, type Choices, type MemberDraft } from '../member-draft';
import type { AppValue, Gender } from '../types';

interface Props {
  draft: MemberDraft;
  choices: Choices;
  /**
   * Receives just the changed property, for instance `{ name: 'A' }`. A parent that replaced the
   * draft with it would lose the other fields.
   */
  onEdit: (change: Partial<MemberDraft>) => void;
}

/** The company's own tests find the fields by these ids. */
const testID = (field: string) => `FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.${field}`;

/**
 * The draft stores the gender as a key, but the relationship and the residence status as whole
 * entries from `choices`. The dropdowns therefore differ in how they find the name to show.
 */
export function MemberFields({ draft, choices, onEdit }: Props) {
  const { name, nationalID, gender, birthplace, birthDate, relationship, residenceStatus } = draft;
  const t = useTexts();
  const serverText = useServerText();
  // Built during render because the names are translated. Choosing the second entry sends `{
  // gender: 'F' }`, and on the next render `find` turns that key back into its name. With no
  // gender chosen yet, `find` gives undefined and no name is passed.
  const genders: { key: Gender; name: string }[] = [
    { key: 'M', name: t('AddFamilyMember.gender_male') },
    { key: 'F', name: t('AddFamilyMember.gender_female') },
  ];
  // Used both for the options and for the selected value. The two must be made in the same way,
  // because the dropdown is given its selection as a name and not as a key or position.
  const labelOf = (entry: AppValue) => serverText(entry, 'description');
  // Relationship and residence options carry their `entry` beside the name, so that a choice hands
  // back the full object without a second search. The national ID takes at most 16 characters and
  // is checked against `regexDigits`. The birth date cannot be later than today, and the age
  // follows it on the next render, turned into a string because the text input shows text.
  return (
    <HeaderCard>
      <Field label={t('general.name')} required>
        <CustomTextInput
          value={name}
          onChangeText={(text) => onEdit({ name: text })}
          placeholder={t('components.type_here')}
          regexExpression={regexNoEmptyString}
          testID={testID('NAME')}
        />
      </Field>
      <Field label={t('AddFamilyMember.national_id')} required>
        <CustomTextInput
          value={nationalID}
          onChangeText={(text) => onEdit({ nationalID: text })}
          placeholder={t('components.type_here')}
          keyboardType="number-pad"
          maxLength={16}
          regexExpression={regexDigits}
          errorMessage={t('AddFamilyMember.national_id_error')}
          testID={testID('NATIONAL_ID')}
        />
      </Field>
      <Field label={t('AddFamilyMember.gender')} required>
        <CustomDropdown
          data={genders}
          value={genders.find(({ key }) => key === gender)?.name}
          onValueChange={({ key }) => onEdit({ gender: key })}
          placeholderText={t('AddFamilyMember.select_gender')}
          testID={testID('GENDER')}
        />
      </Field>
      <Field label={t('AddFamilyMember.birthplace')} required>
        <CustomTextInput
          value={birthplace}
          onChangeText={(text) => onEdit({ birthplace: text })}
          placeholder={t('components.type_here')}
          regexExpression={regexNoEmptyString}
          testID={testID('BIRTHPLACE')}
        />
      </Field>
      <Field label={t('AddFamilyMember.birth_date')} required>
        <DateField
          value={birthDate}
          onChange={(date) => onEdit({ birthDate: date })}
          maxDate={today()}
          testID={testID('BIRTH_DATE')}
        />
      </Field>
      <Field label={t('general.age')}>
        <CustomTextInput disabled value={String(ageOf(birthDate))} testID={testID('AGE')} />
      </Field>
      <Field label={t('general.relationship')} required>
        <CustomDropdown
          data={choices.relationships.map((entry) => ({ name: labelOf(entry), entry }))}
          value={relationship && labelOf(relationship)}
          onValueChange={({ entry }) => onEdit({ relationship: entry })}
          placeholderText={t('AddFamilyMember.select_relationship')}
          testID={testID('RELATIONSHIP')}
        />
      </Field>
      <Field label={t('AddFamilyMember.residence_status')} required>
        <CustomDropdown
          data={choices.residences.map((entry) => ({ name: entry.status, entry }))}
          value={residenceStatus?.status}
          onValueChange={({ entry }) => onEdit({ residenceStatus: entry })}
          placeholderText={t('AddFamilyMember.select_residence_status')}
          testID={testID('RESIDENCE_STATUS')}
        />
      </Field>
    </HeaderCard>
  );
}
