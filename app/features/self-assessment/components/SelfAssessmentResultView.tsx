/*
 * Picks the view for a day's verdict from the store: cancelled, admitted or refused. Because it
 * selects from the store, it switches by itself when the verdict changes, for example after
 * `AdmittedView` has deleted it.
 */
import { Button } from '@/components/buttons/Button';
import { useScreenTag } from '@/core/analytics';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { assessmentData } from '../selectors';
import { SELF_ASSESSMENT } from '../test-ids';
import { isAllowed } from '../verdict';
import { AdmittedView } from './AdmittedView';
import { RefusedView } from './RefusedView';
import { StepCard } from './StepCard';

/** The result for the day: the code for the office's door, or the reason why there is none. */
export function SelfAssessmentResultView({ date }: { date: string }) {
  const t = useTexts();
  // Has three forms: false if there is no assessment, undefined if nothing is known, or the
  // verdict itself. The hooks stand before the first return, since React needs them in the same
  // order on each render.
  const verdict = useSelector(assessmentData(date));
  useScreenTag('Self Assessment Results');
  // It has just been cancelled.
  if (verdict === false)
    return (
      <StepCard
        picture={Images.illustration.self_assessment.qr_cancelled}
        title={t('self_assessment.delete_qr.sub_title')}
        text={t('self_assessment.delete_qr.body')}
      >
        <Button
          filled
          testID={SELF_ASSESSMENT.SELF_ASSESSMENT_RESULT_VIEW.BTN_BACK_DASHBOARD}
          onPress={() => navigateToHealthDashboard()}
        >
          {t('self_assessment.wfo_capacity.back_dashboard')}
        </Button>
      </StepCard>
    );
  if (isAllowed(verdict)) return <AdmittedView date={date} verdict={verdict} />;
  // An undefined verdict ends up here as an empty object. `RefusedView` then shows the failed
  // assessment, without a cancel button, as there is no ID.
  return <RefusedView date={date} verdict={verdict ?? {}} />;
}
