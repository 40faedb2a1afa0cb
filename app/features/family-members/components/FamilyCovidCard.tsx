/*
 * Lists the family's Covid cases in a card and lets the user open or delete each one. `useList`
 * holds the rows and `Loaded` hands them to the render function, which turns each case into a
 * `FamilyListItem`. Deleting runs in steps: the row asks through an alert, the alert's primary
 * button dispatches the deletion, and the callback given to that action updates the list.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { Loaded } from '@/components/loading/Loaded';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { navigateToFamilyCovidInformation } from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { deleteFamilyCovidInfo, getCovidInfoFamilyMembersList } from '../actions';
import type { ListedCovidCase } from '../types';
import { FamilyListItem } from './FamilyListItem';
import { RowsOfCard } from './RowsOfCard';

export function FamilyCovidCard() {
  const t = useTexts();
  const dispatch = useDispatch();
  const list = useList(getCovidInfoFamilyMembersList);

  const remove = (id: string) => {
    // Filters the deleted case out of the rows already held before asking for a reload, so the row
    // does not have to wait for the new list to arrive. An id that matches no row leaves the
    // others as they are.
    const callback = () => {
      list.editRows((cases) => cases.filter((each) => each.id !== id));
      list.onReload();
    };
    dispatch(deleteFamilyCovidInfo({ id, callback }));
  };
  // Dispatches only the question; `remove` runs from the primary button and from nowhere else in
  // this component.
  const askToRemove = ({ id, fullName }: ListedCovidCase) =>
    dispatch(
      showCustomAlert({
        type: 'FAMILY_MEMBER_DELETE_BUTTON',
        body: t('DeleteFamilyMember.delete_family_member_message', { name: fullName }),
        deleteButton: true,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: () => remove(id),
      }),
    );

  // An empty list shows the description text in place of rows. The row callback passes
  // `cases[at]`, since destructuring the case for display leaves no name for the whole object.
  return (
    <HeaderCard headerTextComponent={<CardTitle>{t('FamilyCovidInformation.header')}</CardTitle>}>
      <Loaded small {...list} value={list.rows} placeholder={<RowsOfCard />}>
        {(cases) =>
          cases.length > 0 ? (
            <View style={styles.rows}>
              {cases.map(({ id, fullName, relationship, symptoms }, at) => (
                <FamilyListItem
                  key={id}
                  fullName={fullName}
                  familyRelationship={relationship}
                  secondaryText={symptoms}
                  onEdit={() =>
                    navigateToFamilyCovidInformation({ familyCovidInformation: { id } })
                  }
                  onDelete={() => askToRemove(cases[at])}
                />
              ))}
            </View>
          ) : (
            <Caption align="center" color={Colors.TEXT_ASH}>
              {t('FamilyCovidInformation.description')}
            </Caption>
          )
        }
      </Loaded>
      <Button onPress={() => navigateToFamilyCovidInformation()}>
        {`+ ${t('FamilyCovidInformation.update_information')}`}
      </Button>
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
});
