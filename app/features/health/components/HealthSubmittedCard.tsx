/*
 * Confirms the assessment with today's date and, if the family's last update is known, adds that
 * date and a link to the family page. The sentence is joined from translated pieces around the
 * bold dates. Tips load separately below it, so the confirmation does not wait for them.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { momentOf } from '@/components/text/dates';
import { InlineLink } from '@/components/text/InlineLink';
import { Caption } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { navigateToFamilyMemberContainer } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useServerText, useTexts } from '@/i18n';

import { getTips } from '../actions';
import { Illustration } from './Illustration';

/**
 * Gives the weekday, a two-digit day, the month's name and the year, in the locale that the Dayjs
 * object carries.
 */
const day = (date: Dayjs) => date.format('dddd, DD MMMM YYYY');

/**
 * The hook useTime is called inside the JSX, in a part that is rendered every time. Moved into the
 * optional family part, it would run at some renders and not at others, which React forbids.
 */
export function HealthSubmittedCard({ familyLastUpdate }: { familyLastUpdate?: string }) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <Illustration source={Images.illustration.health_dashboard.submitted} />
      <Caption align="center">
        {t('health_dashboard.completed_assessment.title_1')}
        <Caption weight="bold">{day(useTime('day'))}</Caption>.
        {!!familyLastUpdate && (
          <>
            {' '}
            {t('health_dashboard.completed_assessment.title_2')}
            <Caption weight="bold">{day(momentOf(familyLastUpdate))}</Caption>
            {t('health_dashboard.completed_assessment.title_3')}{' '}
            <InlineLink onPress={() => navigateToFamilyMemberContainer()}>
              {t('health_dashboard.completed_assessment.title_4')}
            </InlineLink>
          </>
        )}
      </Caption>
      <HealthTipsCard />
    </Card>
  );
}

function HealthTipsCard() {
  const t = useTexts();
  const serverText = useServerText();
  const { value: tips } = useRecord(getTips);
  // Without a value, for whatever reason, the tips are left out, with neither a placeholder nor an
  // error in the card.
  if (!tips) return null;
  return (
    <View testID="HEALTH_TIPS_VIEW" style={styles.tips}>
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('health_dashboard.completed_assessment.tips')}
      </Caption>
      <Caption>{serverText(tips, 'Tips')}</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  tips: {
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
