import { seedVisits } from '../seeds/outlets';
import { shared } from '../shared';

/** Forms of the portal that have been filled in, each as "ayu/office-feedback". */
export const sentForms = shared(() => new Set<string>());

const pleased = { rating: 'Very satisfied', remarks: 'More posters, please.' };

/** Answers to the portal's surveys on visits, each under "ro-survey/visit-1". */
export const surveyAnswers = shared(() => {
  const answers = new Map<string, Record<string, string>>();
  for (const { id, ended } of seedVisits())
    if (ended === 'fulfilled')
      ['ro-survey', 'customer-survey'].forEach((survey) => answers.set(`${survey}/${id}`, pleased));
  return answers;
});
