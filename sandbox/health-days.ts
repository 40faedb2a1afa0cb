import { now } from '../app/core/clock';
import type {
  DailyHealthSubmission,
  WorkingStatus,
  WorkingStatusCode,
} from '../app/features/health/types';
import { employees } from './employees';
import { between, day, oneOf } from './seeds';
import { shared } from './shared';
import type { Colleague } from './staff';

/** These departments only tell where they work from. All others tell daily how they are. */
const HYBRID = [
  'Board of Directors',
  'Commerce',
  'Network',
  'Network Operations',
  'Network Planning',
  'Retail Sales',
];
export const isCallTree = ({ department }: Pick<Colleague, 'department'>) =>
  !HYBRID.includes(department);

export const HAS_TO_TELL_MOOD = ['rizky', 'nadia'];
export const HAS_TO_UPDATE_VACCINES = ['dewi'];
/** The ones to sign in as: they have their day before them. */
const HAS_TOLD_NOTHING = [
  ...employees.slice(0, 8).map(({ id }) => id),
  ...HAS_TO_TELL_MOOD,
  ...HAS_TO_UPDATE_VACCINES,
  ...['nurul', 'slamet'],
];

export interface Today {
  date: string;
  submitTime?: string;
  health?: DailyHealthSubmission;
  working?: WorkingStatus;
  hasReported?: boolean;
}

/** What the figures count, and the lists behind them show. */
export const hasSubmitted = ({ health, working }: Today) => !!(health ?? working);
export const isIn = (condition: string, { health }: Today) => health?.healthStatus === condition;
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

/** What everybody has told of the day: `const todayOf = healthDays()`. A new day begins without a record. */
export const healthDays = shared(() => {
  const days = new Map<Colleague, Today>();
  return (employee: Colleague) => {
    let today = days.get(employee);
    if (today?.date !== date()) {
      today = seedToday(employee);
      days.set(employee, today);
    }
    return today;
  };
});
