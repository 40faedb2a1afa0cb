import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

/** Asks before today's working status is withdrawn, for another to be chosen. */
export const askToChangeStatus = (onYes: () => void) =>
  showCustomAlert({
    type: 'GENERAL_CLOSABLE',
    icon: Images.icons.status.ic_error_not_registered,
    title: translate('health_dashboard.hybrid_assessment.change_status_alert.title'),
    body: translate('health_dashboard.hybrid_assessment.change_status_alert.description'),
    divider: true,
    primaryButtonTitle: translate('general.no'),
    secondaryButtonTitle: translate('general.yes'),
    secondaryActs: true,
    deleteButton: true,
    onPressSecondaryButton: onYes,
  });
