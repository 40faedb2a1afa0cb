/*
 * Lets users create or change their own mentor profile with one and the same form. The title
 * follows the loaded record: as long as there is no `profile` in it, also while it is still
 * loading, it speaks of creating one.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestMentorProfile } from '../actions';
import { MentorProfileForm } from '../components/MentorProfileForm';

export default function CreateUpdateMentorProfileContainer() {
  const t = useTexts();
  const own = useRecord(requestMentorProfile);
  return (
    <Screen
      title={t(
        `coaching_and_mentoring.create_update_mentor_profile.${own.value?.profile ? 'update_profile' : 'create_profile'}`,
      )}
    >
      <Loaded isForm {...own}>
        {({ profile }) => <MentorProfileForm profile={profile} />}
      </Loaded>
    </Screen>
  );
}
