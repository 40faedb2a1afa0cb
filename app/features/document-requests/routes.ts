/*
 * Names the feature's screens with their parameters and makes the functions that navigate to them.
 */
import { navigateTo } from '@/core/navigation/navigation';

export interface DocumentRequestsRoutes {
  /** `type` is the tab to begin with: 0 pending, 1 approved, 2 rejected. */
  DocumentRequest: { fromNotification: true; type: number } | undefined;
  /**
   * The `id` of the request, which goes into the path when the reason is loaded, not the
   * `requestId` shown to the user.
   */
  DocumentRejectedReason: { id: string };
  DocumentCategories: undefined;
  LetterApplication: undefined;
  LoanApplication: undefined;
  VisaApplication: undefined;
}

/**
 * Merges these routes into the app-wide `Routes` interface; this affects types only and adds
 * nothing at run time.
 */
declare module '@/core/navigation/navigation' {
  interface Routes extends DocumentRequestsRoutes {}
}

export const navigateToDocumentRejectedReason = navigateTo('DocumentRejectedReason');
export const navigateToDocumentCategories = navigateTo('DocumentCategories');
export const navigateToLetterStatement = navigateTo('LetterApplication');
export const navigateToLoanApplication = navigateTo('LoanApplication');
export const navigateToVisaApplication = navigateTo('VisaApplication');
