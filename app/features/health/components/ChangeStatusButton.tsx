import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { showCustomAlert } from '@/core/app-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { submitWorkingStatus } from '../actions';
import { navigateToHealthSubmission } from '../routes';

/** Withdraws today's working status, for another to be chosen. */
export function ChangeStatusButton({ style }: { style: StyleProp<ViewStyle> }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const withdraw = () => {
    const callBack = () => navigateToHealthSubmission();
    dispatch(submitWorkingStatus({ method: 'DELETE', callBack }));
  };
  const ask = () =>
    dispatch(
      showCustomAlert({
        type: 'GENERAL_CLOSABLE',
        icon: Images.icons.status.ic_error_not_registered,
        title: t('health_dashboard.hybrid_assessment.change_status_alert.title'),
        body: t('health_dashboard.hybrid_assessment.change_status_alert.description'),
        divider: true,
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        onPressSecondaryButton: withdraw,
      }),
    );
  return (
    <Button style={style} onPress={ask}>
      {t('health_dashboard.hybrid_assessment.wfo.change_status')}
    </Button>
  );
}
