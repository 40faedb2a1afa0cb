import { navigateTo } from '@/core/navigation';
import type { FamilyCovidRoutes as FormRoutes } from '@/features/family-members/public';

interface OwnRoutes {
  DetailedConditionsContainer: undefined;
  FamilyCovidInformationChangeToNegative: {
    updateUser: {
      /** Of the case. */
      userId: string;
      relationship: string;
      fullName: string;
      address: string;
    };
  };
}

/** The family page leads to the form, and therefore names it. */
export type FamilyCovidRoutes = OwnRoutes & FormRoutes;

declare module '@/core/navigation' {
  interface Routes extends OwnRoutes {}
}

export const navigateToDetailedConditions = navigateTo('DetailedConditionsContainer');
export const navigateToFamilyCovidInfoChangeToNegative = navigateTo(
  'FamilyCovidInformationChangeToNegative',
);
