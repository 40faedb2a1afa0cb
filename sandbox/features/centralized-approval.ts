/*
 * Plays the outside systems whose requests a leader approves or rejects. The waiting requests are
 * worked out from the teams at each call and not stored; only the ids of decided ones are kept.
 * The list and both decisions read through the same filter, so a request that was decided once
 * can't be found again.
 */
import type { ApprovalCategory } from '../../app/features/centralized-approval/types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import { teamOf, type Employee } from '../seeds/employees';
import { day } from '../seeds/values';

interface Waiting {
  id: string;
  category: string;
  /**
   * The whole line that the leader reads, such as "Expense report for" and a name, not the name
   * alone.
   */
  fullName: string;
}

const shown = (distance: number) => day(distance).format('DD/MM/YYYY');

/** Requests of outside systems that wait for a leader. Each system has its own format. */
const kinds: { category: string; write: (name: string, at: number) => string }[] = [
  {
    category: 'Time Off Requests',
    write: (name, at) => `Annual Leave (${shown(at + 5)} - ${shown(at + 7)}): ${name}`,
  },
  { category: 'Expense Reports', write: (name) => `Expense report for ${name}` },
  {
    category: 'Time Off Requests',
    write: (name, at) => `Sick Leave (${shown(at - 2)} - ${shown(at - 1)}): ${name}`,
  },
  { category: 'Purchase Requests', write: (name) => `Requisition of equipment for ${name}` },
];

const waitingFor = ({ id }: Employee): Waiting[] => {
  const team = teamOf(id);
  // The direct team comes first, then the teams of its members: two levels and no deeper.
  const all = [...team, ...team.flatMap((member) => teamOf(member.id))];
  return all.map(({ id: member, name }, at) => {
    // The place in the list picks the kind: the sixth person, at 5, gets 5 % 4 = 1, an expense
    // report. Decided requests are filtered out only afterwards, so the others keep their kind and
    // dates.
    const { category, write } = kinds[at % kinds.length];
    return { id: `${id}-${member}`, category, fullName: write(name, at) };
  });
};

export default (): Backend => {
  const decided = new Set<string>();
  const waiting = (employee: Employee) => waitingFor(employee).filter(({ id }) => !decided.has(id));

  function decide({ query, employee }: Call) {
    const request = waiting(employee).find(({ id }) => id === query.wfRequestId);
    if (!request) refuse(400, 'This request has been decided already.');
    decided.add(request.id);
    return envelope();
  }

  return {
    'GET /centralize/getUserTimeoff': ({ employee }) => {
      if (!employee.isSupervisor) refuse(400, 401, 'You are not registered as an approver.');
      const items = waiting(employee);
      // Taken from the kinds and not from the items, so a category with nothing waiting is still
      // listed, with empty results.
      const categories = new Set(kinds.map(({ category }) => category));
      return envelope(
        [...categories].map((categoryLabel): ApprovalCategory => {
          const own = items.filter(({ category }) => category === categoryLabel);
          const results = own.map(({ id, fullName }) => ({
            subjectId: id,
            subjectFullName: fullName,
          }));
          return { categoryLabel, todos: { results: [{ entries: { results } }] } };
        }),
      );
    },

    'POST /centralize/userApproved': decide,

    'POST /centralize/userRejected': (call) => {
      // Checked before deciding, so a rejection without a comment leaves the request waiting.
      if (!call.query.comment) refuse(400);
      return decide(call);
    },
  };
};
