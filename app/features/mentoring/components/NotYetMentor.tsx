/*
 * Shows a centred notice in place of a mentor's page, in one of two versions. While an application
 * waits there is nothing to do; otherwise a bar at the bottom leads to the profile form.
 */
import { StyleSheet } from 'react-native';

import { Scroll } from '@/components/layout/Scroll';
import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Notice } from '@/components/loading/Notice';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToCreateUpdateMentorProfile } from '../routes';

interface Props {
  /** An application was sent and is not yet approved. */
  isWaiting: boolean;
}

export function NotYetMentor({ isWaiting }: Props) {
  const t = useTexts();
  const { profile_approval, not_mentor } = Images.illustration.coaching_and_mentoring;
  // Both texts derive from this key: a waiting user gets `mentor_profile_approval` and
  // `mentor_profile_approval_sub`, so each key needs its `_sub` partner.
  const key = isWaiting ? 'mentor_profile_approval' : 'not_mentor_heading';
  return (
    <>
      <Scroll contentContainerStyle={styles.middle}>
        <Notice
          picture={isWaiting ? profile_approval : not_mentor}
          title={t(`coaching_and_mentoring.mentor_program.${key}`)}
          text={t(`coaching_and_mentoring.mentor_program.${key}_sub`)}
        />
      </Scroll>
      {!isWaiting && (
        <BottomBar>
          <Button filled onPress={() => navigateToCreateUpdateMentorProfile()}>
            {t('coaching_and_mentoring.mentor_program.create_profile')}
          </Button>
        </BottomBar>
      )}
    </>
  );
}

/**
 * `flexGrow` centres a short notice, yet lets a tall one grow past the screen and scroll.
 */
const styles = StyleSheet.create({ middle: { flexGrow: 1, justifyContent: 'center' } });
