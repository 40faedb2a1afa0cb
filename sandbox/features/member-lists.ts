/*
 * Serves lists of colleagues with their health answers of today, and reminders to those who have
 * not answered. Each list or reminder route first settles whose members it may touch: everybody,
 * for an ERT member, or the people that `peopleOf` finds for the caller. `list` and `remind` take
 * that group as an argument, so a rule changed in them changes for both kinds of caller. Nothing
 * is stored here.
 */
import { isErtMember } from '../../app/core/session/layers';
import type { MemberListEntry, Reminder } from '../../app/features/member-lists/types';
import { envelope, paged, refuse, type Backend, type Call } from '../backend';
import { hasSubmitted, isIn, todayOf, workplaceOf } from '../records/health-days';
import { contractOf, everybody, peopleOf, type Colleague } from '../seeds/staff';
import { between } from '../seeds/values';

const DISEASES = ['Fever', 'Cough', 'Headache', 'Stomach ache'];

export default (): Backend => ({
  'GET /ert/health/emp': (call) => list(all(call), call),
  'GET /ert/health/subordinat': (call) => list(own(call), call),
  'POST /ert/reminder': (call: Call<Reminder>) => remind(all(call), call),
  'POST /ert/reminder/subordinat': (call: Call<Reminder>) => remind(own(call), call),
  'GET /ert/template/Health-Reminder-sms': (call) =>
    letter('please tell us how you are today: health & working place. Thank you!', call),
  'GET /ert/template/Hybrid-Assessment-Reminder-sms': (call) =>
    letter('please tell us where you work from today. Thank you!', call),
});

/**
 * `refuse` never returns, and the group is worked out before `list` or `remind` is entered, so an
 * outsider gets 403 before any filter or body is looked at.
 */
const all = ({ employee }: Call) => (isErtMember(employee) ? everybody : refuse(403));
const own = ({ employee }: Call) => peopleOf(employee.id);

function list(members: Colleague[], { query }: Call) {
  // A filter that is absent or empty lets everyone pass; those that are given must all hold.
  const { submit, condition, workplace, division, soe, filter = '' } = query;
  const found = members.filter((member) => {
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
  // The real backend returns neither page nor total.
  return envelope(paged(found, query, 20).data?.map(show));
}

function show(member: Colleague): MemberListEntry {
  const today = todayOf(member);
  const { id: userID, employeeId: employeeID, department: division, ...known } = member;
  const { name, email, mobilePhone } = known;
  // Each disease has a key of its own, made of user id and disease. The result is used only for
  // members who are unwell today.
  const diseases = DISEASES.filter((disease) => between(0, 2, `${userID} ${disease}`) === 0);
  return {
    ...{ userID, name, email, mobilePhone, division, employeeID },
    submitTime: today.submitTime,
    diseases: isIn('UNWELL', today) ? diseases : undefined,
  };
}

function remind(members: Colleague[], { body: { type, users } }: Call<Reminder>) {
  const waiting = members.filter((member) => !hasSubmitted(todayOf(member)));
  const isKnown = users.every((user) => waiting.some(({ id }) => id === user));
  // Names must be given exactly when the type is 'selected'. With 'selected' and no users, true
  // differs from false and the request is refused; with another type and no users it passes, as
  // `every` holds for an empty list.
  if (!isKnown || (type === 'selected') !== users.length > 0)
    refuse(400, 'Only members who have not submitted are reminded.');
  return envelope();
}

function letter(text: string, { query }: Call) {
  const { name } = everybody.find(({ id }) => id === query.targetID) ?? refuse(400);
  return envelope(`Hello ${name},\n${text}`);
}
