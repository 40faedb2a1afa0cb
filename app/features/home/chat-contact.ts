import type { ChatContact, ContactField } from './types';

const SURVEY = 'survey';

const read = (text: string): ContactField => JSON.parse(text);

/** Whether the vendor wants the contact to be asked for an opinion; undefined where it does not say. */
export const surveyMarkOf = ({ additionalField = [] }: ChatContact) =>
  additionalField.map(read).find(({ name }) => name === SURVEY);

/** The vendor works these out by itself and takes none of them back. */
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

/** The contact as the vendor takes it back, with the mark taken off. */
export const withoutSurveyMark = ({ additionalField = [], ...contact }: ChatContact) => ({
  ...Object.fromEntries(Object.entries(contact).filter(([name]) => !workedOut.includes(name))),
  additionalField: additionalField.map((text) => {
    const field = read(text);
    return JSON.stringify(field.name === SURVEY ? { ...field, value: false } : field);
  }),
});
