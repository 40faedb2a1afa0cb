/*
 * Shows the form for a mentoring session: blank without an `id` in the route, otherwise filled
 * once that session has loaded. Back asks for confirmation as soon as there is a form to lose.
 */
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { requestSessionDetails } from '../actions';
import { SessionForm } from '../components/SessionForm';
import { leavingQuestion } from '../session-alerts';

export default function CreateSessionContainer({ route }: ScreenProps<'CreateSessionContainer'>) {
  const id = route.params?.id;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const leave = () => close();
  // A new session has no record to ask for, so `false` stands in place of the arguments.
  const session = useRecord(requestSessionDetails, id ? { id, isMentor: true, leave } : false);
  // A blank form is there at once, an existing session only when its value has arrived. Until then
  // `onBack` stays undefined, so nobody is asked about unsaved input in a form they have not seen.
  const isShown = !id || session.value !== undefined;
  useScreenTag('Coaching and Mentoring Create Session');
  return (
    <Screen
      title={t(
        id
          ? 'coaching_and_mentoring.create_session.edit_session_title'
          : 'coaching_and_mentoring.create_session.title',
      )}
      onBack={isShown ? () => dispatch(showCustomAlert(leavingQuestion(leave))) : undefined}
    >
      {id ? (
        <Loaded key={id} isForm {...session}>
          {(loaded) => <SessionForm session={loaded} />}
        </Loaded>
      ) : (
        <SessionForm />
      )}
    </Screen>
  );
}
