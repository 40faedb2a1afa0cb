import { navigateTo } from '@/core/navigation/navigation';

import type { ClaimFormCategory } from './claim-types';

export interface BenefitsRoutes {
  /** The parameters name what to open next; the screen forgets them as soon as it has done so. */
  BenovaDashboardContainer:
    { fromEmail?: true; fromNotification?: true; type?: 'CLAIM' | 'INSURANCE' } | undefined;
  MedicalBenefitContainer: undefined;
  UpdateMedicalBenefitContainer: undefined;
  BenovaPinContainer: undefined;
  BenovaUpdatePinContainer: undefined;
  /** `isEligible` while claims may be made. The claim form leads back with `isClaimsPage` alone. */
  BenovaClaimContainer: { isEligible?: boolean; isClaimsPage?: true };
  BenovaClaimCategory: undefined;
  /** `isSaved` for what has been claimed before, with its status. */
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
