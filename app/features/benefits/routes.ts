import { navigateTo } from '@/core/navigation/navigation';

import type { ClaimFormCategory } from './claim-types';

export interface BenefitsRoutes {
  /** The parameters say what to open next. The screen clears them once it has done so. */
  BenovaDashboardContainer:
    { fromEmail?: true; fromNotification?: true; type?: 'CLAIM' | 'INSURANCE' } | undefined;
  MedicalBenefitContainer: undefined;
  UpdateMedicalBenefitContainer: undefined;
  BenovaPinContainer: undefined;
  BenovaUpdatePinContainer: undefined;
  /** `isEligible` while claims are open. The claim form returns here with `isClaimsPage` alone. */
  BenovaClaimContainer: { isEligible?: boolean; isClaimsPage?: true };
  BenovaClaimCategory: undefined;
  /** `isSaved` for an earlier claim, whose status is `stats`. */
  BenovaClaimForm: { type: ClaimFormCategory; isSaved?: true; stats?: string };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends BenefitsRoutes {}
}

export const navigateToBenovaMedicalBenefits = navigateTo('MedicalBenefitContainer');
export const navigateToBenovaUpdatePlan = navigateTo('UpdateMedicalBenefitContainer');
export const navigateToBenovaPinView = navigateTo('BenovaPinContainer');
export const navigateToBenovaPinUpdate = navigateTo('BenovaUpdatePinContainer');
export const navigateToBenovaClaim = navigateTo('BenovaClaimContainer');
export const navigateToBenovaClaimCategory = navigateTo('BenovaClaimCategory');
export const navigateToBenovaClaimForm = navigateTo('BenovaClaimForm');
