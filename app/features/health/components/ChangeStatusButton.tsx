import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { navigateToHealthSubmission } from '@/core/destinations';
import { useTexts } from '@/i18n';

import { submitWorkingStatus } from '../actions';
import { askToChangeStatus } from '../status-question';

/** Withdraws today's working status, for another to be chosen. */
export function ChangeStatusButton({ style }: { style: StyleProp<ViewStyle> }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const withdraw = () => {
    const callBack = () => navigateToHealthSubmission();
    dispatch(submitWorkingStatus({ method: 'DELETE', callBack }));
  };
  return (
    <Button style={style} onPress={() => dispatch(askToChangeStatus(withdraw))}>
      {t('health_dashboard.hybrid_assessment.wfo.change_status')}
    </Button>
  );
}
