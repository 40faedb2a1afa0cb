import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useRecord } from '@/core/loaded';
import type { ScreenProps } from '@/core/navigation';
import { useTexts } from '@/i18n';

import { requestMentorProfile } from '../actions';
import { MentorProgram } from '../components/MentorProgram';
import { NotYetMentor } from '../components/NotYetMentor';
import { leaveToMentoringDashboard } from '../routes';

export default function MentorProgramContainer({ route }: ScreenProps<'MentorProgramContainer'>) {
  const t = useTexts();
  const own = useRecord(requestMentorProfile);
  return (
    <Screen
      title={t('coaching_and_mentoring.mentor_program.title')}
      onBack={() => leaveToMentoringDashboard(route.params)}
    >
      <Loaded {...own}>
        {({ profile }) =>
          profile && profile.status !== 'NEED_APPROVAL' ? (
            <MentorProgram profile={profile} />
          ) : (
            <NotYetMentor isWaiting={!!profile} onReload={own.onRetry} />
          )
        }
      </Loaded>
    </Screen>
  );
}
