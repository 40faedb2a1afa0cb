/*
 * Shows the biography, expertise and certificates of one mentor, either the user or somebody else,
 * as `isStudent` in the route says. Each case has its own source, and the results are brought into
 * one shape, so that a single layout serves both. The button for editing appears for the user's
 * own profile alone.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { TagsView } from '@/components/text/TagsView';
import { Caption, Text } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestLatestMentorSessions, requestMentorProfile } from '../actions';
import { UserProfileCard } from '../public';
import { navigateToCreateUpdateMentorProfile } from '../routes';
import { userSelector } from '../selectors';

export default function MentorProfileContainer({ route }: ScreenProps<'MentorProfileContainer'>) {
  const { params } = route;
  const t = useTexts();
  const user = useSelector(userSelector);
  // React needs the same hooks in the same order on each render. That is why both sources are
  // called here and the choice lies in the arguments: the one that is not wanted gets `false`.
  const own = useRecord(requestMentorProfile, params.isStudent ? false : {});
  // Another mentor is read from the `head` that comes with the list of their sessions, not from a
  // profile request.
  const other = useList(
    requestLatestMentorSessions,
    params.isStudent && { mentorID: params.mentorID },
  );
  // `value` must follow the spread to replace the one inside it. For the user's own page, fields
  // of the mentor profile win over those of the signed-in user, and `userId` is set last. Without
  // a profile the `&&` stops before the merge, so that the user's account data alone never passes
  // for a mentor.
  const shown = params.isStudent
    ? { ...other, value: other.head }
    : {
        ...own,
        value: own.value?.profile && { ...user, ...own.value.profile, userId: user.id ?? '' },
      };
  // Certificates are numbered from 1, so the one at index 0 gets "1" after its heading. The `!!`
  // before the length matters: for an empty list the bare 0 would be drawn, and React Native
  // throws on a number outside a text.
  return (
    <Screen title={t('coaching_and_mentoring.mentor_profile.title')}>
      <Loaded shape="facts" {...shown}>
        {(mentor) => (
          <ScrollPage>
            <UserProfileCard mentor={mentor} />
            <Card style={styles.card}>
              <View style={styles.part}>
                <Text color={Colors.TEXT_ASH}>
                  {t('coaching_and_mentoring.mentor_profile.profile_biography')}
                </Text>
                <Caption>{mentor.shortBiography}</Caption>
              </View>
              <Divider />
              <View style={styles.part}>
                <Text color={Colors.TEXT_ASH}>
                  {t('coaching_and_mentoring.mentor_profile.expertise')}
                </Text>
                <TagsView tags={mentor.expertises} />
              </View>
              {!!mentor.certificates?.length && <Divider />}
              {mentor.certificates?.map(({ idCertificate, name, organization }, at) => (
                <View key={idCertificate} style={styles.part}>
                  <Text color={Colors.TEXT_ASH}>
                    {`${t('coaching_and_mentoring.mentor_profile.license_certifications')} ${at + 1}`}
                  </Text>
                  <Caption weight="bold">{name}</Caption>
                  <Text color={Colors.TEXT_ASH}>{organization}</Text>
                </View>
              ))}
            </Card>
          </ScrollPage>
        )}
      </Loaded>
      {!params.isStudent && (
        <BottomBar>
          <Button
            buttonImage={Images.icons.mentoring.ic_edit_profile}
            onPress={() => navigateToCreateUpdateMentorProfile()}
          >
            {t('coaching_and_mentoring.mentor_profile.edit_profile')}
          </Button>
        </BottomBar>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  part: { gap: 4 },
});
