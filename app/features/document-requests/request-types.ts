import { Images } from '@/core/theme';

import {
  navigateToLetterStatement,
  navigateToLoanApplication,
  navigateToVisaApplication,
} from './routes';

const { ic_letter_of_statement, ic_loan_application, ic_visa_application } =
  Images.icons.document_request;

const kinds = new Map<string, { icon: number; open: () => void }>([
  [
    'LETTER_OF_STATEMENT',
    { icon: ic_letter_of_statement, open: () => navigateToLetterStatement() },
  ],
  ['LOAN_APPLICATION', { icon: ic_loan_application, open: () => navigateToLoanApplication() }],
  ['VISA_APPLICATION', { icon: ic_visa_application, open: () => navigateToVisaApplication() }],
]);

export const iconOf = (code = '') => kinds.get(code)?.icon ?? Images.icons.health_icons.clock;

/** Opens the form of a type. There is none for a type that only a newer version of the app knows. */
export const formOf = (code: string) => kinds.get(code)?.open;
