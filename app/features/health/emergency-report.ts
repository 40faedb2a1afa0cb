import { coordinateText } from './coordinates';
import type { AppValue, EmergencyReport, LocationData } from './types';

/** Leads to the question what is needed. */
export const NEEDS_HELP = 'YES_NEED_HELP';
/** Whatever else is needed, in the user's own words. */
export const OTHER_NEED = 'OTHERS';

export interface EmergencyAnswers {
  disaster: AppValue;
  condition: AppValue;
  /** Codes, in the order in which they were ticked. */
  needs: string[];
  others: string;
}

export const NO_EMERGENCY: EmergencyReport = {
  hasEmergency: false,
  disasterCode: '',
  conditionCode: '',
  needs: [],
  others: '',
  latitude: '',
  longitude: '',
};

export function emergencyReport(
  answers: EmergencyAnswers,
  location: LocationData,
): EmergencyReport {
  const { disaster, condition, needs, others } = answers;
  return {
    hasEmergency: true,
    disasterCode: disaster.code,
    conditionCode: condition.code,
    needs,
    others: needs.includes(OTHER_NEED) ? others : '',
    latitude: coordinateText(location.latitude || ''),
    longitude: coordinateText(location.longitude || ''),
  };
}

/** "Other" alone says nothing. */
export const areNeedsTold = ({ needs, others }: Pick<EmergencyAnswers, 'needs' | 'others'>) =>
  needs.length > 0 && (!needs.includes(OTHER_NEED) || others.trim() !== '');
