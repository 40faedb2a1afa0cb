/*
 * Answers where an employee stands in the organisation and whom to ask for support. The structure
 * is worked out at each call: up along the leaders to find the heads of units, then down from each
 * head to collect the members. The support teams are the same for everybody and are built once,
 * when the module loads.
 */
import type {
  OrganizationPerson,
  OrganizationUnit,
  StructureTeam,
  SupportTeam,
} from '../../app/features/meet-the-team/types';
import { envelope, type Backend } from '../backend';
import { employeeWith, teamOf, type Employee } from '../seeds/employees';

const person = ({ id, name, email, title, partnerName, mobilePhone }: Employee) => ({
  id,
  name,
  email,
  title: title ?? partnerName,
  mobilePhone,
});

/**
 * Goes depth first, so each member is followed directly by their own people. It ends at members
 * without a team; a circle of leaders would never end.
 */
const everyoneUnder = (id: string): Employee[] =>
  teamOf(id).flatMap((member) => [member, ...everyoneUnder(member.id)]);

/**
 * The nearest leader comes first, and the walk stops where employeeWith finds nobody.
 */
const leadersOf = ({ leader }: Employee): Employee[] => {
  const found = employeeWith(leader);
  return found ? [found, ...leadersOf(found)] : [];
};

/**
 * Names units by the id of their head; for other heads unitOf takes the department from their own
 * record.
 */
const departments: Record<string, string | undefined> = {
  rizky: 'Radio Planning',
  siti: 'Safety and Facilities',
  yuni: 'Retail Sales Jakarta',
  nadia: 'People Partners',
};

function unitOf(head: Employee | undefined): OrganizationUnit | undefined {
  if (!head) return undefined;
  const name = departments[head.id] ?? head.department;
  return { id: head.id, name, head: person(head), members: everyoneUnder(head.id).map(person) };
}

function structureOf(employee: Employee): StructureTeam {
  // The employee stands first in the chain, so a head finds their own unit. Somebody without a
  // leader in a layer gets no unit for it.
  const chain = [employee, ...leadersOf(employee)];
  const leading = (layer: string) => chain.find((each) => each.layer.startsWith(layer));
  const directorate = unitOf(leading('Layer 1'));
  const department = unitOf(leading('Layer 3'));
  const division = unitOf(leading('Layer 2'));
  const members = directorate?.members as OrganizationPerson[];
  // This division has no head at the moment.
  const vacant = directorate && { id: 'vacant', name: 'Corporate Services', members };
  // Without a division the vacant one steps in, with all members of the directorate. If the
  // directorate is missing too, both stay undefined.
  return { directorate, division: division ?? vacant, department };
}

interface Seed {
  name: string;
  members: string[];
  /** The team's own number, beside the mobile number of each member. */
  desk?: string;
  /** The team answers only written questions. */
  isQuiet?: boolean;
}

const supportTeams: Seed[] = [
  { name: 'People Services', members: ['nadia', 'dewi', 'nurul'], desk: '021-5550140' },
  { name: 'Building and Safety', members: ['siti', 'aditya'], desk: '021-5550199' },
  { name: 'Travel and Expenses', members: ['wulan'], isQuiet: true },
  { name: 'New Colleagues Club', members: ['kevin', 'intan', 'bayu', 'made', 'ayu', 'putri'] },
];

/**
 * The ids come from the position, so support-1 is People Services, and a new order would change
 * them.
 */
const teams = supportTeams.map(({ name, members, desk, isQuiet }, at): SupportTeam => ({
  id: `support-${at + 1}`,
  name,
  members: members.map((id) => {
    // Each member id must exist among the employees, or this fails while the module loads. The
    // mobile number is taken out because it goes into phones, joined to the desk number by a
    // slash; a missing number leaves no stray slash.
    const { mobilePhone, ...member } = person(employeeWith(id)!);
    return {
      ...member,
      phones: [mobilePhone, desk].filter(Boolean).join('/'),
      showEmail: true,
      showWhatsApps: !isQuiet,
      showPhone: !isQuiet,
    };
  }),
}));

export default (): Backend => ({
  'GET /user/mystructureteam': ({ employee }) => envelope(structureOf(employee)),
  'GET /user/mysupportteam': () => envelope(teams),
  'POST /user/mysupportteam/interaction': () => envelope(),
});
