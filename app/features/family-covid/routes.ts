import { navigateTo, pushTo } from '@/core/navigation/navigation';

export interface FamilyCovidRoutes {
  /** Without parameters it adds a new case. */
  FamilyCovidInformation: { familyCovidInformation: { id: string } } | undefined;
  DetailedConditionsContainer: undefined;
  FamilyCovidInformationChangeToNegative: {
    updateUser: {
      /** The id of the case. */
      userId: string;
      relationship: string;
      fullName: string;
      address: string;
    };
  };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends FamilyCovidRoutes {}
}

/** One for each form: returning to that of a form below would close this one. */
export const navigateToDetailedConditions = pushTo('DetailedConditionsContainer');
export const navigateToFamilyCovidInfoChangeToNegative = navigateTo(
  'FamilyCovidInformationChangeToNegative',
);
