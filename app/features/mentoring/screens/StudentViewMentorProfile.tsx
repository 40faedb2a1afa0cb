/*
 * Shows a mentor's card above all of that mentor's sessions. A single request feeds both: its
 * `head` is the mentor, its rows are the sessions. If the mentor turns out to be the signed-in
 * user, the link to the full profile goes away and the cards switch to the mentor's view.
 */
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { Subtitle } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestLatestMentorSessions } from '../actions';
import { ProfilePlaceholder } from '../components/ProfilePlaceholder';
import { SeeProfile } from '../components/SeeProfile';
import { SessionCard } from '../components/SessionCard';
import { UserProfileCard } from '../public';
import { navigateToMentorProfile } from '../routes';
import { userSelector } from '../selectors';
import type { MentoringSession } from '../types';

const renderSession = (session: MentoringSession) => <SessionCard session={session} />;
/**
 * A separate function and not a flag, because `renderRow` passes nothing but the session.
 */
const renderOwnSession = (session: MentoringSession) => <SessionCard isMentor session={session} />;

export default function StudentViewMentorProfile({
  route,
}: ScreenProps<'StudentViewMentorProfile'>) {
  const { mentorID } = route.params;
  const t = useTexts();
  const user = useSelector(userSelector);
  // `head` is taken out here because the rest is spread into the grid as its props.
  const { head: mentor, ...sessions } = useList(
    requestLatestMentorSessions,
    { mentorID },
    { reload: 'always' },
  );
  // Before the mentor is known, a signed-in user's id is compared with `undefined`, so the page
  // starts out as for a stranger.
  const isOwn = user.id === mentor?.userId;
  // The link needs only the `mentorID` from the route. It can therefore stand in the placeholder
  // too and be used before the card has loaded. For the user's own page it is `false`, which React
  // draws as nothing.
  const link = !isOwn && (
    <SeeProfile onPress={() => navigateToMentorProfile({ isStudent: true, mentorID })} />
  );
  // The top of the header has three cases: the card when there is a mentor, the placeholder while
  // there are no rows and no failure, and otherwise nothing. The last one covers a failed request
  // and a list that arrived without a mentor, where a placeholder would stay for good. The
  // subtitle is there in all of them.
  return (
    <Screen title={t('coaching_and_mentoring.mentor_profile.title')}>
      <GridInfiniteList
        {...sessions}
        header={
          <View style={styles.header}>
            {mentor ? (
              <UserProfileCard mentor={mentor}>{link}</UserProfileCard>
            ) : (
              !sessions.rows &&
              sessions.progress !== 'failed' && <ProfilePlaceholder>{link}</ProfilePlaceholder>
            )}
            <Subtitle role="heading" weight="bold">
              {t('coaching_and_mentoring.all_sessions')}
            </Subtitle>
          </View>
        }
        renderRow={isOwn ? renderOwnSession : renderSession}
        emptyPicture={Images.illustration.news_articles.empty_list}
        emptyText={t('coaching_and_mentoring.mentor_program.empty_active_sessions')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20 },
});
