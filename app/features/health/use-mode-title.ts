import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

/** The title of the daily status in each mode. */
export function useModeTitle() {
  const t = useTexts();
  const isCallTree = useSelector(isCallTreeSelector);
  if (isCallTree === undefined) return t('general.work_status');
  return t(isCallTree ? 'general.call_tree' : 'health_dashboard.hybrid_assessment.title');
}
