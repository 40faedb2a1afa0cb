import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Caption, Text, Title } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { QuizDetails } from '../types';
import { QuizPicture } from './QuizPicture';

/** "00:10:00" reads "00h : 10m : 00s". */
function limitText(duration?: string) {
  // Without a duration, the empty array leaves all three parts undefined.
  const [hours, minutes, seconds] = duration?.split(':') ?? [];
  // The parts are still text, so the seconds "00" of "00:10:00" count as present. A value with two
  // parts, such as "10:00", has no seconds and reads as no limit.
  if (!seconds || duration === '00:00:00') return undefined;
  return `${hours}h : ${minutes}m : ${seconds}s`;
}

/**
 * An empty name gives way to the general title, and both 0 and missing questions read "N/A".
 */
export function QuizDetailsCard({ quiz }: { quiz: QuizDetails }) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <QuizPicture imageID={quiz.imageID} style={styles.picture} />
      <Title role="heading" weight="bold" align="center" style={styles.name}>
        {quiz.name || t('quiz.title')}
      </Title>
      {!!quiz.description && (
        <Caption align="center" style={styles.description}>
          {quiz.description}
        </Caption>
      )}
      <Divider />
      <View style={styles.facts}>
        <Caption weight="bold" align="center" style={styles.fact}>
          {quiz.questions?.length || 'N/A'} {t('general.questions')}
        </Caption>
        <View style={styles.line} />
        <View style={[styles.fact, styles.limit]}>
          <Text color={Colors.TEXT_ASH}>{t('quiz.time_limit')}</Text>
          <View style={styles.time}>
            <Image source={Images.icons.general.ic_timer} style={styles.timer} />
            <Caption weight="bold" style={styles.value}>
              {limitText(quiz.duration) ?? t('quiz.no_time_limit')}
            </Caption>
          </View>
        </View>
      </View>
    </Card>
  );
}

/**
 * The two facts share the row 2 to 3, so the limit gets three fifths of what the line and the gaps
 * leave.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { height: 150, borderRadius: 16 },
  name: { marginTop: 4, color: Colors.PRIMARY_COLOR },
  description: { lineHeight: 22, color: Colors.TEXT_ASH },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fact: { flex: 2 },
  limit: { flex: 3, alignItems: 'center', gap: 4 },
  line: { width: 1, height: 36, backgroundColor: Colors.CARD_BORDER_COLOR },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  timer: { width: 18, height: 18, tintColor: Colors.TEXT_RED_COLOR },
  value: { flexShrink: 1, color: Colors.TEXT_RED_COLOR },
});
