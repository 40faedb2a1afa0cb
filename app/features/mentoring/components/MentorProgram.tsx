/*
 * Shows the mentor's card, two tabs of sessions and a button to create a session. Both lists are
 * requested here and not inside the tabs, so a switch of tabs only picks which list the grid
 * receives. The name and id come from the store, the session count from `profile`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Tabs } from '@/components/layout/Tabs';
import { useList } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { requestMentorSessionListActive, requestMentorSessionListFinished } from '../actions';
import { navigateToCreateSession, navigateToMentorProfile } from '../routes';
import { userSelector } from '../selectors';
import type { MentorProfile } from '../types';
import { MentorInfoCard } from './MentorInfoCard';
import { MentorSessionGrid } from './MentorSessionGrid';

/** The page of a mentor: their profile and their sessions. */
export function MentorProgram({ profile }: { profile: MentorProfile }) {
  const t = useTexts();
  const { id = '', name = '' } = useSelector(userSelector);
  // The keys must equal the tab keys, because the grid's list is found with `lists[status]`.
  const lists = {
    active: useList(requestMentorSessionListActive, {}, { reload: 'always' }),
    finished: useList(requestMentorSessionListFinished, {}, { reload: 'always' }),
  };
  const [tab, setTab] = useState<'active' | 'finished'>('active');
  // `as const` keeps the keys as literal types, so 'active' leads to the text key ending in
  // `active_sessions`.
  const tabs = (['active', 'finished'] as const).map((key) => ({
    key,
    title: t(`coaching_and_mentoring.mentor_program.${key}_sessions`),
  }));
  // Refreshes both lists whichever tab is open, so the two stay in step. It is passed after the
  // spread of the list and thereby replaces that list's own `onReload`.
  const reload = () => {
    lists.active.onReload();
    lists.finished.onReload();
  };
  return (
    <>
      <View style={styles.user}>
        <MentorInfoCard
          userID={id}
          userName={name}
          totalSessionCount={profile.sessions}
          onPressProfile={() => navigateToMentorProfile({ isStudent: false })}
        />
      </View>
      <Tabs tabs={tabs} selected={tab} onSelect={setTab}>
        {(status) => <MentorSessionGrid {...lists[status]} status={status} onReload={reload} />}
      </Tabs>
      <BottomBar>
        <Button filled onPress={() => navigateToCreateSession()}>
          {t('coaching_and_mentoring.mentor_program.create_session')}
        </Button>
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({ user: { paddingTop: 20, paddingHorizontal: 20 } });
