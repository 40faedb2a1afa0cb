import type { GroupHeadSummary, MemberCounts } from '../../app/features/call-tree/types';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { hasSubmitted, healthDays, isIn, workplaceOf } from '../health-days';
import { between, day } from '../seeds';
import { contractOf, everybody, groups, peopleOf, type Colleague } from '../staff';

const WORKPLACES: Record<string, string> = {
  WFH: 'Work From Home',
  WFO: 'Work From Office',
  WFRO: 'Work From Regional Office',
  MOBILE: 'Mobile Working',
  LEAVE: 'Leave',
};

export default (): Backend => {
  const todayOf = healthDays();

  const count = (members: Colleague[]): Required<MemberCounts> => {
    const days = members.map(todayOf);
    const submit = days.filter(hasSubmitted).length;
    return {
      memberSize: days.length,
      submit,
      notSubmit: days.length - submit,
      healthy: days.filter((today) => isIn('GOOD', today)).length,
      unwell: days.filter((today) => isIn('UNWELL', today)).length,
    };
  };
  const byContract = (members: Colleague[]) => ({
    permanent: count(members.filter((member) => contractOf(member) === 'PERMANENT')),
    mr: count(members.filter((member) => contractOf(member) === 'MR')),
  });

  /** Days or weeks that lead up to today's figure. */
  const leadingTo = (figure: number, length: number, key: string) =>
    Array.from({ length }, (_, at) =>
      at === length - 1 ? figure : Math.round((figure * between(60, 140, `${key} ${at}`)) / 100),
    );

  const charts = (name: string, membersFor: (call: Call) => Colleague[]): Backend => ({
    [`GET /dashboard/${name}UnwellMovement`]: (call: Call) => {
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
      const codes = membersFor(call).map((member) => workplaceOf(todayOf(member)));
      const counted = Object.entries(WORKPLACES).map(([code, label]) => [
        label,
        codes.filter((each) => each === code).length,
      ]);
      return envelope(Object.fromEntries(counted.filter(([, found]) => found)));
    },
    [`GET /dashboard/${name}WeeklyHealthBarchart`]: (call: Call) => {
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

  return {
    ...charts('All', () => everybody),
    ...charts('MyTeam', ({ employee }) => peopleOf(employee.id)),

    'GET /dashboard/ertsummary': () => envelope(byContract(everybody)),
    'GET /dashboard/spvsummary': ({ employee }) => envelope(byContract(peopleOf(employee.id))),

    'GET /dashboard/ertgroup': () =>
      envelope(
        groups.map(({ members, ...group }): GroupHeadSummary => ({
          ...group,
          ...byContract(members),
        })),
      ),

    'POST /ert/reminder/grouphead': ({ body }: Call<{ groupName: string }>) => {
      if (!groups.some(({ name }) => name === body.groupName))
        throw new Refusal(400, undefined, 'There is no such group.');
      return envelope();
    },
  };
};
