/*
 * Lists the people enrolled in a session, below a line that says how many places are taken. The
 * two come from separate requests for the same `id`: the list from the attendees, the line from
 * the session's details. Neither waits for the other.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Caption } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestSessionAttendees, requestSessionDetails } from '../actions';
import { AttendeeCard } from '../components/AttendeeCard';
import { isUnlimited } from '../places';
import type { SessionAttendee } from '../types';

const renderAttendee = (attendee: SessionAttendee) => <AttendeeCard attendee={attendee} />;

export default function SessionAttendeesContainer({
  route,
}: ScreenProps<'SessionAttendeesContainer'>) {
  const { id, isMentor } = route.params;
  const t = useTexts();
  const { close } = useThisScreen();
  // The details request also takes a way out of the page, for a session that turns out to be gone.
  // The arrow function makes sure that `close` gets no arguments, whatever the caller passes.
  const asked = { id, isMentor, leave: () => close() };
  // Only the value is used. While the details are loading, or if they fail, the header is simply
  // missing and the attendees are shown all the same.
  const session = useRecord(requestSessionDetails, asked).value;
  const attendees = useList(requestSessionAttendees, { id });
  // A session with 7 enrolments and a limit of 10 gives `value` 7 and `total` 10. If the numbers
  // are missing, the text gets 0 and a dash. `??` is needed for this, since `||` would also turn a
  // real limit of 0 into a dash. Without a limit there is no total to name, hence the other text.
  return (
    <Screen title={t('coaching_and_mentoring.attendees.title')}>
      <List
        {...attendees}
        header={
          session && (
            <View style={styles.count}>
              <Image source={Images.icons.general.ic_user} style={styles.icon} />
              <Caption weight="medium" color={Colors.PRIMARY_COLOR}>
                {isUnlimited(session)
                  ? t('coaching_and_mentoring.attendees.attendees_unlimited')
                  : t('coaching_and_mentoring.attendees.attendees_amount', {
                      value: session.noEnrollment ?? 0,
                      total: session.noAttendees ?? '-',
                    })}
              </Caption>
            </View>
          )
        }
        renderRow={renderAttendee}
        emptyPicture={Images.illustration.coaching_and_mentoring.empty_list}
        emptyText={t('coaching_and_mentoring.attendees.empty_list')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
});
