/*
 * Shows the form for adding a family member's case or updating a stored one. The answers are held
 * in one draft in component state, which the field groups receive and change through the same edit
 * function. The detailed conditions are the exception: they sit in the Redux store, where the form
 * puts the stored ones when it opens and from where it reads them back. On each render, draft,
 * conditions and photo are turned into a request body, and the form can be saved only while there
 * is one. A save ends in a callback that either closes the form or keeps it open for the photo.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { CardTitle } from '@/components/text/CardTitle';
import { useRecord } from '@/core/loading/loaded';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import type { AppValue } from '@/features/family-members/public';
import { useServerText, useTexts } from '@/i18n';

import {
  addUpdateFamilyCovidInfo,
  deleteSwabTestResult,
  findSwabTestImage,
  setDetailedConditionList,
} from '../actions';
import { byDay } from '../by-day';
import { bodyOf, draftOf, isBegun, type CovidDraft } from '../covid-draft';
import { navigateToDetailedConditions, navigateToFamilyCovidInfoChangeToNegative } from '../routes';
import { testID } from '../test-id';
import type { Arrived, Choices, FamilyCovidRecord } from '../types';
import { useNotices } from '../use-notices';
import { PersonFields } from './PersonFields';
import { SwabFields } from './SwabFields';
import { TracingFields } from './TracingFields';

interface Props {
  choices: Choices;
  /**
   * Absent for a new case. Its id decides between adding and updating throughout the form.
   */
  stored?: FamilyCovidRecord;
  /** Called with whether leaving would lose any input. */
  onBegun: (isBegun: boolean) => void;
}

