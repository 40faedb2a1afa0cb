import type { FormRecord } from '../../app/features/forms/types';
import { baseOf, type Backend, type Call } from '../backend';
import type { Employee } from '../employees';
import { day, paged } from '../seeds';
import { sentForms } from '../sent-forms';

interface Seed {
  name: string;
  title: string;
  /** Days from today. */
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

export default (): Backend => {
  const sent = sentForms();
  const statusOf = ({ id }: Employee, { name, isSent }: Seed) =>
    isSent || sent.has(`${id}/${name}`) ? 'COMPLETED' : 'OPEN';
  return {
    'GET /cms/form/myForm': (call: Call) => {
      const list = forms.map((form): FormRecord => ({
        title: form.title,
        dueDate: form.due === undefined ? undefined : day(form.due, 23).toISOString(),
        status: statusOf(call.employee, form),
        url: `${baseOf(call)}/portal/en/form/${form.name}`,
      }));
      return paged(list, call.query);
    },
  };
};
