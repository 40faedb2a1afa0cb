/*
 * Opens the mentor's side of the feature and picks its content from the user's own mentor profile,
 * which is requested with `reload: 'always'`. Back closes this page in favour of the dashboard and
 * passes the route's parameters on, so that `fromNotification` still has its effect there.
 */
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { requestMentorProfile } from '../actions';
import { MentorProgram } from '../components/MentorProgram';
import { NotYetMentor } from '../components/NotYetMentor';
import { ProfilePlaceholder } from '../components/ProfilePlaceholder';
import { leaveToMentoringDashboard } from '../routes';

const styles = StyleSheet.create({
  page: { gap: 64, padding: 20 },
  // Each column has half of the gap on each side.
  sessions: { marginHorizontal: -5 },
});

/**
 * It depends on no props or texts, so one element made at load time is enough. It reads `styles`
 * at once and therefore has to stay below it.
 */
const placeholder = (
  <View style={styles.page}>
    <ProfilePlaceholder />
    <View style={styles.sessions}>
      <RowsPlaceholder columns={2} />
    </View>
  </View>
);

/**
 * The profile leads to three outcomes. None at all gives `NotYetMentor` with `isWaiting` false,
 * the status `NEED_APPROVAL` gives the same page with `isWaiting` true, and any other status opens
 * the programme.
 */
export default function MentorProgramContainer({ route }: ScreenProps<'MentorProgramContainer'>) {
  const t = useTexts();
  const own = useRecord(requestMentorProfile, {}, { reload: 'always' });
  return (
    <Screen
      title={t('coaching_and_mentoring.mentor_program.title')}
      onBack={() => leaveToMentoringDashboard(route.params)}
    >
      <Loaded {...own} placeholder={placeholder}>
        {({ profile }) =>
          profile && profile.status !== 'NEED_APPROVAL' ? (
            <MentorProgram profile={profile} />
          ) : (
            <NotYetMentor isWaiting={!!profile} />
          )
        }
      </Loaded>
    </Screen>
  );
}
