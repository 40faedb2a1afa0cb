import type {
  AssessmentDay,
  SelfAssessmentData,
  ShuttleReservation,
} from '../app/features/self-assessment/types';
import { employees, type Employee } from './employees';
import { ASSESSED_TODAY, officeDays } from './office-days';
import { day } from './seeds';
import { shared } from './shared';

export interface Assessment extends SelfAssessmentData {
  ID: string;
  requestedDate: string;
}

export const dateOf = (when: AssessmentDay) =>
  day(when === 'tomorrow' ? 1 : 0).format('YYYY-MM-DD');

/** Who may come to the office on which day: `const access = officeAccess()`. */
export const officeAccess = shared(() => {
  const keyOf = ({ id }: Employee, date: string) => `${id}-${date}`;

  const assessments = new Map<string, Assessment>(
    employees
      .filter(({ id }) => ASSESSED_TODAY.includes(id))
      .map((employee) => {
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
    /** A standing code keeps its day from being removed. */
    hasCode(employee: Employee, date: string) {
      const found = assessments.get(keyOf(employee, date));
      return found?.responseStatus === 'COMPLETE' && found.assessmentStatus !== 'Not Allowed';
    },
    /** The code, the reserved day and the seat in the car go together. */
    withdraw(employee: Employee, date: string) {
      const QrCodeCancelled = this.hasCode(employee, date);
      this.forget(employee, date);
      return { QrCodeCancelled, reservationCancelled: officeDays().cancelDay(employee, date) };
    },
    forget(employee: Employee, date: string) {
      assessments.delete(keyOf(employee, date));
      seats.delete(keyOf(employee, date));
    },
  };
});
