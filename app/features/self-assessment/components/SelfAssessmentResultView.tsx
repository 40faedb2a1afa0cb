import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { useScreenTag } from '@/core/analytics';
import { now } from '@/core/clock';
import { useNewDay } from '@/core/loading/use-new-day';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { assessmentData } from '../selectors';
import { SHUTTLE_CAR_ANSWER } from '../steps';
import { SELF_ASSESSMENT } from '../test-ids';
import type { ShuttleReservation } from '../types';
import { isAllowed } from '../verdict';
import { AdmittedView } from './AdmittedView';
import { RefusedView } from './RefusedView';
import { StepCard } from './StepCard';

/** The result for the day: the code for the office's door, or the reason why there is none. */
export function SelfAssessmentResultView(props: {
  /** A seat that was just booked and is not part of the loaded verdict yet. */
  booking?: ShuttleReservation;
}) {
  const t = useTexts();
  const verdict = useSelector(assessmentData);
  const [isQRCodeCancelled, setIsQRCodeCancelled] = useState(false);
  useScreenTag('Self Assessment Results');
  useNewDay(() => {
    // A code is only valid on its day.
    const isOver =
      !!verdict && !!verdict.requestedDate && now().isAfter(verdict.requestedDate, 'day');
    if (isOver) navigateToHealthDashboard();
  });
  if (isQRCodeCancelled)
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
  if (!isAllowed(verdict)) return <RefusedView {...(verdict || {})} />;
  const isByCar = verdict.transportationID === SHUTTLE_CAR_ANSWER;
  return (
    <AdmittedView
      verdict={verdict}
      booking={isByCar ? (props.booking ?? verdict.carSchedule) : undefined}
      onCancelled={() => setIsQRCodeCancelled(true)}
    />
  );
}
