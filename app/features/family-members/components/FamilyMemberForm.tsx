/*
 * Edits a family member together with a list of vaccinations and saves both through one action.
 * The whole form lives in a single `draft` state: the fields and vaccination items send partial
 * changes up, and these are merged into it. `bodyOf` derives the member to send on each render,
 * and its result decides whether saving is possible. After a save, `told` either closes the screen
 * or keeps the form open with what is still unsaved.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { Revealed } from '@/components/fields/Revealed';
import { CardTitle } from '@/components/text/CardTitle';
import { Text } from '@/components/text/Typography';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { deleteVaccinationCertificate, saveFamilyMember } from '../actions';
import {
  bodyOf,
  isVaccinationComplete,
  newVaccination,
  type Choices,
  type MemberDraft,
  type VaccinationDraft,
} from '../member-draft';
import { useNotices } from '../use-notices';
import { MemberFields } from './MemberFields';
import { VaccinationInfoItem } from './VaccinationInfoItem';

interface Props {
  /** The initial values. */
  draft: MemberDraft;
  choices: Choices;
}

/**
 * The `draft` prop lands in `stored` and only seeds the state, so a later change of that prop does
 * not replace what the user is editing.
 */
export function FamilyMemberForm({ choices, ...stored }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { tellDone, tellProblem } = useNotices();
  // Falls back to the id kept with the tokens as long as the profile or its id is missing.
  const userId = useSelector(({ appReducer }) => appReducer.profile?.id ?? appReducer.tokens.id);
  const [draft, setDraft] = useState(stored.draft);
  const { ID, vaccinations } = draft;
  // A falsy result means that the draft cannot be sent yet: it disables the save button and also
  // guards its press handler.
  const member = bodyOf(draft, userId);
  // Undefined when there are no vaccinations, which leaves the add button enabled. Otherwise the
  // last entry must be complete before another can be added.
  const last = vaccinations.at(-1);

  // Merges into the newest state and not into the `draft` of this render, so that several changes
  // in a row do not overwrite one another.
  const edit = (change: Partial<MemberDraft>) => setDraft((before) => ({ ...before, ...change }));
  const changeVaccinations = (change: (entries: VaccinationDraft[]) => VaccinationDraft[]) =>
    setDraft((before) => ({ ...before, vaccinations: change(before.vaccinations) }));
  // Finds the entry by `key`, as positions shift when an entry is removed. Setting `isEdited`
  // marks it as unsaved, which `told` relies on after saving.
  const editVaccination = (key: number, change: Partial<VaccinationDraft>) =>
    changeVaccinations((entries) =>
      entries.map((entry) => (entry.key === key ? { ...entry, ...change, isEdited: true } : entry)),
    );

  // An entry is removed locally and without a question if the member or the entry has no id yet.
  // Otherwise the user must confirm, and `remove` is handed to the delete action as its callback
  // instead of being run here.
  const deleteVaccination = ({ key, id }: VaccinationDraft, number: number) => {
    const remove = () =>
      changeVaccinations((entries) => entries.filter((each) => each.key !== key));
    if (!ID || !id) {
      remove();
      return;
    }
    dispatch(
      showCustomAlert({
        type: 'FAMILY_MEMBER_GENERAL',
        title: t('EditFamilyMember.delete_vaccine_title'),
        body: t('EditFamilyMember.delete_vaccine_message', { number }),
        deleteButton: true,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: () =>
          dispatch(deleteVaccinationCertificate({ memberID: ID, vaccineID: id, callback: remove })),
      }),
    );
  };

  // Handles three outcomes of a save. Without `left` it reports the problem and leaves the form
  // untouched; with edited vaccinations in `left` the save was partial; otherwise everything is
  // stored and the screen closes.
  const told = (left?: MemberDraft, message?: string) => {
    if (!left) {
      tellProblem(message);
      return;
    }
    // Numbers follow the position in the list, as in the headings of the items. If only the second
    // of three entries is still edited, `missing` holds one text, with number 2.
    const missing = left.vaccinations.flatMap(({ isEdited }, at) =>
      isEdited ? [t('AddFamilyMember.vaccine_info_number', { number: at + 1 })] : [],
    );
    // Taking over `left` makes the next press of the button continue from what this save returned.
    // A given message comes first, with the list of unsaved vaccines on the line below.
    if (missing.length > 0) {
      setDraft(left);
      const text = t('AddFamilyMember.not_all_saved', { vaccines: missing.join(', ') });
      tellProblem(message ? `${message}\n${text}` : text);
      return;
    }
    tellDone();
    close();
  };

  return (
    <Form
      footer={
        <ButtonRow>
          <Button onPress={() => close()}>{t('general.cancel')}</Button>
          <Button
            filled
            disabled={!member}
            onPress={() => member && dispatch(saveFamilyMember({ draft, member, callback: told }))}
          >
            {t('general.save')}
          </Button>
        </ButtonRow>
      }
    >
      <MemberFields draft={draft} choices={choices} onEdit={edit} />
      <View style={styles.heading}>
        <CardTitle>{t('AddFamilyMember.vaccination_status')}</CardTitle>
        <Text color={Colors.TEXT_ASH}>{t('AddFamilyMember.update_covid_message')}</Text>
      </View>
      {vaccinations.map((entry, at) => (
        <Revealed key={entry.key}>
          <VaccinationInfoItem
            item={entry}
            number={at + 1}
            onEdit={(change) => editVaccination(entry.key, change)}
            onDelete={() => deleteVaccination(entry, at + 1)}
          />
        </Revealed>
      ))}
      <Button
        disabled={last && !isVaccinationComplete(last)}
        onPress={() => changeVaccinations((entries) => [...entries, newVaccination(entries)])}
        testID="FAMILY_MEMBER.ADD_EDIT_FAMILY_MEMBER.ADD_VACCINATION_INFO"
      >
        {`+ ${t('AddFamilyMember.add_vaccination_info')}`}
      </Button>
    </Form>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4, marginTop: 12 },
});
