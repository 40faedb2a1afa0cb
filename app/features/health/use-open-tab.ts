/*
 * Gives the tab bar one function that takes a tab's key and carries out its action. Most tabs
 * simply open a page, while the self-assessment and the QR code first check the mode or ask for
 * data, and may end in an alert instead.
 */
import { useDispatch } from 'react-redux';

import {
  navigateBreakdownGroupHead,
  navigateToGraphicDashboard,
  navigateToHealthDashboard,
  navigateToNetworkQuality,
  navigateToSelfAssessment,
  navigateToSelfAssessmentIntro,
  navigateToSummaryDirectorate,
} from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import {
  getSelfAssessmentSubmittedData,
  SELF_ASSESSMENT_STEPS,
} from '@/features/self-assessment/public';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';
import { dailyHealthSelector, isCallTreeSelector } from '@/today/selectors';

import type { TabKey } from './tabs';
import { useDailyAnswer } from './use-daily-answer';

/** Returns the function that opens a tab. */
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

  // Without the call tree, or while the mode is unknown, the tab acts like a check-in with a good
  // answer. With it, a company user is stopped only if `dailyHealth` is exactly false; undefined,
  // as before loading, goes on to the intro.
  const assess = () => {
    if (!isCallTree) answer(true);
    else if (isCompanyUser && dailyHealth === false)
      warn(t('health_dashboard.alert_health_submission.title'));
    else navigateToSelfAssessmentIntro();
  };

  const openQRCode = () => {
    // Taken once, so the request and the result page use the same day even if midnight passes
    // before the callback runs.
    const date = today();
    const callBack = (hasQRCode: boolean) => {
      if (hasQRCode)
        navigateToSelfAssessment({ type: SELF_ASSESSMENT_STEPS.SELF_ASSESSMENT_RESULT, date });
      else warn(t('health_dashboard.qr_press_alert.description'));
    };
    dispatch(getSelfAssessmentSubmittedData({ data: { requestedDate: date }, callBack }));
  };

  // The type demands an entry for each key but 'MORE', so a new tab without an action does not
  // compile.
  const tabs: Record<Exclude<TabKey, 'MORE'>, () => void> = {
    CALLTREE: navigateToHealthDashboard,
    SELF_ASSESSMENT: assess,
    QR_CODE: openQRCode,
    NETWORK_QUALITY: navigateToNetworkQuality,
    GRAPHIC: navigateToGraphicDashboard,
    DIRECTORATE: navigateToSummaryDirectorate,
    GROUP_HEAD: navigateBreakdownGroupHead,
  };
  return (tab: keyof typeof tabs) => tabs[tab]();
}
