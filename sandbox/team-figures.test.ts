/** @jest-environment node */
import { isErtMember } from '../app/core/session/layers';
import type {
  CountsByContract,
  GroupHeadSummary,
  MemberCounts,
} from '../app/features/call-tree/types';
import type { Backend, Call } from './backend';
import callTree from './features/call-tree';
import health from './features/health';
import memberLists from './features/member-lists';
import { employees } from './seeds/employees';

/**
 * The handlers are merged under keys like "GET /dashboard/ertgroup", so the test can call them
 * directly without a server.
 */
const backend: Backend = { ...callTree(), ...health(), ...memberLists() };

/**
 * Each row ties a key of the summaries to the end of a dashboard address and to the query that
 * should list the same people.
 */
const filters: [keyof MemberCounts, healthCount: string, filter: object][] = [
  ['submit', 'HealthSubCount', { submit: 'true' }],
  ['notSubmit', 'HealthNotSubCount', { submit: 'false' }],
  ['healthy', 'HealthyCount', { condition: 'GOOD' }],
  ['unwell', 'UnwellCount', { condition: 'UNWELL' }],
];

const watching = employees.filter((each) => isErtMember(each) || each.isSupervisor);

test.each(watching.map((each) => [each.name, each] as const))(
  'the lists of %s hold as many as the figures above them say',
  (_, employee) => {
    // Someone who is both an ERT member and a supervisor is checked as an ERT member.
    const isErt = isErtMember(employee);
    const ask = (address: string, query: object = {}) => {
      const call = { employee, query } as Call<never>;
      return (backend[`GET ${address}`](call) as { data: never }).data;
    };
    // Adds up the pages until an empty one, whose length of 0 ends the recursion: pages of 10, 10
    // and 3 rows give 10 + 10 + 3 + 0 = 23. A handler that ignored `pageNo` would keep it going.
    const listed = (query: object, pageNo = 1): number => {
      const rows: object[] = ask(`/ert/health/${isErt ? 'emp' : 'subordinat'}`, {
        ...query,
        pageNo,
      });
      return rows.length && rows.length + listed(query, pageNo + 1);
    };
    const check = (counts: CountsByContract, query: object) => {
      for (const [name, , filter] of filters) {
        expect(listed({ ...query, ...filter, soe: 'PERMANENT' })).toBe(counts.permanent[name]);
        expect(listed({ ...query, ...filter, soe: 'MR' })).toBe(counts.mr[name]);
      }
    };
    for (const [, name, filter] of filters)
      expect(listed(filter)).toBe(ask(`/dashboard/${isErt ? 'All' : 'MyTeam'}${name}`));
    check(ask(`/dashboard/${isErt ? 'ert' : 'spv'}summary`), {});
    // A group carries its own counts by contract, so it passes through the same check, with its
    // name narrowing the lists.
    const groups: GroupHeadSummary[] = ask('/dashboard/ertgroup');
    groups.forEach((group) => check(group, { division: group.name }));
  },
);
