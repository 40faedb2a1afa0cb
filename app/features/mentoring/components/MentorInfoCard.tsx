/*
 * Draws a card with a mentor's photo row, a divider and a line with the session count. It holds no
 * state: the caller supplies the person, the count and, where wanted, the handler behind the
 * profile link.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { PersonRow } from '@/components/lists/PersonRow';
import { Text } from '@/components/text/Typography';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { SeeProfile } from './SeeProfile';

interface Props {
  userID: string;
  userName: string;
  /**
   * When undefined it is shown as 0, so an unknown count and a real zero look the same on the
   * card.
   */
  totalSessionCount?: number;
  /** Shows a link to the whole profile. */
  onPressProfile?: () => void;
}

/** A mentor, with the number of their sessions. */
export function MentorInfoCard({ userID, userName, totalSessionCount, onPressProfile }: Props) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <PersonRow id={userID} name={userName} photo="large">
        {onPressProfile && <SeeProfile onPress={onPressProfile} />}
      </PersonRow>
      <Divider />
      <View style={styles.line}>
        <Image source={Images.icons.mentoring.ic_session} style={styles.icon} />
        <Text>{`${totalSessionCount ?? 0} ${t('coaching_and_mentoring.total_sessions')}`}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
});
