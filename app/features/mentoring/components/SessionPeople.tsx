/*
 * Shows how full a session is and, if it has a mentor, a card about that person. One question,
 * whether the user counts as the mentor, steers both parts. The mentor can press the count to open
 * the list of attendees, and anyone else can press through to the profile of the mentor instead.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption, Subtitle, Text } from '@/components/text/Typography';
import { navigateToStudentViewMentorProfile } from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { isFull, placesOf } from '../places';
import { navigateToSessionAttendees } from '../routes';
import { userSelector } from '../selectors';
import type { SessionDetails } from '../types';
import { MentorInfoCard } from './MentorInfoCard';

interface Props {
  session: SessionDetails;
  isMentor: boolean;
}

/** How many take part, and the mentor. Only the mentor may see who they are. */
export function SessionPeople({ session, isMentor }: Props) {
  // Also handed to `placesOf`, a plain function that cannot use the hook itself. With 3 of 10
  // places taken it gives "3/10"; at 10 of 10 the red text takes its place.
  const t = useTexts();
  const user = useSelector(userSelector);
  // `mentor` may be missing. The heading is then left out together with the card.
  const { id, mentor } = session;
  // Either the caller says so, or the ids match: a user with id 7 counts as the mentor of a
  // session whose `mentor.userId` is 7, even if `isMentor` is false. The attendee list is still
  // opened with the `isMentor` of the caller, not with this result.
  const isOwn = isMentor || user.id === mentor?.userId;
  return (
    <>
      <Card
        style={styles.attendees}
        onPress={isOwn ? () => navigateToSessionAttendees({ id, isMentor }) : undefined}
      >
        <View style={styles.texts}>
          <Text color={Colors.TEXT_ASH}>
            {t('coaching_and_mentoring.create_session.details.attendees.title')}
          </Text>
          {isFull(session) ? (
            <Caption color={Colors.TEXT_ERROR_RED_COLOR}>
              {t('coaching_and_mentoring.session_details.full')}
            </Caption>
          ) : (
            <Caption>{placesOf(session, t)}</Caption>
          )}
        </View>
        {isOwn && <Chevron to="right" />}
      </Card>
      {mentor && (
        <>
          <Subtitle role="heading" weight="bold" style={styles.heading}>
            {t('coaching_and_mentoring.dashboard.mentor')}
          </Subtitle>
          <MentorInfoCard
            userID={mentor.userId}
            userName={mentor.name}
            totalSessionCount={mentor.sessions}
            onPressProfile={
              isOwn
                ? undefined
                : () => navigateToStudentViewMentorProfile({ isStudent: true, mentorID: mentor.id })
            }
          />
        </>
      )}
    </>
  );
}

/**
 * `flex: 1` gives the texts all the free width, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  attendees: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  heading: { marginTop: 8 },
});
