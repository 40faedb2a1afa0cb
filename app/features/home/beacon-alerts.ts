/*
 * Builds the contents of three alerts around beacon check-in: missing location permission,
 * Bluetooth that is off, and a successful check-in. They only return data, and the caller shows
 * it. Being functions, they translate at each call, so the texts follow the language in use at
 * that time.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { phoneSettings } from '@/platform/phone-settings';

export const locationAlert = (): Partial<Alert> => ({
  type: 'PERMISSION_REQUIRED',
  icon: Images.icons.status.ic_warning,
  title: translate('general.location_permission.title'),
  body: translate('general.location_permission.body'),
  primaryButtonTitle: translate('general.close'),
  secondaryButtonTitle: translate('general.go_to_settings'),
});

export const bluetoothAlert = (): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.bluetooth.settings,
  title: translate('general.bluetooth_alert.inactive'),
  body: translate('general.bluetooth_alert.turn_on_guide'),
  divider: true,
  primaryButtonTitle: translate('general.go_to_settings'),
  // `void` drops the result, so the handler returns nothing to the alert.
  onPressPrimaryButton: () => void phoneSettings.open('bluetooth'),
});

/** Where the beacon is, in English for every language. */
export const checkedInAlert = (
  { building, floor }: { building?: string; floor?: string } = {},
  onChange: () => void,
): Partial<Alert> => {
  // Building "A" and floor "3" give "A, floor: 3". A missing or empty building becomes "-", and a
  // missing floor drops its whole part, so no details at all give "-".
  const area = `${building || '-'}${floor ? `, floor: ${floor}` : ''}`;
  return {
    type: 'GENERAL_CLOSABLE',
    isNews: true,
    icon: Images.illustration.bluetooth.success,
    title: translate('health_dashboard.hybrid_assessment.wfo.auto_checkin_success'),
    body: `You are detected in the office (${area}) area. so your working status will automatically be WFO.`,
    divider: true,
    primaryButtonTitle: translate('general.done'),
    secondaryButtonTitle: translate('health_dashboard.hybrid_assessment.wfo.change_status'),
    onPressSecondaryButton: onChange,
  };
};
