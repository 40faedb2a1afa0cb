import type {
  AssessmentDay,
  SelfAssessmentData,
  ShuttleReservation,
} from '../app/features/self-assessment/types';
import { employees, type Employee } from './employees';
import { day } from './seeds';
import { shared } from './shared';

export interface Assessment extends SelfAssessmentData {
  ID: string;
  requestedDate: string;
}

/** They may enter the office today. */
const ASSESSED = ['siti', 'ratna'];
/** These have reserved today and tomorrow. */
const RESERVED = ['nurul', 'nadia', 'siti', 'ratna', 'slamet', 'aditya'];

export const dateOf = (when: AssessmentDay) =>
  day(when === 'tomorrow' ? 1 : 0).format('YYYY-MM-DD');

/** Who may come to the office on which day: `const access = officeAccess()`. */
export const officeAccess = shared(() => {
  const keyOf = ({ id }: Employee, date: string) => `${id}-${date}`;
  const among = (ids: string[]) => employees.filter(({ id }) => ids.includes(id));

  const reservedDays = new Set(
    among(RESERVED).flatMap((employee) => [
      keyOf(employee, dateOf('today')),
      keyOf(employee, dateOf('tomorrow')),
    ]),
  );
  const assessments = new Map<string, Assessment>(
    among(ASSESSED).map((employee) => {
      const ID = keyOf(employee, dateOf('today'));
      const verdict = { assessmentStatus: 'Allowed', responseStatus: 'COMPLETE' } as const;
      const transport = { transportationID: 'CAR', transportationAllowed: true };
      return [ID, { ID, requestedDate: dateOf('today'), ...verdict, ...transport }];
    }),
  );
  const seats = new Map<string, ShuttleReservation>();

  return {
    assessments,
    /** Those in the company's car, by the same keys as the assessments. */
    seats,
    keyOf,
    hasReserved: (employee: Employee, date: string) => reservedDays.has(keyOf(employee, date)),
    /** A standing code keeps its day from being removed. */
    hasCode(employee: Employee, date: string) {
      const found = assessments.get(keyOf(employee, date));
      return found?.responseStatus === 'COMPLETE' && found.assessmentStatus !== 'Not Allowed';
    },
    /** The code, the reserved day and the seat in the car go together. */
    withdraw(employee: Employee, date: string) {
      const key = keyOf(employee, date);
      const QrCodeCancelled = this.hasCode(employee, date);
      assessments.delete(key);
      seats.delete(key);
      return { QrCodeCancelled, reservationCancelled: reservedDays.delete(key) };
    },
  };
});
