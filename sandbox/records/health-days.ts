/*
 * Makes up and remembers what each colleague has reported on the current day. todayOf looks in a
 * shared Map and, if nothing is there or the date has passed, has seedToday build a new record.
 * Call tree employees are seeded with a health report, the others with a working status, and the
 * small helpers read these records.
 */
import { now } from '../../app/core/clock';
import type {
  DailyHealthSubmission,
  WorkingStatus,
  WorkingStatusCode,
} from '../../app/today/types';
import { employees } from '../seeds/employees';
import { isCallTree } from '../seeds/who-sees-what';
import type { Colleague } from '../seeds/staff';
import { between, day, oneOf } from '../seeds/values';
import { shared } from '../shared';

/** These employees, as whom developers sign in, have not reported anything today. */
const HAS_TOLD_NOTHING = [
  ...employees.slice(0, 8).map(({ id }) => id),
  ...['nadia', 'dewi', 'nurul', 'slamet'],
];

export interface Today {
  date: string;
  submitTime?: string;
  health?: DailyHealthSubmission;
  working?: WorkingStatus;
  hasReported?: boolean;
}

export const hasSubmitted = ({ health, working }: Today) => !!(health ?? working);
export const isIn = (condition: string, { health }: Today) => health?.healthStatus === condition;
/**
 * The workplace in a health report wins over the working status.
 */
export const workplaceOf = ({ health, working }: Today) => health?.workplace ?? working?.status;

const date = () => now().format('YYYY-MM-DD');

export const newStatus = (status: WorkingStatusCode): WorkingStatus => ({
  status,
  validDate: date(),
  isScanned: false,
  isSubmitted: true,
});

function seedToday(employee: Colleague): Today {
  const key = `${employee.id} ${date()}`;
  const hasTold = !HAS_TOLD_NOTHING.includes(employee.id) && between(0, 4, key) > 0;
  const workplace = oneOf(['WFH', 'WFO', 'WFO', 'MOBILE'] as const, key);
  // With neither health nor working set, hasSubmitted is false for this record.
  if (!hasTold) return { date: date() };
  const told = {
    date: date(),
    submitTime: day(0, 6)
      .add(between(0, 170, key), 'minute')
      .format(),
  };
  if (!isCallTree(employee)) return { ...told, working: newStatus(workplace) };
  const healthStatus = between(0, 5, `${key} health`) > 0 ? 'GOOD' : 'UNWELL';
  return { ...told, health: { healthStatus, workplace } };
}

/**
 * The key is the object itself, not its id, so a copy of an employee would get a record of its
 * own.
 */
const days = shared(() => new Map<Colleague, Today>());

/** What an employee has reported today. Each day starts empty. */
export function todayOf(employee: Colleague) {
  const known = days().get(employee);
  const today = known?.date === date() ? known : seedToday(employee);
  // Stores the same object that is returned, so changes made to it last until the date changes.
  days().set(employee, today);
  return today;
}
