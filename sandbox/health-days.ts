import { now } from '../app/core/clock';
import type {
  DailyHealthSubmission,
  WorkingStatus,
  WorkingStatusCode,
} from '../app/features/health/types';
import { employees, type Employee } from './employees';
import { between, oneOf } from './seeds';
import { shared } from './shared';

/** These departments tell daily how they are. All others only tell where they work from. */
const CALL_TREE = ['Corporate Office', 'People and Culture'];
export const isCallTree = ({ department }: Employee) => CALL_TREE.includes(department);

export const HAS_TO_TELL_MOOD = ['rizky', 'nadia'];
export const HAS_TO_UPDATE_VACCINES = ['dewi'];
/** The ones to sign in as: they have their day before them. */
const HAS_TOLD_NOTHING = [
  ...employees.slice(0, 8).map(({ id }) => id),
  ...HAS_TO_TELL_MOOD,
  ...HAS_TO_UPDATE_VACCINES,
];

export interface Today {
  date: string;
  health?: DailyHealthSubmission;
  working?: WorkingStatus;
  hasReported?: boolean;
}

const date = () => now().format('YYYY-MM-DD');

export const newStatus = (status: WorkingStatusCode): WorkingStatus => ({
  status,
  validDate: date(),
  isScanned: false,
  isSubmitted: true,
});

function seedToday(employee: Employee): Today {
  const key = `${employee.id} ${date()}`;
  const hasTold = !HAS_TOLD_NOTHING.includes(employee.id) && between(0, 4, key) > 0;
  const workplace = oneOf(['WFH', 'WFO', 'WFO', 'MOBILE'] as const, key);
  if (!hasTold) return { date: date() };
  if (!isCallTree(employee)) return { date: date(), working: newStatus(workplace) };
  const healthStatus = between(0, 2, `${key} health`) > 0 ? 'GOOD' : 'UNWELL';
  return { date: date(), health: { healthStatus, workplace } };
}

/** What everybody has told of the day: `const todayOf = healthDays()`. A new day begins without a record. */
export const healthDays = shared(() => {
  const days = new Map<Employee, Today>();
  return (employee: Employee) => {
    let today = days.get(employee);
    if (today?.date !== date()) {
      today = seedToday(employee);
      days.set(employee, today);
    }
    return today;
  };
});
