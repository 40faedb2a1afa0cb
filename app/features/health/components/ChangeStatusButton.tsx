/*
 * Offers a button that asks a question first and withdraws the status only through the function
 * given to that question.
 */
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { navigateToHealthSubmission } from '@/core/navigation/destinations';
import { useTexts } from '@/i18n';
import { submitWorkingStatus } from '@/today/actions';
import { askToChangeStatus } from '@/today/status-question';

/** Withdraws today's working status, so that the user can choose another. */
export function ChangeStatusButton() {
  const t = useTexts();
  const dispatch = useDispatch();
  const withdraw = () => {
    // The navigation waits in the callback, because leaving right after the dispatch would not
    // wait for the withdrawal.
    const callBack = () => navigateToHealthSubmission();
    dispatch(submitWorkingStatus({ method: 'DELETE', callBack }));
  };
  return (
    <Button onPress={() => dispatch(askToChangeStatus(withdraw))}>
      {t('health_dashboard.hybrid_assessment.wfo.change_status')}
    </Button>
  );
}
