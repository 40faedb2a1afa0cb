import type { ChatContact, ContactField } from './types';

const SURVEY = 'survey';

const read = (text: string): ContactField => JSON.parse(text);

/** The field that says whether to ask the user for an opinion, if the contact has one. */
export const surveyMarkOf = ({ additionalField = [] }: ChatContact) =>
  additionalField.map(read).find(({ name }) => name === SURVEY);

/** Fields that the vendor computes, and does not accept in an update. */
const workedOut = [
  'username',
  'socialAccounts',
  'additionalFieldsObject',
  'influencerCategory',
  'prettyCreatedDate',
  'rating',
  'contactAccountIds',
  'contactTouchpoints',
  'additionalFieldValueAsMap',
  'availableTouchpoints',
  'contactPhoneFormatted',
  'haveAnySocialAccounts',
  'liveChatAccount',
  'contactEmailFormated',
  'vipStatus',
];

/** The contact as the vendor accepts it in an update, with the survey mark removed. */
export const withoutSurveyMark = ({ additionalField = [], ...contact }: ChatContact) => ({
  ...Object.fromEntries(Object.entries(contact).filter(([name]) => !workedOut.includes(name))),
  additionalField: additionalField.map((text) => {
    const field = read(text);
    return JSON.stringify(field.name === SURVEY ? { ...field, value: false } : field);
  }),
});
