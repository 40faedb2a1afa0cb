import { coordinateText } from '@/today/coordinates';
import type { AppValue, LocationData } from '@/today/types';

import type { EmergencyReport } from './types';

/** After this condition the form asks what the user needs. */
export const NEEDS_HELP = 'YES_NEED_HELP';
/** The code for a need that the user types. */
export const OTHER_NEED = 'OTHERS';

export interface EmergencyAnswers {
  disaster: AppValue;
  condition: AppValue;
  /** The codes of the needs, in the order in which they were ticked. */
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

/** Whether any need is given. "Other" alone, without a text, does not count. */
export const areNeedsTold = ({ needs, others }: Pick<EmergencyAnswers, 'needs' | 'others'>) =>
  needs.length > 0 && (!needs.includes(OTHER_NEED) || others.trim() !== '');
