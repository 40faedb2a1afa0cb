import { feedback } from '@/platform/feedback';

/**
 * Lets the survey service ask for an opinion on what the employee has just used.
 * False for people without an employee number: the service does not know them.
 */
export function reportUse(
  what: 'ViewedNewsArticle' | 'AccessedChatbot' | 'ViewedSocialMedia',
  employeeId = '',
) {
  const number = Number(employeeId);
  const isKnown = Number.isInteger(number) && number !== 0;
  if (isKnown) void feedback.setParameters({ [what]: true, Employee_ID: number });
  return isKnown;
}
