import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Tabs } from '@/components/layout/Tabs';
import { useShownUser } from '@/core/use-shown-user';
import { useTexts } from '@/i18n';

import { StudentSessionGrid } from '../components/StudentSessionGrid';
import { UserProfileCard } from '../public';
import { leaveToMentoringDashboard } from '../routes';

export default function StudentProfileContainer() {
  const t = useTexts();
  const user = useShownUser();
  const [tab, setTab] = useState<'upcoming' | 'finished'>('upcoming');
  const tabs = (['upcoming', 'finished'] as const).map((key) => ({
    key,
    title: t(`coaching_and_mentoring.student_profile.${key}`),
  }));
  return (
    <Screen
      title={t('coaching_and_mentoring.student_profile.title')}
      onBack={() => leaveToMentoringDashboard()}
    >
      <View style={styles.user}>
        <UserProfileCard mentor={user} />
      </View>
      <Tabs tabs={tabs} selected={tab} onSelect={setTab}>
        {(status) => <StudentSessionGrid status={status} />}
      </Tabs>
    </Screen>
  );
}

const styles = StyleSheet.create({ user: { paddingTop: 20, paddingHorizontal: 20 } });
