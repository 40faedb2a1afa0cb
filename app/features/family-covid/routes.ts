import { navigateTo } from '@/core/navigation';

export interface FamilyCovidRoutes {
  /** Without parameters it adds a case. */
  FamilyCovidInformation: { familyCovidInformation: { id: string } } | undefined;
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

declare module '@/core/navigation' {
  interface Routes extends FamilyCovidRoutes {}
}

export const navigateToDetailedConditions = navigateTo('DetailedConditionsContainer');
export const navigateToFamilyCovidInfoChangeToNegative = navigateTo(
  'FamilyCovidInformationChangeToNegative',
);
