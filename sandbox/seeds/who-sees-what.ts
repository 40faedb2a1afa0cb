import { isBetweenUserLayers, isErtMember } from '../../app/core/session/layers';
import { employees, type Employee } from './employees';

/** These departments report only where they work from. All others report their health daily, and reserve office days. */
const HYBRID = [
  'Board of Directors',
  'Commerce',
  'Network',
  'Network Operations',
  'Network Planning',
  'Retail Sales',
];
export const isCallTree = ({ department }: Pick<Employee, 'department'>) =>
  !HYBRID.includes(department);

export const isGuest = ({ userType }: Employee) => userType === 'ExternalUser';
export const isLeader = ({ isSupervisor }: Employee) => isSupervisor;
export const isNewJoiner = (employee: Employee) => !isGuest(employee) && employee.daysHere < 60;
export const visitsOutlets = ({ department }: Employee) => department === 'Retail Sales';
/** New joiners have not chosen their benefits yet. */
export const hasBenefits = (employee: Employee) => !isGuest(employee) && !isNewJoiner(employee);

/** What to look at as an employee. The first line that fits counts. */
const sights: [sight: string, isSeenBy: (employee: Employee) => boolean][] = [
  ['Guest of a partner: documents, forms, news', isGuest],
  ['New here: checklist for the first month', isNewJoiner],
  ['Emergency team: everybody’s health, reminders', isErtMember],
  ['A director: figures by group, approvals', ({ layer }) => isBetweenUserLayers(layer, 0, 1.5)],
  ['Leads a team: approvals, reminders, reports', isLeader],
  ['Sells: visits to shops with Rovia, surveys', visitsOutlets],
  ['Reserves office days: calendar, assessment', isCallTree],
  ['Every day: rooms, coaching, benefits, market', () => true],
];
export const sightOf = (employee: Employee) =>
  sights.find(([, isSeenBy]) => isSeenBy(employee))![0];

/** The first employee for each line. */
export const suggested = employees.filter(
  (employee) => employee === employees.find((other) => sightOf(other) === sightOf(employee)),
);
