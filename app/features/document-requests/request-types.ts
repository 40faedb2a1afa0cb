import { useList } from '@/core/loading/loaded';
import { Images } from '@/core/theme';
import { useServerText, useTexts, type TextKey } from '@/i18n';

import { requestTypeList } from './actions';
import {
  navigateToLetterStatement,
  navigateToLoanApplication,
  navigateToVisaApplication,
} from './routes';

interface Kind {
  icon: number;
  name: TextKey;
  /** The first part of the question before a request is cancelled. */
  cancelText: TextKey;
  open: () => void;
}

const { ic_letter_of_statement, ic_loan_application, ic_visa_application } =
  Images.icons.document_request;

/** The backend may send types that are missing here. */
const kinds = new Map<string | undefined, Kind>([
  [
    'LETTER_OF_STATEMENT',
    {
      icon: ic_letter_of_statement,
      name: 'document_request.request_type.LETTER_OF_STATEMENT',
      cancelText: 'document_request.alert.delete_letter_of_statement',
      open: () => navigateToLetterStatement(),
    },
  ],
  [
    'LOAN_APPLICATION',
    {
      icon: ic_loan_application,
      name: 'document_request.request_type.LOAN_APPLICATION',
      cancelText: 'document_request.alert.delete_loan_application',
      open: () => navigateToLoanApplication(),
    },
  ],
  [
    'VISA_APPLICATION',
    {
      icon: ic_visa_application,
      name: 'document_request.request_type.VISA_APPLICATION',
      cancelText: 'document_request.alert.delete_visa_application',
      open: () => navigateToVisaApplication(),
    },
  ],
]);

export const iconOf = (code?: string) => kinds.get(code)?.icon ?? Images.icons.health_icons.clock;

export const cancelTextOf = (code?: string) =>
  kinds.get(code)?.cancelText ?? 'document_request.alert.delete_other';

/** Opens the form of a type. Undefined for a type that the app does not know. */
export const formOf = (code: string) => kinds.get(code)?.open;

/** The app's name for a type, otherwise the backend's name, otherwise its code. */
export function useTypeName(code?: string) {
  const t = useTexts();
  const serverText = useServerText();
  const name = kinds.get(code)?.name;
  const isForeign = !!code && !name;
  const types = useList(requestTypeList, isForeign && { inBackground: true }, {
    reload: 'never',
  }).rows;
  if (name) return t(name);
  return (
    serverText(
      types?.find((type) => type.code === code),
      'description',
    ) || code
  );
}
