import type { Envelope } from '@/core/backend/api';
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

const { ic_completed, ic_warning } = Images.icons.status;

export const doneAlert = (body: string): Partial<Alert> => ({
  icon: ic_completed,
  body,
  primaryButtonTitle: translate('general.close'),
});

/** Shows why something was refused: the given text, or the message of the reply. */
export const refusalAlert = (body: string | Envelope | undefined): Partial<Alert> => ({
  icon: ic_warning,
  body: typeof body === 'string' ? body : body?.message || translate('general.error_occurred'),
  primaryButtonTitle: translate('general.close'),
});
