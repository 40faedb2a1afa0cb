/*
 * Shows the user's own card and, in two tabs, the sessions still to come and those that are over.
 * Both lists are held here and not in the tabs, so that one reload can serve them together. Back
 * closes the page in favour of the dashboard.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Tabs } from '@/components/layout/Tabs';
import { useList } from '@/core/loading/loaded';
import { useShownUser } from '@/core/session/use-shown-user';
import { useTexts } from '@/i18n';

import { requestStudentSessionListActive, requestStudentSessionListFinished } from '../actions';
import { StudentSessionGrid } from '../components/StudentSessionGrid';
import { UserProfileCard } from '../public';
import { leaveToMentoringDashboard } from '../routes';

export default function StudentProfileContainer() {
  const t = useTexts();
  const user = useShownUser();
  // Both requests are made from the start, whichever tab is open. The keys match those of the
  // tabs, so `lists[status]` finds the right list without a condition.
  const lists = {
    upcoming: useList(requestStudentSessionListActive, {}, { reload: 'always' }),
    finished: useList(requestStudentSessionListFinished, {}, { reload: 'always' }),
  };
  const [tab, setTab] = useState<'upcoming' | 'finished'>('upcoming');
  // `as const` keeps the keys as exact names and not mere strings, which the type of `tab`
  // demands.
  const tabs = (['upcoming', 'finished'] as const).map((key) => ({
    key,
    title: t(`coaching_and_mentoring.student_profile.${key}`),
  }));
  // A session can pass from upcoming to finished. Reloading one list alone could show it twice or
  // not at all.
  const reload = () => {
    lists.upcoming.onReload();
    lists.finished.onReload();
  };
  return (
    <Screen
      title={t('coaching_and_mentoring.student_profile.title')}
      onBack={() => leaveToMentoringDashboard()}
    >
      <View style={styles.user}>
        <UserProfileCard mentor={user} />
      </View>
      <Tabs tabs={tabs} selected={tab} onSelect={setTab}>
        {(status) => <StudentSessionGrid {...lists[status]} status={status} onReload={reload} />}
      </Tabs>
    </Screen>
  );
}

const styles = StyleSheet.create({ user: { paddingTop: 20, paddingHorizontal: 20 } });