export function FamilyCovidForm({ choices, stored, onBegun }: Props) {
  const t = useTexts();
  const serverText = useServerText();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { tellDone, tellRefused, tellPhotoIsMissing } = useNotices();
  const conditions = useSelector((state) => state.familyCovidInfoReducer.detailConditions);
  // Computed once, so later changes of choices or stored do not overwrite what the user has typed.
  // It also keeps the starting relationship: a user who has to choose one again still sees the
  // dropdown after choosing, because first.relationship stays undefined.
  const [first] = useState(() => draftOf(choices, stored));
  const [draft, setDraft] = useState(first);
  const [arrived, setArrived] = useState<Arrived>();
  const { relationship, condition, photo } = draft;
  const id = stored?.id;
  // A new case has no id and so no stored photo to look for; false then takes the place of the
  // parameters.
  const savedPhoto = useRecord(findSwabTestImage, id ? { id, inBackground: true } : false);
  // Derived on every render rather than kept in state, so it cannot lag behind the draft. A stored
  // photo counts only once its address is known; until then the body is undefined unless a new
  // photo was picked.
  const body = bodyOf(draft, conditions, !!savedPhoto.value?.address);
  const labelOf = (entry: AppValue) => serverText(entry, 'description');

  const storedConditions = stored?.detailConditions;
  // Those of a form below, if a push message has led from there to this one.
  const [covered] = useState(conditions);
  // Fills the shared list with the conditions of this case, or empties it for a new one, and puts
  // the covered list back on unmount. The fallback to an empty array stays inside the effect: as a
  // dependency, a new array on every render would run the effect again and throw away conditions
  // the user has added.
  useEffect(() => {
    dispatch(setDetailedConditionList(byDay(storedConditions ?? [])));
    return () => void dispatch(setDetailedConditionList(covered));
  }, [storedConditions, covered, dispatch]);
  const hasBegun = isBegun(draft, conditions);
  // Reports after the first render and then when the answer changes. A parent that passes a new
  // function on each render is called after each render, so onBegun should keep its identity.
  useEffect(() => onBegun(hasBegun), [hasBegun, onBegun]);

  // Merges into the latest draft, so two edits made before the next render both survive. A key
  // given as undefined clears that answer, which is how a picked photo is removed.
  const edit = (change: Partial<CovidDraft>) => setDraft((before) => ({ ...before, ...change }));
  // Runs when a save has gone through. If something is left, the case was stored but its photo was
  // not: the form stays open and remembers what arrived, so that the next save can send the photo
  // alone. Otherwise the form closes before the notice is shown, so closing does not depend on the
  // notice being dismissed.
  const told = (left?: Arrived, message?: string) => {
    setArrived(left);
    if (left) return tellPhotoIsMissing(message);
    close();
    return tellDone();
  };
  // The photo travels beside the body, not in it, and arrived carries the result of an earlier,
  // partly successful save. Without an id the case is added.
  const save = () => {
    if (!body) return;
    const answers = { callback: told, onRefused: tellRefused };
    dispatch(addUpdateFamilyCovidInfo({ id, data: body, photo, arrived, ...answers }));
  };
  const askToRemovePhoto = (caseId: string) =>
    dispatch(
      showCustomAlert({
        type: 'FORGOT_PASSWORD_ALERT',
        title: t('FamilyCovidInformation.delete_swab_test_message'),
        deleteButton: true,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        // Nothing is deleted before the user confirms. Afterwards the loaded record is replaced by
        // an empty one, so its address is gone: the upload box comes back and the form is
        // incomplete until a new photo is picked.
        onPressPrimaryButton: () =>
          dispatch(
            deleteSwabTestResult({ id: caseId, callback: () => savedPhoto.edit(() => ({})) }),
          ),
      }),
    );

  // What is shown depends on the draft and the id: the tracing questions appear only for a
  // relationship that has that feature, and the change to negative only for a stored case, since
  // it needs the id.
  return (
    <Form
      footer={
        <Button filled disabled={!body} onPress={save} testID={testID('UPDATE_ACTION')}>
          {t('general.update')}
        </Button>
      }
    >
      <HeaderCard
        headerTextComponent={
          <CardTitle>
            {t(id ? 'FamilyCovidInformation.update_member' : 'FamilyCovidInformation.add_member')}
          </CardTitle>
        }
      >
        <PersonFields
          draft={draft}
          relationships={choices.relationships}
          isStored={!!id}
          isRelationshipFixed={!!first.relationship}
          onEdit={edit}
        />
        {relationship?.hasTracingFeature && <TracingFields draft={draft} onEdit={edit} />}
        <Field label={t('FamilyCovidInformation.current_conditions')} required>
          <CustomDropdown
            data={choices.conditions.map((entry) => ({ name: labelOf(entry), entry }))}
            value={condition && labelOf(condition)}
            onValueChange={({ entry }) => edit({ condition: entry })}
            placeholderText={t('FamilyCovidInformation.select_condition')}
            testID={testID('CONTACT_CURRENT_CONDITIONS_LIST')}
          />
        </Field>
        {/* The form needs at least one condition. */}
        <Field hint={conditions.length > 0 ? undefined : t('detailed-conditions.card-description')}>
          <Button
            invertOrder
            buttonImage={Images.icons.general.ic_plus_circle}
            onPress={() => navigateToDetailedConditions()}
            testID={testID('ADD_DETAIL_CONDITIONS')}
          >
            {t('FamilyCovidInformation.add_details_conditions')}
          </Button>
        </Field>
        <SwabFields
          draft={draft}
          swabTypes={choices.swabTypes}
          onEdit={edit}
          // If it is unknown whether a photo is stored, the user has to choose one.
          savedPhoto={
            id && (savedPhoto.value || savedPhoto.progress !== 'failed') ? savedPhoto : undefined
          }
          onRemoveSaved={() => id && askToRemovePhoto(id)}
          testIDs={{
            type: testID('SWAB_TEST_TYPES_LIST'),
            date: testID('SWAB_TEST_TYPES_DATE'),
            upload: testID('UPLOAD_SWAB_TEST_IMAGE'),
            remove: testID('REMOVE_SWAB_TEST_IMAGE'),
          }}
        />
      </HeaderCard>
      {id && (
        <Button
          onPress={() =>
            navigateToFamilyCovidInfoChangeToNegative({
              updateUser: {
                userId: id,
                relationship: relationship?.title ?? '',
                fullName: draft.fullName,
                address: draft.address,
              },
            })
          }
          testID={testID('CHANGE_STATUS_NEGATIVE_NAVIGATE_BUTTON')}
        >
          {t('FamilyCovidInformation.change_status_negative')}
        </Button>
      )}
    </Form>
  );
}
