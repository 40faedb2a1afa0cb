/*
 * Shows one session in full, with the actions that suit the viewer. `isMentor` from the route goes
 * into the request and also decides between the mentor's actions and those of somebody attending.
 * All the content hangs on one record, so nothing is drawn from a half-loaded session.
 */
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';

import { requestSessionDetails } from '../actions';
import { AttendingActions } from '../components/AttendingActions';
import { MentorActions } from '../components/MentorActions';
import { SessionCover } from '../components/SessionCover';
import { SessionFacts } from '../components/SessionFacts';
import { SessionPeople } from '../components/SessionPeople';

export default function SessionDetailsContainer({ route }: ScreenProps<'SessionDetailsContainer'>) {
  const { id, isMentor } = route.params;
  const { close } = useThisScreen();
  // `leave` closes this very page. It travels with the request because the code that learns of a
  // missing session has no screen of its own to close.
  const session = useRecord(requestSessionDetails, { id, isMentor, leave: () => close() });
  useScreenTag('Coaching and Mentoring Session Details');
  // The title stays undefined until the session has arrived. The actions stand next to
  // `ScrollPage`, not in it, so they do not scroll away with the facts. Only `AttendingActions`
  // receives `edit` and `onReload`, with which it can act on the record held here.
  return (
    <Screen title={session.value?.name}>
      <Loaded shape="cover" {...session}>
        {(loaded) => (
          <>
            <ScrollPage>
              <SessionCover image={loaded.image} style={styles.cover} />
              <SessionFacts session={loaded} />
              <SessionPeople session={loaded} isMentor={isMentor} />
            </ScrollPage>
            {isMentor ? (
              <MentorActions session={loaded} />
            ) : (
              <AttendingActions session={loaded} edit={session.edit} onReload={session.onReload} />
            )}
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  cover: { borderRadius: 24 },
});
