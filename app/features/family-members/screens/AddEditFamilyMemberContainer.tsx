/*
 * Serves both adding and editing a family member, decided by whether the route carries an ID. The
 * member's record and two lists of choices load side by side, and `together` merges their states
 * into one. Once no part is missing, `Loaded` hands the draft and the choices to the form.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useScreenTag } from '@/core/analytics';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import {
  getERTRelationshipsList,
  getFamilyMemberDetails,
  getResidenceStatusList,
} from '../actions';
import { FamilyMemberForm } from '../components/FamilyMemberForm';
import { draftOf, emptyDraft } from '../member-draft';
import { together } from '../together';

export default function AddEditFamilyMemberContainer({
  route,
}: ScreenProps<'AddEditFamilyMemberContainer'>) {
  const memberID = route.params?.userData?.ID;
  const t = useTexts();
  // Without an ID there is no record to ask for. `together` counts an idle part as present, so the
  // form can open without one and start from `emptyDraft`.
  const member = useRecord(getFamilyMemberDetails, memberID ? { memberID } : false);
  const relationships = useList(getERTRelationshipsList, {}, { reload: 'never' });
  const residences = useList(getResidenceStatusList, {}, { reload: 'never' });
  useScreenTag('Add or Edit Family Members');

  const form = together([member, relationships, residences], () => {
    const choices = { relationships: relationships.rows ?? [], residences: residences.rows ?? [] };
    return { choices, draft: member.value ? draftOf(member.value, choices) : emptyDraft };
  });
  return (
    <Screen
      title={t(
        memberID
          ? 'EditFamilyMember.edit_family_member_title'
          : 'AddFamilyMember.add_family_member_title',
      )}
    >
      <Loaded shape="formInCard" {...form}>
        {(loaded) => <FamilyMemberForm {...loaded} />}
      </Loaded>
    </Screen>
  );
}
