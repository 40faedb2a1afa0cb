/*
 * Shows a refused verdict: the reason, the advice to work elsewhere, a button to cancel the
 * assessment and one back to the dashboard. Cancelling asks through an alert first, then leaves
 * the screen and deletes in the background.
 */
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Caption } from '@/components/text/Typography';
import { reloadShown } from '@/core/loading/data-version';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { deleteSelfAssessmentData } from '../actions';
import { cancelAssessmentAlert } from '../cancel-alerts';
import { SELF_ASSESSMENT } from '../test-ids';
import type { SelfAssessmentData } from '../types';
import { StepCard } from './StepCard';

/** Why the user may not come to the office, and what to do instead. */
export function RefusedView({ date, verdict }: { date: string; verdict: SelfAssessmentData }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const ids = SELF_ASSESSMENT.SELF_ASSESSMENT_RESULT_VIEW;
  // The transport is to blame only if the refusal is final, carries no error code and lacks
  // `transportationAllowed`. A 'Not Allowed' verdict that is still 'PENDING' therefore reads as a
  // failed assessment, and so does an empty verdict.
  const isForTransport =
    verdict.assessmentStatus === 'Not Allowed' &&
    verdict.errorCode === undefined &&
    verdict.responseStatus !== 'PENDING' &&
    !verdict.transportationAllowed;
  const reason = isForTransport ? 'transportation_not_allowed' : 'assessment_failed';
  // Runs only after the user has said yes in the alert.
  const cancel = () => {
    navigateToHealthDashboard();
    // The dashboard opens before the reply arrives, so it has to reload afterwards.
    dispatch(deleteSelfAssessmentData({ date, callBack: reloadShown }));
  };
  // These words are bold. Only the English text has them.
  const advice = t('self_assessment.not_allowed.description')
    .trim()
    .split(/(Work from Home)/);
  // The brackets in the pattern make `split` keep the phrase itself, so the parts are the text
  // before it, the phrase and the text after it. In a text without the phrase, `advice[0]` holds
  // everything and the other two are undefined, which renders nothing.
  return (
    <StepCard
      isRefusal
      picture={Images.illustration.self_assessment.warning}
      title={t(`self_assessment.qr_code.${reason}_title`)}
      text={t(`self_assessment.qr_code.${reason}_body`)}
    >
      <Caption align="center" color={Colors.TEXT_ASH}>
        {advice[0]}
        <Caption weight="bold">{advice[1]}</Caption>
        {advice[2]}
      </Caption>
      {verdict.ID !== undefined && (
        <Button
          testID={ids.BTN_CANCEL_ASSESSMENT}
          onPress={() => dispatch(showCustomAlert(cancelAssessmentAlert(cancel)))}
        >
          {t('self_assessment.qr_code.button_cancel_assessment')}
        </Button>
      )}
      <Button filled testID={ids.BTN_BACK_DASHBOARD} onPress={() => navigateToHealthDashboard()}>
        {t('self_assessment.wfo_capacity.back_dashboard')}
      </Button>
    </StepCard>
  );
}
