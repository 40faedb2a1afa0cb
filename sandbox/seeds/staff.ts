import { isErtMember } from '../../app/core/session/layers';
import { employees, type Employee } from './employees';
import { between, oneOf } from './values';

/** Most of them cannot sign in: they fill the figures and lists of leaders. */
export type Colleague = Pick<
  Employee,
  'id' | 'name' | 'email' | 'employeeId' | 'mobilePhone' | 'department' | 'leader' | 'photo'
>;

/** How many belong to each division, beside those who can sign in; its head may be one of these. */
const divisions: [name: string, size: number, head?: string][] = [
  ['Network Planning', 31, 'dimas'],
  ['People and Culture', 8, 'slamet'],
  ['Retail Sales', 24, 'lina'],
  ['Corporate Office', 12, 'indah'],
  ['Finance and Accounting', 22],
  ['Legal and Compliance', 9],
  ['Procurement', 11],
  ['Internal Audit', 6],
  ['Customer Care', 34],
  ['Enterprise Sales', 18],
  ['Digital Products', 27],
  ['Billing and Revenue', 13],
  ['Information Technology', 29],
  ['Corporate Communication', 7],
];

/** Names of women and men in turns. */
const firstNames =
  'Anisa Andi Bella Bagus Diah Dedi Eka Eko Fitri Ferry Gita Hadi Hana Joko Kirana Krisna Mega Oscar Tari Wahyu';
const surnames =
  'Saragih Wirawan Firmansyah Nasution Kurniawan Pratama Hutapea Suryadi Ardianto Lubis Mahendra Salim Utomo Hakim Gunawan';

let hired = 0;

/** No name comes twice among the first three hundred. */
function hire(department: string, leader?: string): Colleague {
  const at = hired++;
  const firstName = firstNames.split(' ')[at % 20];
  const surname = surnames.split(' ')[(at + Math.floor(at / 60)) % 15];
  const id = `${firstName}.${surname}`.toLowerCase();
  const number = String(hired).padStart(3, '0');
  return {
    id,
    name: `${firstName} ${surname}`,
    department,
    leader,
    email: `${id}@example.com`,
    employeeId: `1005${number}`,
    mobilePhone: `0812555${number}07`,
    photo: at % 2 === 0 ? `woman-${between(1, 13, id)}` : `man-${between(1, 11, id)}`,
  };
}

const hireMany = (size: number, department: string, leader: string) =>
  Array.from({ length: size }, () => hire(department, leader));

const staff = divisions.map(([name, size, known]) => {
  const head = known ? [] : [hire(name, 'hendra')];
  const headID = known ?? head[0].id;
  return { name, headID, hired: [...head, ...hireMany(size, name, headID)] };
});

export const everybody: Colleague[] = [
  ...employees,
  ...staff.flatMap((division) => division.hired),
  // For trying the lists as a leader whose team reports its health daily.
  ...hireMany(34, 'People and Culture', 'nadia'),
];

/** A leader's direct and indirect reports. */
export const peopleOf = (id: string): Colleague[] =>
  everybody
    .filter(({ leader }) => leader === id)
    .flatMap((member) => [member, ...peopleOf(member.id)]);

/** The colleagues whose health an employee may see. */
export const watchedBy = (employee: Employee) =>
  isErtMember(employee) ? everybody : peopleOf(employee.id);

export const groups = staff.map(({ name, headID }) => ({
  name,
  headID,
  headName: everybody.find(({ id }) => id === headID)?.name,
}));

export const contractOf = ({ id }: Colleague) =>
  oneOf(['PERMANENT', 'PERMANENT', 'MR'] as const, `${id} contract`);
