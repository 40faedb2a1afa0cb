import { useDispatch } from 'react-redux';

import { showCustomAlert } from '@/core/app-actions';
import { isCompanyUserSelector } from '@/core/app-selectors';
import { navigateTo } from '@/core/navigation';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { lookForQRCode } from './actions';
import { navigateToHealthDashboard } from './routes';
import { dailyHealthSelector, isCallTreeSelector } from './selectors';
import type { TabKey } from './tabs';
import { useDailyAnswer } from './use-daily-answer';

/** The last step of the self assessment: its result, with the code for the office. */
const RESULT = 4;

/** What each tab does. The routes are those of other features, which draw the bar as well. */
export function useOpenTab() {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCallTree = useSelector(isCallTreeSelector);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const dailyHealth = useSelector(dailyHealthSelector);
  const answer = useDailyAnswer();

  const warn = (body: string) =>
    dispatch(
      showCustomAlert({
        type: 'GENERAL',
        icon: Images.icons.status.ic_warning,
        title: t('health_dashboard.qr_press_alert.title'),
        body,
        primaryButtonTitle: t('general.close'),
      }),
    );

  const assess = () => {
    if (!isCallTree) answer(true);
    else if (!isCompanyUser || dailyHealth) navigateTo('SelfAssessmentIntro')();
    else if (dailyHealth === false) warn(t('health_dashboard.alert_health_submission.title'));
    else navigateToHealthDashboard();
  };

  const openQRCode = () => {
    const callback = (hasQRCode: boolean) => {
      if (hasQRCode) navigateTo('SelfAssessment')({ type: RESULT });
      else warn(t('health_dashboard.qr_press_alert.description'));
    };
    dispatch(lookForQRCode({ callback }));
  };

  const tabs: Record<Exclude<TabKey, 'MORE'>, () => void> = {
    CALLTREE: navigateToHealthDashboard,
    SELF_ASSESSMENT: assess,
    QR_CODE: openQRCode,
    NETWORK_QUALITY: navigateTo('NetworkQuality'),
    GRAPHIC: navigateTo('GraphicDashboard'),
    DIRECTORATE: navigateTo('SummaryDirectorate'),
    GROUP_HEAD: navigateTo('BreakdownGroupHead'),
  };
  return (tab: keyof typeof tabs) => tabs[tab]();
}
