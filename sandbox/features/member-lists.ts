import { isErtMember } from '../../app/core/layers';
import type { MemberListEntry, Reminder } from '../../app/features/member-lists/types';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { hasSubmitted, healthDays, isIn, workplaceOf } from '../health-days';
import { between, paged } from '../seeds';
import { contractOf, everybody, peopleOf, type Colleague } from '../staff';

const DISEASES = ['Fever', 'Cough', 'Headache', 'Stomach ache'];

export default (): Backend => {
  const todayOf = healthDays();

  const show = (member: Colleague): MemberListEntry => {
    const today = todayOf(member);
    const { id: userID, employeeId: employeeID, department: division, ...known } = member;
    const { name, email, mobilePhone } = known;
    const diseases = DISEASES.filter((disease) => between(0, 2, `${userID} ${disease}`) === 0);
    return {
      ...{ userID, name, email, mobilePhone, division, employeeID },
      submitTime: today.submitTime,
      diseases: isIn('UNWELL', today) ? diseases : undefined,
    };
  };

  const list =
    (isFor: (call: Call) => Colleague[]) =>
    (call: Call): unknown => {
      const { submit, condition, workplace, division, soe, filter = '' } = call.query;
      const found = isFor(call).filter((member) => {
        const today = todayOf(member);
        return (
          (!submit || String(hasSubmitted(today)) === submit) &&
          (!condition || isIn(condition, today)) &&
          (!workplace || workplaceOf(today) === workplace) &&
          (!division || member.department === division) &&
          (!soe || contractOf(member) === soe) &&
          member.name.toLowerCase().includes(filter.toLowerCase())
        );
      });
      // The real one tells neither page nor total.
      return envelope(paged(found, call.query, 20).data?.map(show));
    };

  const remind =
    (isFor: (call: Call) => Colleague[]) =>
    (call: Call<Reminder>): unknown => {
      const { type, users } = call.body;
      const waiting = isFor(call).filter((member) => !hasSubmitted(todayOf(member)));
      const isKnown = users.every((user) => waiting.some(({ id }) => id === user));
      if (!isKnown || (type === 'selected') !== users.length > 0)
        throw new Refusal(400, undefined, 'Only members who have not submitted are reminded.');
      return envelope();
    };

  const all = ({ employee }: Call) => {
    if (!isErtMember(employee)) throw new Refusal(403);
    return everybody;
  };
  const own = ({ employee }: Call) => peopleOf(employee.id);

  const template =
    (text: string) =>
    ({ query }: Call) => {
      const member = everybody.find(({ id }) => id === query.targetID);
      if (!member) throw new Refusal(400);
      return envelope(`Hello ${member.name},\n${text}`);
    };

  return {
    'GET /ert/health/emp': list(all),
    'GET /ert/health/subordinat': list(own),
    'POST /ert/reminder': remind(all),
    'POST /ert/reminder/subordinat': remind(own),
    'GET /ert/template/Health-Reminder-sms': template(
      'please tell us how you are today: health & working place. Thank you!',
    ),
    'GET /ert/template/Hybrid-Assessment-Reminder-sms': template(
      'please tell us where you work from today. Thank you!',
    ),
  };
};
