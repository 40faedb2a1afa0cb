/*
 * Offers the days that can be assessed and passes the chosen one to `useDayChoice`, which decides
 * what opens. For company users, the daily health report decides whether today is offered. Guests
 * have no such condition and see both days.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Picture } from '@/components/pictures/Picture';
import { SubHeading, Title } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useShared } from '@/core/loading/use-shared';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { getSubmittedHealthData } from '@/today/actions';
import { today, tomorrow } from '@/today/days';
import { dailyHealthSelector } from '@/today/selectors';

import { SELF_ASSESSMENT } from '../test-ids';
import { useDayChoice } from '../use-day-choice';

/** Asks for the day to be assessed. */
export default function SelfAssessmentIntro() {
  const t = useTexts();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // Requested for company users alone, because the report has no effect on what guests see.
  const { value: daily } = useShared(getSubmittedHealthData, dailyHealthSelector, {
    isWanted: isCompanyUser,
  });
  // Checks the kind of user again, so a report that is still in the store cannot affect a guest.
  const isUnwell = isCompanyUser && !!daily && daily.healthStatus === 'UNWELL';
  // For company users, `false` and `UNWELL` hide today. While the report is undefined, today is
  // offered, so the button may disappear once the report arrives.
  const canComeToday = !isCompanyUser || (daily !== false && !isUnwell);
  // The buttons work out their day on the press, not on rendering, so a screen left open past
  // midnight does not pass on an old date.
  const choose = useDayChoice();
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_INTRO;
  useScreenTag('Today, Tomorrow and WFH Selection');

  // Tomorrow is offered in each case. An unwell company user sees tomorrow and the WFH button,
  // which returns to the dashboard without choosing a day.
  return (
    <Screen title={t('general.call_tree')} onBack={() => navigateToHealthDashboard()}>
      <ScrollPage>
        <SubHeading weight="bold" role="heading" style={styles.heading}>
          {t('self_assessment.working_status')}
        </SubHeading>
        <Card style={styles.card}>
          <View style={styles.picture}>
            <Picture source={Images.illustration.self_assessment.intro} />
          </View>
          <Title weight="bold" align="center">
            {t('self_assessment.initial.question_title')}
          </Title>
          {canComeToday && (
            <Button testID={ids.BTN_TODAY} onPress={() => choose(today())}>
              {t('self_assessment.initial.answer_types.today')}
            </Button>
          )}
          <Button testID={ids.BTN_TOMORROW} onPress={() => choose(tomorrow())}>
            {t('self_assessment.initial.answer_types.tomorrow')}
          </Button>
          {isUnwell && (
            <Button testID={ids.BTN_WFH} onPress={() => navigateToHealthDashboard()}>
              {t('self_assessment.initial.answer_types.wfh')}
            </Button>
          )}
        </Card>
      </ScrollPage>
    </Screen>
  );
}

/**
 * The picture's height follows from its width: in a space 300 wide it is 240 wide and 144 high.
 */
const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
  card: { gap: 12 },
  picture: { width: '80%', aspectRatio: 5 / 3, alignSelf: 'center' },
});
