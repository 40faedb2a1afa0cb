/*
 * Shows an allowed verdict: the facts about the day, the seat in the car if one is booked, the
 * door code and a button to cancel it all. The verdict comes from the parent, and its status
 * switches the picture, the conditions and the closing words. Cancelling first opens an alert, and
 * only a yes there dispatches the deletion.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Picture } from '@/components/pictures/Picture';
import { Caption } from '@/components/text/Typography';
import { showCustomAlert } from '@/core/overlay-actions';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { openProtocols } from '@/today/protocols';

import { deleteSelfAssessmentData } from '../actions';
import { cancelCodeAlert } from '../cancel-alerts';
import { SHUTTLE_CAR_ANSWER } from '../steps';
import { SELF_ASSESSMENT } from '../test-ids';
import type { SelfAssessmentData } from '../types';
import { AccessCode } from './AccessCode';
import { AssessmentHeading } from './AssessmentHeading';
import { CarSchedule } from './CarSchedule';
import { VerdictFacts } from './VerdictFacts';

interface Props {
  date: string;
  verdict: SelfAssessmentData;
}

/** The code for the office's door, with all facts about the day. */
export function AdmittedView({ date, verdict }: Props) {
  // The hooks below run on each render, before anything is chosen from the verdict.
  const t = useTexts();
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const { profile, tokens } = useSelector((state) => state.appReducer);
  // 'Cation' is the status as the backend spells it, so the comparison has to keep this spelling.
  // It stands for an admission that is tied to the conditions listed at the top of the card.
  const hasConditions = verdict.assessmentStatus === 'Cation';
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_RESULT_VIEW;
  const pictures = Images.illustration.self_assessment;

  /** The user's seat in the company's car. */
  const booking = verdict.transportationID === SHUTTLE_CAR_ANSWER ? verdict.carSchedule : undefined;

  // Needs no callback. `SelfAssessmentResultView` reads the verdict from the store and replaces
  // this view with its own message once the verdict is false.
  const cancel = () => dispatch(deleteSelfAssessmentData({ date }));
  const askToCancel = () => {
    // The layer of the profile goes first, and that of the tokens fills in while there is no
    // profile. Users between layers 0 and 1.5 get the alert text without a reserved day.
    const hasToReserve = !isBetweenUserLayers(profile?.layer ?? tokens.layer, 0, 1.5);
    // Without a seat in the company's car an empty object is passed, which leads the alert to its
    // texts about the code alone.
    dispatch(showCustomAlert(cancelCodeAlert(booking ?? {}, hasToReserve, cancel)));
  };
  // Used only when there are no conditions; otherwise the text of 'cation' takes its place. The
  // link to the protocols follows the same split: it shows for a verdict with conditions, or for a
  // company user.
  const thanks = isCompanyUser ? 'thank_you_kivo' : 'thank_you_non_kivo';
  return (
    <ScrollPage>
      <AssessmentHeading />
      <Card style={styles.card}>
        {hasConditions && <Conditions />}
        <View style={styles.picture}>
          <Picture source={hasConditions ? pictures.qr_code_orange : pictures.qr_code_success} />
        </View>
        <VerdictFacts verdict={verdict} />
        {booking && <CarSchedule booking={booking} />}
        <Divider />
        <Caption weight="bold" align="center">
          {t('self_assessment.qr_code.show_qr')}
        </Caption>
        {verdict.ID !== undefined && <AccessCode ID={verdict.ID} />}
        <View>
          <Caption align="center" color={Colors.TEXT_ASH}>
            {t(`self_assessment.qr_code.${hasConditions ? 'cation.thank_you_bottom' : thanks}`)}
          </Caption>
          {(hasConditions || isCompanyUser) && (
            <Button
              plain
              testID={hasConditions ? ids.BTN_CLICK_HERE_CAUTION : ids.BTN_CLICK_HERE_NOT_CAUTION}
              style={styles.link}
              onPress={openProtocols}
            >
              {t('general.click_here')}
            </Button>
          )}
        </View>
        <Divider />
        <Caption align="center" color={Colors.TEXT_ASH}>
          {t('self_assessment.qr_code.cancel_qr').trim()}
        </Caption>
        <Button testID={ids.BTN_CANCEL_QR} onPress={askToCancel}>
          {t('self_assessment.qr_code.button_cancel_qr')}
        </Button>
      </Card>
    </ScrollPage>
  );
}

/**
 * `as const` keeps 1, 2 and 3 as literal types, so each built key, such as 'condition_1', can be
 * checked against the known texts. A fourth condition needs both a new text and a new number here.
 */
function Conditions() {
  const t = useTexts();
  return (
    <View style={styles.conditions}>
      <Caption>{t('self_assessment.qr_code.cation.thank_you_top')}</Caption>
      {([1, 2, 3] as const).map((number) => (
        <Caption key={number} weight="bold">
          {`${number}. ${t(`self_assessment.qr_code.cation.condition_${number}`)}`}
        </Caption>
      ))}
    </View>
  );
}

/**
 * The negative margin of `link` takes back space around the plain button and draws it closer to
 * the caption above.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  conditions: {
    gap: 4,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_HIGHLIGHT_COLOR,
  },
  picture: { width: '80%', aspectRatio: 5 / 3, alignSelf: 'center' },
  link: { alignSelf: 'center', marginVertical: -12 },
});
