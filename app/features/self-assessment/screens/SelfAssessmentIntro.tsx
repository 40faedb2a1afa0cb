import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { Picture } from '@/components/pictures/Picture';
import { SubHeading, Title } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { isCompanyUserSelector } from '@/core/app-selectors';
import { useSelector } from '@/core/state';
import { Colors, Images } from '@/core/theme';
import { dailyHealthSelector, navigateToHealthDashboard } from '@/features/health/public';
import { useTexts } from '@/i18n';

import { getSelfAssessmentSubmittedData, setAssessmentDay } from '../actions';
import { navigateToSelfAssessment } from '../routes';
import { SELF_ASSESSMENT_STEPS as STEPS } from '../steps';
import { SELF_ASSESSMENT } from '../test-ids';
import type { AssessmentDay } from '../types';

/** Asks for the day, and goes on where its assessment has come to. */
export default function SelfAssessmentIntro() {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const daily = useSelector(dailyHealthSelector);
  const isUnwell = isCompanyUser && !!daily && daily.healthStatus === 'UNWELL';
  const canComeToday = !isCompanyUser || (daily !== false && !isUnwell);
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_INTRO;
  useScreenTag('Today, Tomorrow and WFH Selection');

  const choose = (requestedDate: AssessmentDay) => {
    const callBack = (hasResult: boolean, needsTransport: boolean) => {
      if (!hasResult) dispatch(setAssessmentDay(requestedDate));
      const open = needsTransport
        ? STEPS.TRANSPORTATION_MODE_SELECTION
        : STEPS.SELF_ASSESSMENT_QUESTIONNAIRE;
      navigateToSelfAssessment({ type: hasResult ? STEPS.SELF_ASSESSMENT_RESULT : open });
    };
    dispatch(getSelfAssessmentSubmittedData({ data: { requestedDate }, callBack }));
  };

  return (
    <Screen title={t('general.call_tree')} onBack={() => navigateToHealthDashboard()}>
      <ScrollView contentContainerStyle={styles.content}>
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
            <Button testID={ids.BTN_TODAY} onPress={() => choose('today')}>
              {t('self_assessment.initial.answer_types.today')}
            </Button>
          )}
          <Button testID={ids.BTN_TOMORROW} onPress={() => choose('tomorrow')}>
            {t('self_assessment.initial.answer_types.tomorrow')}
          </Button>
          {isUnwell && (
            <Button testID={ids.BTN_WFH} onPress={() => navigateToHealthDashboard()}>
              {t('self_assessment.initial.answer_types.wfh')}
            </Button>
          )}
        </Card>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 15, paddingVertical: 20 },
  heading: { marginHorizontal: 5, color: Colors.PRIMARY_COLOR },
  card: { gap: 12 },
  picture: { width: '80%', aspectRatio: 5 / 3, alignSelf: 'center' },
});
