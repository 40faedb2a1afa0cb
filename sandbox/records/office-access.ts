import type {
  AssessmentDay,
  SelfAssessmentData,
  ShuttleReservation,
} from '../../app/features/self-assessment/types';
import { employeeWith, type Employee } from '../seeds/employees';
import { ASSESSED_TODAY, DATE } from '../seeds/office-days';
import { day } from '../seeds/values';
import { shared } from '../shared';
import { cancelDay } from './office-days';

export interface Assessment extends SelfAssessmentData {
  ID: string;
  requestedDate: string;
}

export const dateOf = (when: AssessmentDay) => day(when === 'tomorrow' ? 1 : 0).format(DATE);

/** Assessments, and seats in the company's car, are kept under the employee and the day. */
export const keyOf = ({ id }: Employee, date: string) => `${id}-${date}`;

export const assessments = shared(() => {
  const requestedDate = dateOf('today');
  const seeds = ASSESSED_TODAY.map((id): Assessment => ({
    ID: keyOf(employeeWith(id)!, requestedDate),
    requestedDate,
    assessmentStatus: 'Allowed',
    responseStatus: 'COMPLETE',
    transportationID: 'CAR',
    transportationAllowed: true,
  }));
  return new Map(seeds.map((assessment) => [assessment.ID, assessment]));
});

export const seats = shared(() => new Map<string, ShuttleReservation>());

/** A standing code keeps its day from being removed. */
export function hasCode(employee: Employee, date: string) {
  const found = assessments().get(keyOf(employee, date));
  return found?.responseStatus === 'COMPLETE' && found.assessmentStatus !== 'Not Allowed';
}

export function forget(employee: Employee, date: string) {
  assessments().delete(keyOf(employee, date));
  seats().delete(keyOf(employee, date));
}

/** The code, the reserved day and the seat in the car go together. */
export function withdraw(employee: Employee, date: string) {
  const QrCodeCancelled = hasCode(employee, date);
  forget(employee, date);
  return { QrCodeCancelled, reservationCancelled: cancelDay(employee, date) };
}
