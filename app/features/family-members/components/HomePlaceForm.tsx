/*
 * Edits where the user works from home: the kind of place, the address, the regions and an
 * emergency contact. All input is kept in one `draft`, from which `problemsOf` works out on each
 * render what is missing or wrong. Pressing the button records those problems in `found`, which
 * makes them visible and feeds `NewestCheck`, the context around the `CheckedPart`s. With no
 * problems left, the draft is sent, and after a success the related lists are requested again in
 * the background.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { OTHER } from '@/components/fields/Choices';
import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { RadioList } from '@/components/fields/RadioList';
import { useFormInScreen } from '@/core/navigation/forms';
import { regexNoEmptyString } from '@/core/validations';
import { useServerText, useTexts } from '@/i18n';

import {
  getWFHLocationDetails,
  getWFHLocationList,
  requestFamilyMembers,
  updateWFHData,
} from '../actions';
import {
  homePlaceDraftOf,
  OTHERS,
  problemsOf,
  recordOf,
  shownPlaces,
  type HomePlaceChoices,
  type HomePlaceDraft,
  type Problem,
} from '../home-place';
import { useRegionLists } from '../use-home-place';
import { useNotices } from '../use-notices';
import { CheckedPart, NewestCheck } from './CheckedPart';
import { EmergencyContactFields } from './EmergencyContactFields';
import { RegionFields } from './RegionFields';

interface Props {
  /** The initial values. */
  draft: HomePlaceDraft;
  choices: HomePlaceChoices;
  onReveal: (part: View) => void;
}

export function HomePlaceForm({ choices, onReveal, ...stored }: Props) {
  const t = useTexts();
  const serverText = useServerText();
  const dispatch = useDispatch();
  const { tellDone, tellProblem } = useNotices();
  useFormInScreen();
  const [draft, setDraft] = useState(stored.draft);
  // The problems at the last press of the button. It starts empty, so an untouched form shows no
  // errors from `isMissing`.
  const [found, setFound] = useState<Problem[]>([]);
  // The address and contact inputs do their own checking, so `save` has to ask them through these
  // refs.
  const address = useRef<Checked>(null);
  const contact = useRef<Checked>(null);

  // Follows the regions of the draft, so choosing another region also affects which lists are
  // used.
  const lists = useRegionLists(draft.regions);
  // If its list does not load, a region keeps its stored name.
  const regions = draft.regions.map(
    (region, level) => lists[level].rows?.find(({ id }) => id === region.id) ?? region,
  );

  const edit = (change: Partial<HomePlaceDraft>) =>
    setDraft((before) => ({ ...before, ...change }));
  const problems = problemsOf(draft);
  // A problem that a later choice has caused is shown only after the next press of the button.
  const isMissing = (name: Problem) => found.includes(name) && problems.includes(name);

  // Stops at the first stage if there are problems: the errors appear and nothing is sent.
  const save = () => {
    // The copy is a new array on every press. This changes `check` below even when the same
    // problems are found again, whereas setting the same array twice would not cause a new render.
    setFound([...problems]);
    if (problems.length > 0) {
      address.current?.checkValidation(true);
      contact.current?.checkValidation(true);
      return;
    }
    // Each edit creates a new draft object, so `now === draft` holds only if nothing was changed
    // since the render in which the button was pressed. A missing `data` counts as an empty
    // record.
    const refill = ({ data = {} }) =>
      // Keeps what the user has typed meanwhile.
      setDraft((now) => (now === draft ? homePlaceDraftOf(data, choices) : now));
    // A failed update returns before the requests, so the draft stays as typed and can be sent
    // again. Only the request for the details gets `refill`, since the form is filled from that
    // answer.
    const callback = (isDone: boolean, message?: string) => {
      if (!isDone) return tellProblem(message);
      tellDone(message);
      dispatch(requestFamilyMembers({ inBackground: true }));
      dispatch(getWFHLocationList({ inBackground: true }));
      dispatch(getWFHLocationDetails({ inBackground: true, callback: refill }));
    };
    // Sends `regions` in place of `draft.regions`, so that the names come from the loaded lists
    // where those have the region.
    dispatch(updateWFHData({ data: recordOf({ ...draft, regions }, choices), callback }));
  };

  // Keeps the same object while the user types, so that consumers of the context see a new value
  // only after a press or when `onReveal` changes.
  const check = useMemo(() => ({ found, reveal: onReveal }), [found, onReveal]);
  // The radio list works with positions and the draft with codes. An index without a place, such
  // as 3 when there are three places, becomes `OTHERS` through `??`. In the other direction, a
  // code that is not among the places gives -1.
  const places = shownPlaces(choices.places);
  return (
    <NewestCheck value={check}>
      <View style={styles.form}>
        <CheckedPart name="place">
          <Field
            label={t('FamilyMember.currently_perform_wfh_activity')}
            error={isMissing('place') && t('FamilyMember.error_select_work_location')}
          >
            <CheckedPart name="others">
              <RadioList
                isCards
                data={places.map((place) => ({
                  id: place.code,
                  name: serverText(place, 'description'),
                }))}
                initialSelection={
                  draft.place === OTHERS
                    ? OTHER
                    : places.findIndex(({ code }) => code === draft.place)
                }
                onChangeSelection={(index) => edit({ place: places[index]?.code ?? OTHERS })}
                hasOther
                otherAnswer={draft.others}
                onPressOtherSubmit={(others) => edit({ others })}
                isError={isMissing('others')}
                errorText={t('FamilyMember.error_other_description')}
              />
            </CheckedPart>
          </Field>
        </CheckedPart>
        <CheckedPart name="address">
          <Field label={t('general.address')} required>
            <CustomTextInput
              ref={address}
              value={draft.address}
              onChangeText={(text) => edit({ address: text })}
              placeholder={t('components.type_here')}
              regexExpression={regexNoEmptyString}
              testID="FAMILY_MEMBER_ADDRESS_TEXT_INPUT"
            />
          </Field>
        </CheckedPart>
        <RegionFields
          lists={lists}
          value={regions}
          onChange={(chosen) => edit({ regions: chosen })}
          isMissing={isMissing}
        />
        <EmergencyContactFields
          ref={contact}
          draft={draft}
          relations={choices.relations}
          onEdit={edit}
          isMissing={isMissing}
        />
        <Button filled onPress={save}>
          {t('general.update')}
        </Button>
      </View>
    </NewestCheck>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
