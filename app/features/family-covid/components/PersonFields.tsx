/*
 * Asks for the relationship, name and address of the infected person, or shows them as plain text
 * where they are fixed. The relationship and the other two are fixed independently, so a stored
 * case can offer the relationship dropdown above a read-only name and address. Answers go up
 * through onEdit and come back in the draft; the only state kept here is whether the current
 * address is ticked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CheckboxList } from '@/components/fields/CheckboxList';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { SuggestionTextInput } from '@/components/fields/SuggestionTextInput';
import { useList } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { regexNoEmptyString, regexText } from '@/core/validations';
import { requestFamilyMembers } from '@/features/family-members/public';
import { useTexts } from '@/i18n';

import type { CovidDraft } from '../covid-draft';
import { testID } from '../test-id';
import type { CovidRelationship } from '../types';
import { ReadOnly } from './ReadOnly';

interface Props {
  draft: CovidDraft;
  relationships: CovidRelationship[];
  /** Whether the case is stored: its person can no longer be changed. */
  isStored: boolean;
  /** False when the stored relationship is no longer among the choices, and must be chosen again. */
  isRelationshipFixed: boolean;
  onEdit: (change: Partial<CovidDraft>) => void;
}

/** Who was infected, and where they live. */
export function PersonFields({ draft, relationships, onEdit, ...props }: Props) {
  const { relationship, relationshipText, fullName, address } = draft;
  const { isStored, isRelationshipFixed } = props;
  const t = useTexts();
  // May be absent, in which case the name is not filled in.
  const profile = useSelector((state) => state.appReducer.profile);

  // For a new case each choice also resets the name: to the user's own if the relationship has
  // tracing, otherwise to empty. With a profile named Dimas, choosing such a relationship fills in
  // Dimas, and switching to another clears it, so the user's name does not stick to a relative.
  // For a stored case the name is left alone, because it is shown read-only and could not be typed
  // again.
  const chooseRelationship = (chosen: CovidRelationship) =>
    onEdit({
      relationship: chosen,
      ...(!isStored && { fullName: (chosen.hasTracingFeature && profile?.name) || '' }),
    });

  // The fixed relationship joins title and free text with a blank line between them; filter drops
  // an empty text, so a title alone gets no trailing gap. The free text input appears only for
  // relationships that ask for it. Text typed there stays in the draft after another choice, but
  // bodyOf then leaves it out.
  return (
    <>
      {isRelationshipFixed ? (
        <ReadOnly
          label={t('general.relationship')}
          value={[relationship?.title, relationshipText].filter(Boolean).join('\n\n')}
        />
      ) : (
        <>
          <Field label={t('general.relationship')} required>
            <CustomDropdown
              data={relationships.map((entry) => ({ name: entry.title, entry }))}
              value={relationship?.title}
              onValueChange={({ entry }) => chooseRelationship(entry)}
              placeholderText={t('FamilyCovidInformation.select_relationship')}
              testID={testID('RELATIONSHIP_LIST')}
            />
          </Field>
          {relationship?.hasFreeText && (
            <CustomTextInput
              value={relationshipText}
              onChangeText={(text) => onEdit({ relationshipText: text })}
              placeholder={t('FamilyCovidInformation.type_relationship')}
              aria-label={t('FamilyCovidInformation.type_relationship')}
              regexExpression={regexText}
              testID={testID('OTHER_RELATIONSHIP')}
            />
          )}
        </>
      )}
      {isStored ? (
        <>
          <ReadOnly label={t('general.full_name')} value={fullName} />
          <ReadOnly label={t('general.address')} value={address} />
        </>
      ) : (
        <>
          <NameField value={fullName} onChange={(text) => onEdit({ fullName: text })} />
          <AddressField value={address} onChange={(text) => onEdit({ address: text })} />
        </>
      )}
    </>
  );
}

interface TextProps {
  value: string;
  onChange: (text: string) => void;
}

/**
 * Suggests the names of known family members but accepts any other text as well.
 */
function NameField({ value, onChange }: TextProps) {
  const t = useTexts();
  // Until the members arrive the list is empty, so the name can be typed without waiting for them.
  const { rows: members = [] } = useList(requestFamilyMembers, {}, { reload: 'never' });
  return (
    <Field label={t('general.full_name')} required>
      <SuggestionTextInput
        value={value}
        onChangeText={onChange}
        fullList={members.map(({ fullName }) => fullName)}
        placeholder={t('components.type_here')}
        hint={t('FamilyCovidInformation.enter_infected_person_name')}
        testID={testID('FULL_NAME')}
      />
    </Field>
  );
}

function AddressField({ value, onChange }: TextProps) {
  const t = useTexts();
  // The empty object covers a missing profile; destructuring undefined would throw.
  const { address, city = '' } = useSelector((state) => state.appReducer.profile) ?? {};
  const [isCurrent, setIsCurrent] = useState(false);
  // Here isCurrent is still the value from before the tap. Ticking therefore overwrites the
  // address, while unticking leaves the text in place for the user to edit.
  const toggle = () => {
    setIsCurrent(!isCurrent);
    // Address "Jalan Melati 5" and city "Bandung" give "Jalan Melati 5, Bandung"; without an
    // address the city stands alone.
    if (!isCurrent) onChange(address ? `${address}, ${city}` : city);
  };
  return (
    <Field label={t('general.address')} required stacked>
      <CustomTextInput
        value={value}
        onChangeText={(text) => {
          // Typed text may differ from the profile's address, so the tick is taken away. The
          // toggle calls onChange directly and does not pass through here, so ticking does not
          // undo itself.
          setIsCurrent(false);
          onChange(text);
        }}
        placeholder={t('FamilyCovidInformation.input_address')}
        regexExpression={regexNoEmptyString}
        testID={testID('ADDRESS')}
      />
      <View testID={testID('CURRENT_ADDRESS')}>
        <CheckboxList
          data={[{ id: 'current', name: t('FamilyCovidInformation.use_current_address') }]}
          initialSelections={isCurrent ? [0] : []}
          onChangeSelection={toggle}
        />
      </View>
    </Field>
  );
}
