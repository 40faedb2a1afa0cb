import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { TagsCreator, withTyped } from '@/components/fields/TagsCreator';
import { TagsView } from '@/components/text/TagsView';
import { goBack } from '@/core/navigation';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useShownUser } from '@/core/use-shown-user';
import { useTexts } from '@/i18n';

import { saveMentorProfile } from '../actions';
import { applicationQuestion, applicationSentAlert } from '../profile-alerts';
import { UserProfileCard } from '../public';
import type { MentorCertificate, MentorProfile } from '../types';
import { CertificatesField } from './CertificatesField';

const MOST_EXPERTISES = 5;

/** Changes the profile of a mentor, or applies as one. */
export function MentorProfileForm({ profile }: { profile?: MentorProfile }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const user = useShownUser();
  // An application that has been sent must not turn into a change.
  const [isEditing] = useState(!!profile);
  const [biography, setBiography] = useState(profile?.shortBiography ?? '');
  const [added, setAdded] = useState(profile?.expertises ?? []);
  const [typed, setTyped] = useState('');
  const expertises = withTyped(added, typed);
  const isTooMany = expertises !== added && expertises.length > MOST_EXPERTISES;
  const [changed, setChanged] = useState<MentorCertificate[]>();
  const stored = profile?.certificates ?? [];
  const certificates = changed ?? stored;

  const save = () => {
    const callback = (isReloaded: boolean) => {
      if (!isEditing) return void dispatch(showCustomAlert(applicationSentAlert()));
      // New certificates have ids now. Sent again without them, they would be stored twice.
      if (isReloaded) setChanged(undefined);
      else goBack();
      const title = t('coaching_and_mentoring.create_update_mentor_profile.profile_update_success');
      dispatch(setToaster({ title, type: 'SUCCESS' }));
    };
    // The form stays open: what has been saved must not look as if it were still to be added.
    setAdded(expertises);
    setTyped('');
    const data = { short_biography: biography, expertises, certificates };
    dispatch(saveMentorProfile({ data, isEditing, callback }));
  };

  return (
    <Form
      footer={
        <Button
          filled
          disabled={!biography.trim() || expertises.length === 0 || isTooMany}
          onPress={isEditing ? save : () => dispatch(showCustomAlert(applicationQuestion(save)))}
        >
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
          value={typed}
          onChangeText={setTyped}
          onTagCreate={() => setAdded(expertises)}
          maxLength={30}
          isAddButtonDisabled={isTooMany}
          placeholder={t('coaching_and_mentoring.create_update_mentor_profile.add_expertise')}
          hint={t('coaching_and_mentoring.create_update_mentor_profile.choose_tags')}
        />
        {added.length > 0 && (
          <TagsView
            tags={added}
            onRemoveTag={({ index }) => setAdded(added.filter((_, at) => at !== index))}
          />
        )}
      </Field>
      <CertificatesField
        certificates={certificates}
        onChange={(change) => setChanged((before) => change(before ?? stored))}
      />
    </Form>
  );
}
