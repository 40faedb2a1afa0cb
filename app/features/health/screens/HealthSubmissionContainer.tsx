/*
 * Asks where the user works today and submits the choice. The work places come from the server and
 * are shown as pictures; a press hands the code of the place to one of two functions, chosen by
 * the mode. The call tree records a health answer with the workplace, the hybrid mode a working
 * status. The code then decides whether a questionnaire, the leave form or the status page
 * follows, or whether the screen just closes.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { SubHeading, Title } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import {
  navigateToHealthDashboard,
  navigateToQRStatusDetailContainer,
  popCurrentAndNavigateToSelfAssessmentIntro,
} from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';
import { submitDailyHealthAssessment, submitWorkingStatus } from '@/today/actions';
import { isCallTreeSelector, locationSelector } from '@/today/selectors';
import { useWorkPlaces } from '@/today/use-work-places';

import { Illustration } from '../components/Illustration';
import { choicesPlaceholder, PictureChoices } from '../components/PictureChoices';
import { navigateToOnLeaveSubmission } from '../routes';
import { useModeTitle } from '../use-mode-title';
import { canBeChosen, isSentAtOnce, needsAssessment } from '../working-places';

export default function HealthSubmissionContainer() {
  const t = useTexts();
  const serverText = useServerText();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const title = useModeTitle();
  // The comparison turns a mode that is not loaded into false, so this screen then acts as in the
  // hybrid mode.
  const isCallTree = useSelector(isCallTreeSelector) === true;
  const { latitude, longitude } = useSelector(locationSelector);
  const { places, progress, load } = useWorkPlaces();
  useScreenTag(isCallTree ? 'Health Submission View' : 'Hybrid Type Submission View');

  // The health is reported as GOOD whatever the place, since this screen asks only for the
  // workplace.
  const tellHealth = (workplace: string) => {
    const callBack = (isSubmitted: boolean) => {
      // After a refused submission the screen stays open, so that the user can choose again.
      if (!isSubmitted) return;
      // The intro takes the place of this screen, so going back from it does not lead to a form
      // that has been sent.
      if (needsAssessment(workplace)) popCurrentAndNavigateToSelfAssessmentIntro();
      else close();
    };
    dispatch(submitDailyHealthAssessment({ healthStatus: 'GOOD', workplace, callBack }));
  };

  const tellStatus = (code: string) => {
    // Such a code needs a reason first. The leave form opens and submits the status itself, so
    // nothing is sent from here.
    if (!isSentAtOnce(code)) return navigateToOnLeaveSubmission();
    // Both a missing coordinate and a numeric 0 are replaced by '0.0', since || treats them alike.
    // Latitude -6.2 with longitude 0 is passed on as -6.2 and '0.0'.
    dispatch(
      submitWorkingStatus({
        method: 'POST',
        status: code,
        reason: '',
        latitude: latitude || '0.0',
        longitude: longitude || '0.0',
        callBack: () => navigateToQRStatusDetailContainer(),
      }),
    );
  };

  // An empty list is a finished answer, not a loading state, so it gets a notice with a button to
  // load again. Places that the present mode does not allow stay visible but disabled.
  return (
    <Screen title={title} onBack={() => navigateToHealthDashboard()}>
      <ScrollPage>
        <SubHeading weight="bold" role="heading" style={styles.heading}>
          {t('self_assessment.working_status')}
        </SubHeading>
        <Card style={styles.card}>
          <Illustration source={Images.illustration.health_dashboard.working_status} />
          <Title weight="bold" align="center">
            {t('self_assessment.health_submission.heading')}
          </Title>
          <Loaded
            small
            value={places}
            progress={progress}
            onReload={load}
            placeholder={choicesPlaceholder}
          >
            {(loaded) =>
              loaded.length === 0 ? (
                <Notice picture={Images.icons.empty_folder} text={t('general.no_data')}>
                  <Button buttonImage={Images.icons.general.ic_reload} onPress={load}>
                    {t('general.retry')}
                  </Button>
                </Notice>
              ) : (
                <PictureChoices
                  choices={loaded.map((place) => ({
                    code: place.code,
                    name: serverText(place, 'description'),
                    picture: place.icon,
                    disabled: !canBeChosen(place.code, isCallTree),
                  }))}
                  onPress={isCallTree ? tellHealth : tellStatus}
                />
              )
            }
          </Loaded>
        </Card>
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
  card: { gap: 16 },
});
