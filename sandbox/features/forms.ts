/*
 * Answers an employee's list of forms. Each request builds the list anew from the fixed seeds,
 * adds a due date, a status and a portal link, and cuts it into pages by the query. The status
 * joins two sources: the seed's own flag, and the answers that sentForms holds.
 */
import type { FormRecord } from '../../app/features/forms/types';
import { baseOf, paged, type Backend } from '../backend';
import { sentForms } from '../records/portal-answers';
import { day } from '../seeds/values';

interface Seed {
  name: string;
  title: string;
  /** Days until the form is due. */
  due?: number;
  isSent?: boolean;
}

const forms: Seed[] = [
  { name: 'office-feedback', title: 'Office Feedback', due: 9 },
  { name: 'emergency-contact', title: 'Emergency Contact' },
  { name: 'canteen-survey', title: 'Canteen Survey: What Should Be on the Menu?', due: 3 },
  { name: 'laptop-renewal', title: 'Laptop Renewal', due: 21, isSent: true },
  { name: 'volunteer-day', title: 'Volunteer Day Registration', due: 14 },
  { name: 'parking-request', title: 'Parking Space Request' },
  { name: 'conflict-of-interest', title: 'Yearly Statement on Conflicts of Interest', due: 30 },
  { name: 'uniform-size', title: 'Uniform Size for Field Staff', due: 5, isSent: true },
  { name: 'language-course', title: 'English Course Placement', due: 18 },
  { name: 'mudik-bus', title: 'Seats on the Mudik Bus', due: 12 },
  { name: 'sports-club', title: 'Sports Club Membership' },
  { name: 'training-needs', title: 'Training Needs for Next Quarter', due: 25 },
  { name: 'suggestion-box', title: 'Suggestion Box' },
];

export default (): Backend => ({
  'GET /cms/form/myForm': (call) => {
    // The name ties a seed to its answers and its link: for the employee rizky the canteen survey
    // is looked up as rizky/canteen-survey. The comparison with undefined lets a due of 0 still
    // give a date, while a seed without one has no dueDate.
    const list = forms.map(({ name, title, due, isSent }): FormRecord => ({
      title,
      dueDate: due === undefined ? undefined : day(due, 23).toISOString(),
      status: isSent || sentForms().has(`${call.employee.id}/${name}`) ? 'COMPLETED' : 'OPEN',
      url: `${baseOf(call)}/portal/en/form/${name}`,
    }));
    return paged(list, call.query);
  },
});
