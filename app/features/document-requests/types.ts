export type RequestType = 'LETTER_OF_STATEMENT' | 'LOAN_APPLICATION' | 'VISA_APPLICATION';
export type RequestStatus = 'PENDING' | 'APPROVED' | 'REJECTED';

export interface BankRecord {
  name: string;
}

export interface CountryRecord {
  name: string;
}

export interface LoanPurpose {
  code: string;
  descriptionEN?: string;
  descriptionID?: string;
}

export interface DocumentRequestType {
  /** May be a type that this version of the app does not know yet. */
  code: string;
  descriptionEN?: string;
  descriptionID?: string;
}

export interface RequestSummary {
  /** Only for display: calls use the `id`. */
  requestId?: string;
  /** A `RequestType`, or one that this version of the app does not know yet. */
  requestType?: string;
  /** ISO 8601, with its zone. */
  requestDate?: string;
}

export interface MyDocumentRequest extends RequestSummary {
  id: string;
  status: RequestStatus;
}

export interface RejectionReason {
  request?: RequestSummary;
  reason?: string;
}

export interface LetterBody {
  /** Null when nothing was typed. */
  purpose: string | null;
}

export interface LoanBody {
  /** The bank's name. */
  bank: string;
  /** The purpose's code. */
  purpose: string;
}

export interface VisaBody {
  /** The country's name. */
  country: string;
  /** Both days are "YYYY-MM-DD". */
  endTime: string;
  purpose: string | null;
  startTime: string;
}
