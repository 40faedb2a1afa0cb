/*
 * Keeps a checklist of first tasks for each employee, built from `sections` on first use and held
 * in memory. Reading it adds the shares of finished tasks to a copy. Answering and submitting both
 * go through `save`, which changes the stored items in place, and a submission with every task
 * ticked locks the list. Employees who are not new get a finished list, which is locked from the
 * start.
 */
import { now } from '../../app/core/clock';
import type {
  Checklist,
  ChecklistItem,
  ChecklistSection,
  ChecklistSubmission,
} from '../../app/features/new-joiner/types';
import { baseOf, envelope, refuse, type Backend, type Call } from '../backend';
import { employeeWith, type Employee } from '../seeds/employees';
import { isNewJoiner } from '../seeds/who-sees-what';
import { day } from '../seeds/values';

interface Seed {
  /**
   * A `page` is the bare name of a document, from which `checklistFor` builds the address.
   */
  title: string;
  description?: string;
  page?: string;
  /** A title may come with a document that helps with the task. */
  items: [title: string, page?: string][];
}

/**
 * The order matters: `ticked` and the ids of sections and items go by position, so moving an entry
 * changes both.
 */
const sections: Seed[] = [
  {
    title: 'Before Your First Day',
    items: [
      ['Sign your employment contract'],
      ['Hand in your family card and tax number', 'personal-data'],
    ],
  },
  {
    title: 'Your First Day',
    description: 'Click Here to read how your first day goes, hour by hour.',
    page: 'first-day',
    items: [
      ['Collect your access card at the ground floor'],
      ['Receive your laptop and change its password', 'laptop'],
      ['Join the welcome lunch with your buddy'],
      ['Read the safety guide of your building', 'safety'],
    ],
  },
  {
    title: 'Your First Week',
    description: 'Click Here for the calendar of courses for new colleagues.',
    page: 'courses',
    items: [
      ['Meet your direct leader and agree on your first goals'],
      ['Finish the course on information security', 'information-security'],
      ['Finish the course on our code of conduct', 'code-of-conduct'],
    ],
  },
  {
    title: 'Your First Month',
    items: [['Choose your insurance plan', 'insurance'], ['Tell us how your start was']],
  },
];

/** A new joiner has finished the tasks up to today, all other employees every task. */
const ticked = (isNew: boolean, section: number, item: number) =>
  !isNew || section === 0 || (section === 1 && item < 2);

function checklistFor(employee: Employee, base: string): Checklist {
  const isNew = isNewJoiner(employee);
  // Without a page the result is undefined and the entry has no link. 'laptop' gives the base
  // followed by `/portal/en/documents/laptop.pdf`.
  const addressOf = (page?: string) => page && `${base}/portal/en/documents/${page}.pdf`;
  return {
    isNewJoiner: isNew,
    status: isNew ? 'IN_PROGRESS' : 'COMPLETE',
    sections: sections.map(({ title, description, page, items }, at) => ({
      id: `section-${at + 1}`,
      title,
      description,
      url: addressOf(page),
      checklist: items.map(([item, help], number): ChecklistItem => {
        // The date of a ticked task follows from its section. With `daysHere` at 2, the first
        // section gets `day(-1)` and the second `day(0)`.
        const checked = ticked(isNew, at, number);
        return {
          id: `item-${at + 1}-${number + 1}`,
          title: item,
          url: addressOf(help),
          checked,
          answerTime: checked ? day(at + 1 - employee.daysHere).toISOString() : undefined,
        };
      }),
    })),
  };
}

/**
 * Gives whole percents. A new joiner starts with 4 of 11 tasks ticked, so 36 overall, and with 2
 * of 4 in the second section, so 50. The `|| 1` turns an empty list into 0, where 0 / 0 would give
 * NaN.
 */
const shareOf = (items: ChecklistItem[] = []) =>
  Math.round((100 * items.filter(({ checked }) => checked).length) / (items.length || 1));

const itemsOf = ({ sections: all = [] }: Checklist) =>
  all.flatMap(({ checklist = [] }) => checklist);

/**
 * The shares go onto a copy at each reading. The stored checklist does not hold them, so they
 * cannot fall behind the ticks.
 */
const withShares = (checklist: Checklist): Checklist => ({
  ...checklist,
  progress: shareOf(itemsOf(checklist)),
  sections: checklist.sections?.map((section): ChecklistSection => ({
    ...section,
    percentage: shareOf(section.checklist),
  })),
});

export default (): Backend => {
  const checklists = new Map<Employee, Checklist>();
  const find = (call: Call) => {
    const { employee } = call;
    // The first call of an employee builds the checklist, and later ones get the same object,
    // which is how ticks last between requests.
    const checklist = checklists.get(employee) ?? checklistFor(employee, baseOf(call));
    checklists.set(employee, checklist);
    return checklist;
  };
  const save = (call: Call<ChecklistSubmission>) => {
    const checklist = find(call);
    // This stands before the loop, so a locked list is refused without any item being touched.
    if (!checklist.isNewJoiner || checklist.status === 'COMPLETE')
      refuse(400, 'The checklist is locked');
    for (const item of itemsOf(checklist)) {
      // An item that the submission does not name falls back on itself and so keeps its tick.
      const { checked } = call.body.checklist.find(({ id }) => id === item.id) ?? item;
      // Skipping unchanged items keeps their first `answerTime`. Without this, each save would
      // date all ticked tasks anew.
      if (checked === item.checked) continue;
      item.checked = checked;
      item.answerTime = checked ? now().toISOString() : undefined;
    }
    return checklist;
  };
  return {
    'GET /checklist/mychecklist': (call) => envelope(withShares(find(call))),
    'GET /checklist/user/:id': ({ params }) => {
      // Looks up the employee, then the leader named there. If no leader is found, `Supervisor` is
      // undefined and the call still succeeds.
      const leader = employeeWith(employeeWith(params.id)?.leader);
      return envelope({ Supervisor: leader?.name });
    },
    'POST /checklist/answer': (call: Call<ChecklistSubmission>) => {
      save(call);
      return envelope();
    },
    'POST /checklist/submit': (call: Call<ChecklistSubmission>) => {
      // The answers are saved before the check, so a submission refused as unfinished still keeps
      // its ticks.
      const checklist = save(call);
      if (!itemsOf(checklist).every(({ checked }) => checked))
        refuse(400, 'Something is still to be done');
      checklist.status = 'COMPLETE';
      return envelope();
    },
  };
};
