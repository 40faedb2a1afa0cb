/*
 * Lists the family members in a card, each with a relationship, an age where known, and buttons to
 * edit or delete. Two lists are loaded: the members themselves and the relationships, which serve
 * only to turn a member's code into readable text. A deletion passes through an alert to `remove`,
 * whose callback changes the rows only after the action reports success. Adding and editing happen
 * on another screen, which receives just the member's ID.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { Loaded } from '@/components/loading/Loaded';
import { CardTitle } from '@/components/text/CardTitle';
import { Text } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';

import { deleteFamilyMember, getERTRelationshipsList, requestFamilyMembers } from '../actions';
import { byCode } from '../by-code';
import { navigateToAddEditFamilyMember } from '../routes';
import type { ListedFamilyMember } from '../types';
import { useNotices } from '../use-notices';
import { FamilyListItem } from './FamilyListItem';
import { RowsOfCard } from './RowsOfCard';

export function FamilyMembersCard() {
  const t = useTexts();
  const serverText = useServerText();
  const dispatch = useDispatch();
  const { tellProblem } = useNotices();
  const list = useList(requestFamilyMembers);
  // The rows can be undefined, so `relationOf` reads them with `?.` and the members can be shown
  // without waiting for this list.
  const relations = useList(getERTRelationshipsList, {}, { reload: 'never' }).rows;

  // Uses `||`, so an empty text falls back to the raw code just as a missing one does. A member
  // whose code is not in the list therefore still shows that code.
  const relationOf = ({ familyRelationship }: ListedFamilyMember) =>
    serverText(relations?.find(byCode(familyRelationship)), 'description') || familyRelationship;

  const remove = (id: string) =>
    dispatch(
      deleteFamilyMember({
        id,
        // On failure the rows stay as they are and only the problem is told. On success the member
        // is filtered out first, then the list is reloaded, and last the success alert is shown.
        callback: (isDone, message) => {
          if (!isDone) {
            tellProblem(message);
            return;
          }
          list.editRows((members) => members.filter(({ ID }) => ID !== id));
          list.onReload();
          dispatch(
            showCustomAlert({
              type: 'GENERAL',
              title: t('FamilyMember.update_success_header'),
              body: t('FamilyMember.update_success_message'),
            }),
          );
        },
      }),
    );
  // Names the member in the question. The ID is captured here, so a reload while the alert is open
  // does not change who is deleted.
  const askToRemove = ({ ID, fullName }: ListedFamilyMember) =>
    dispatch(
      showCustomAlert({
        type: 'FAMILY_MEMBER_DELETE_BUTTON',
        title: t('DeleteFamilyMember.delete_family_member_title'),
        body: t('DeleteFamilyMember.delete_family_member_message', { name: fullName }),
        deleteButton: true,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: () => remove(ID),
      }),
    );

  // An empty list shows nothing between the introduction and the add button. The age is compared
  // with `undefined` and not tested for truth, so that a baby of age 0 still gets a line with 0.
  return (
    <HeaderCard headerTextComponent={<CardTitle>{t('FamilyMember.member_list')}</CardTitle>}>
      <Text color={Colors.TEXT_ASH}>{t('FamilyMember.rented_or_living_alone')}</Text>
      <Loaded small {...list} value={list.rows} placeholder={<RowsOfCard />}>
        {(members) =>
          members.length > 0 && (
            <View style={styles.rows}>
              {members.map((member, at) => (
                <FamilyListItem
                  key={member.ID}
                  fullName={member.fullName}
                  familyRelationship={relationOf(member)}
                  secondaryText={
                    member.age === undefined ? undefined : `${t('general.age')} ${member.age}`
                  }
                  onEdit={() => navigateToAddEditFamilyMember({ userData: { ID: member.ID } })}
                  onDelete={() => askToRemove(member)}
                  editButtonTestID={`FAMILY_MEMBER.FAMILY_MEMBERS_LIST.EDIT_BUTTON_${at}`}
                  deleteButtonTestID={`FAMILY_MEMBER.FAMILY_MEMBERS_LIST.DELETE_BUTTON_${at}`}
                />
              ))}
            </View>
          )
        }
      </Loaded>
      <Button onPress={() => navigateToAddEditFamilyMember()}>
        {`+ ${t('AddFamilyMember.add_family_member_title')}`}
      </Button>
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
});
