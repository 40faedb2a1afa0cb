/*
 * Turns a problem key into an alert with a title and, where the table has one, a body.
 */
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate, type TextKey } from '@/i18n';

/**
 * The keys form the ScanProblem type, so a new entry is at once a valid problem. Using satisfies
 * checks the texts without widening the keys to string.
 */
const problems = {
  invalid: [
    'health_dashboard.hybrid_assessment.scan_qr.invalid_qr_title',
    'health_dashboard.hybrid_assessment.scan_qr.invalid_qr',
  ],
  elsewhere: [
    'health_dashboard.hybrid_assessment.scan_qr.invalid_location_2',
    'health_dashboard.hybrid_assessment.scan_qr.invalid_location',
  ],
  failed: ['general.error_occurred'],
} satisfies Record<string, [title: TextKey, body?: TextKey]>;

export type ScanProblem = keyof typeof problems;

export function scanWarning(problem: ScanProblem) {
  // The annotation allows reading a body from 'failed', which has only a title.
  const [title, body]: [TextKey, TextKey?] = problems[problem];
  return showCustomAlert({
    type: 'GENERAL_CLOSABLE',
    icon: Images.illustration.health_dashboard.warning_scan_qr,
    title: translate(title),
    body: body && translate(body),
    divider: true,
    primaryButtonTitle: translate('health_dashboard.hybrid_assessment.scan_qr.try_again'),
  });
}
