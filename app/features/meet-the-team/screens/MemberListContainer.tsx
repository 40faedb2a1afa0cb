import { ScrollView, StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useTexts } from '@/i18n';

import { MemberCard } from '../components/MemberCard';

export default function MemberListContainer({ route }: ScreenProps<'MemberListContainer'>) {
  const t = useTexts();
  useScreenTag('Meet The Team');
  return (
    <Screen title={t('meet_the_team.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <MemberCard {...route.params} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
});
