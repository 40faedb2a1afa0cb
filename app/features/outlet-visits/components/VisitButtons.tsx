/*
 * Draws the bar with the three steps of a visit: the outlet's survey, the customer survey and
 * finishing. The two feedback statuses of the visit decide the wording, the filled look and the
 * page each survey button opens. Surveys open through the portal navigation with the user's
 * tokens, while finishing dispatches an action that carries `onFinished`.
 */
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { navigateToRoviaSurvey } from '@/core/navigation/portal-handoff';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { completeSurvey } from '../actions';
import type { Schedule } from '../types';

interface Props {
  schedule: Schedule;
  onFinished: () => void;
}

/** The steps of a visit. The next step has a filled button. */
export function VisitButtons({ schedule, onFinished }: Props) {
  const { id, roFeedbackStatus, customerFeedbackStatus } = schedule;
  const t = useTexts();
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  // Both surveys are needed to finish. With the outlet's survey sent and the customer's missing,
  // the second button is filled and the third disabled. The customer button can be pressed before
  // the outlet's survey is sent; the fill just suggests the order.
  const canFinish = !!roFeedbackStatus && !!customerFeedbackStatus;

  const open = (page: string) => navigateToRoviaSurvey(tokens, `/feedback/${page}/${id}`);
  return (
    <BottomBar>
      <Button
        filled={!roFeedbackStatus}
        onPress={() => open(roFeedbackStatus ? 'detail-survey' : 'ro-survey')}
      >
        {t(
          `rovia.detail_schedule.buttons.${roFeedbackStatus ? 'view_ro_feedback' : 'ro_feedback'}`,
        )}
      </Button>
      <Button
        filled={!!roFeedbackStatus && !customerFeedbackStatus}
        onPress={() => open('customer-survey')}
      >
        {t(
          `rovia.detail_schedule.buttons.${customerFeedbackStatus ? 'add_more_customer_feedback' : 'customer_feedback'}`,
        )}
      </Button>
      <Button
        filled
        disabled={!canFinish}
        onPress={() => dispatch(completeSurvey({ id, callback: onFinished }))}
      >
        {t('rovia.detail_schedule.buttons.finish')}
      </Button>
    </BottomBar>
  );
}
