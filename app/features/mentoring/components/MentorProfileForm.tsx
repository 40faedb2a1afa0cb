/*
 * Edits a biography, expertise tags and certificates in local state that starts from the given
 * profile, or empty without one. The button runs `submit`, which confirms a half-typed tag and
 * then saves at once, or for an application asks first and hands `save` to the question. `save`
 * dispatches one action with the three values, and its callback decides whether the screen closes
 * or stays open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { TagsCreator } from '@/components/fields/TagsCreator';
import { useTags } from '@/components/fields/use-tags';
import { TagsView } from '@/components/text/TagsView';
import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useShownUser } from '@/core/session/use-shown-user';
import { useTexts } from '@/i18n';

import { saveMentorProfile } from '../actions';
import { applicationQuestion, applicationSentAlert } from '../profile-alerts';
import { UserProfileCard } from '../public';
import type { MentorCertificate, MentorProfile } from '../types';
import { CertificatesField } from './CertificatesField';

const MOST_EXPERTISES = 5;

/** Changes the profile of a mentor, or sends an application to become one. */
export function MentorProfileForm({ profile }: { profile?: MentorProfile }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const user = useShownUser();
  // Stays false after an application was sent, although a profile exists from then on.
  const [isEditing] = useState(!!profile);
  // The profile is read here only on the first render, so a reload does not overwrite what the
  // user has typed since.
  const [biography, setBiography] = useState(profile?.shortBiography ?? '');
  const expertises = useTags({ most: MOST_EXPERTISES, first: profile?.expertises });
  // Undefined means untouched, and the list then follows the profile, also after a reload. An
  // array is the user's own version and wins, even an empty one after the last certificate was
  // removed.
  const [changed, setChanged] = useState<MentorCertificate[]>();
  const stored = profile?.certificates ?? [];
  const certificates = changed ?? stored;

  const save = () => {
    // After an edit, a reloaded profile lets the form stay open with the stored certificates.
    // Without the reload it closes, because the ids are not there for a second save.
    const callback = (isReloaded: boolean) => {
      if (!isEditing) {
        close();
        dispatch(showCustomAlert(applicationSentAlert()));
        return;
      }
      // The reloaded certificates have ids. Sent again without them, they would be stored twice.
      if (isReloaded) setChanged(undefined);
      else close();
      const title = t('coaching_and_mentoring.create_update_mentor_profile.profile_update_success');
      dispatch(setToaster({ title, type: 'SUCCESS' }));
    };
    // `submit` calls `add()` just before, but this closure still holds the tags of its own render.
    // `all` already counts the typed word, so it is sent too. Above the limit, only the confirmed
    // tags go out.
    const { added, all, isTooMany } = expertises;
    const data = {
      short_biography: biography,
      expertises: isTooMany ? added : all,
      certificates,
    };
    dispatch(saveMentorProfile({ data, isEditing, callback }));
  };
  const submit = () => {
    // Adds a word that the user has typed but not confirmed.
    if (!expertises.isTooMany) expertises.add();
    if (isEditing) save();
    else dispatch(showCustomAlert(applicationQuestion(save)));
  };

  // One typed but unconfirmed tag is enough to enable the button, while a biography of spaces is
  // not. `CertificatesField` hands over a function instead of a list, so that quick changes build
  // on each other and the first one starts from the stored list.
  return (
    <Form
      footer={
        <Button filled disabled={!biography.trim() || expertises.all.length === 0} onPress={submit}>
          {isEditing
            ? t('general.save')
            : t('coaching_and_mentoring.create_update_mentor_profile.apply_as_mentor')}
        </Button>
      }
    >
      <View>
        <UserProfileCard mentor={user} />
      </View>
      <Field label={t('coaching_and_mentoring.create_update_mentor_profile.short_bio')} required>
        <CustomTextArea
          value={biography}
          onChangeText={setBiography}
          maxLength={300}
          placeholder={t('coaching_and_mentoring.create_update_mentor_profile.explain_self')}
        />
      </Field>
      <Field
        stacked
        label={t('coaching_and_mentoring.create_update_mentor_profile.area_expertise')}
      >
        <TagsCreator
          {...expertises.creator}
          maxLength={30}
          placeholder={t('coaching_and_mentoring.create_update_mentor_profile.add_expertise')}
          hint={t('coaching_and_mentoring.create_update_mentor_profile.choose_tags')}
        />
        {expertises.added.length > 0 && (
          <TagsView tags={expertises.added} onRemoveTag={expertises.remove} />
        )}
      </Field>
      <CertificatesField
        certificates={certificates}
        onChange={(change) => setChanged((before) => change(before ?? stored))}
      />
    </Form>
  );
}
