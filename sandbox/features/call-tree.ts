/*
 * Sums up the working status of colleagues for the dashboard, in charts and in tables by contract.
 * The same four charts are built twice, for everybody and for the people of the caller. Today's
 * figures are counted from the members' records on each call, while the earlier points of a chart
 * are made up around them by leadingTo.
 */
import type { GroupHeadSummary, MemberCounts } from '../../app/features/call-tree/types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import { hasSubmitted, isIn, todayOf, workplaceOf } from '../records/health-days';
import { contractOf, everybody, groups, peopleOf, watchedBy, type Colleague } from '../seeds/staff';
import { between, day } from '../seeds/values';

/**
 * The keys are the codes that workplaceOf is matched against, the values are the labels of the
 * pie. Their order is also the order of its slices.
 */
const WORKPLACES: Record<string, string> = {
  WFH: 'Work From Home',
  WFO: 'Work From Office',
  WFRO: 'Work From Regional Office',
  MOBILE: 'Mobile Working',
  LEAVE: 'Leave',
};

export default (): Backend => ({
  ...charts('All', () => everybody),
  ...charts('MyTeam', ({ employee }) => peopleOf(employee.id)),

  'GET /dashboard/ertsummary': () => envelope(byContract(everybody)),
  'GET /dashboard/spvsummary': ({ employee }) => envelope(byContract(peopleOf(employee.id))),

  'GET /dashboard/ertgroup': ({ employee }) => {
    // Limits the groups to colleagues the caller watches; a group may have more members than are
    // counted here.
    const watched = watchedBy(employee);
    const counted = groups.map((group) => ({
      ...group,
      ...byContract(watched.filter(({ department }) => department === group.name)),
    }));
    // Drops groups in which nobody is watched. Colleagues with neither of the two contracts do not
    // keep a group in the list.
    return envelope<GroupHeadSummary[]>(
      counted.filter(({ permanent, mr }) => permanent.memberSize + mr.memberSize > 0),
    );
  },

  'POST /ert/reminder/grouphead': ({ body }: Call<{ groupName: string }>) => {
    if (!groups.some(({ name }) => name === body.groupName)) refuse(400, 'There is no such group.');
    return envelope();
  },
});

/**
 * The name becomes part of each address, as in "GET /dashboard/MyTeamWorkplacePie". The members
 * are fetched inside the handlers, because they can depend on who is calling.
 */
const charts = (name: string, membersFor: (call: Call) => Colleague[]): Backend => ({
  [`GET /dashboard/${name}UnwellMovement`]: (call: Call) => {
    // The last of the 14 values is today's, the others are 60 to 140 percent of it: a figure of 10
    // with a draw of 75 gives 8. Only the unwell are counted; the two other lines are a half and
    // an eighth of them, so 5 unwell make 3 and 1.
    const { unwell } = count(membersFor(call));
    return envelope({
      Data: {
        Unwell: leadingTo(unwell, 14, 'unwell'),
        'Getting better': leadingTo(Math.round(unwell / 2), 14, 'better'),
        'In hospital': leadingTo(Math.round(unwell / 8), 14, 'hospital'),
      },
    });
  },
  [`GET /dashboard/${name}SubmitCountPie`]: (call: Call) => {
    const { submit, notSubmit } = count(membersFor(call));
    return envelope({ Submitted: submit, 'Not submitted': notSubmit });
  },
  [`GET /dashboard/${name}WorkplacePie`]: (call: Call) => {
    const codes = membersFor(call).map(todayOf).map(workplaceOf);
    const counted = Object.entries(WORKPLACES).map(([code, label]) => [
      label,
      codes.filter((each) => each === code).length,
    ]);
    // Leaves out workplaces nobody is at, so a label can be missing from the reply.
    return envelope(Object.fromEntries(counted.filter(([, found]) => found)));
  },
  [`GET /dashboard/${name}WeeklyHealthBarchart`]: (call: Call) => {
    // Four values for four weeks: from 27 days ago up to today makes 28 days. The last bar carries
    // today's count.
    const { submit, notSubmit } = count(membersFor(call));
    return envelope({
      startDate: day(-27).format('YYYY-MM-DD'),
      endDate: day(0).format('YYYY-MM-DD'),
      Data: {
        Submitted: leadingTo(submit, 4, 'submitted'),
        'Not submitted': leadingTo(notSubmit, 4, 'not submitted'),
      },
    });
  },
});

/** Makes up the figures of the days or weeks before today. */
const leadingTo = (figure: number, length: number, key: string) =>
  Array.from({ length }, (_, at) =>
    at === length - 1 ? figure : Math.round((figure * between(60, 140, `${key} ${at}`)) / 100),
  );

const byContract = (members: Colleague[]) => ({
  permanent: count(members.filter((member) => contractOf(member) === 'PERMANENT')),
  mr: count(members.filter((member) => contractOf(member) === 'MR')),
});

function count(members: Colleague[]): Required<MemberCounts> {
  // Each record is looked up once, and all the figures come from this one list. Submitted and not
  // submitted therefore add up to the members: 7 of 10 leave 3. No members give zeros throughout.
  const days = members.map(todayOf);
  const submit = days.filter(hasSubmitted).length;
  return {
    memberSize: days.length,
    submit,
    notSubmit: days.length - submit,
    healthy: days.filter((today) => isIn('GOOD', today)).length,
    unwell: days.filter((today) => isIn('UNWELL', today)).length,
  };
}
