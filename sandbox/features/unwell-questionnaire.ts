/*
 * Serves the seeded questions and keeps one response body for each employee in memory; a new call
 * of the default export begins with none.
 */
import { envelope, refuse, type Backend, type Call } from '../backend';
import type { Employee } from '../seeds/employees';
import { unwellQuestionnaire } from '../seeds/questionnaires';

export default (): Backend => {
  const responses = new Map<Employee, unknown>();
  return {
    'GET /ert/unwell/root': () => envelope(unwellQuestionnaire.root),

    'GET /ert/unwell/branch': ({ query }) => envelope(unwellQuestionnaire.branch(query.answerID)),

    'POST /ert/unwell/response': ({ employee, body }: Call) => {
      responses.set(employee, body);
      return envelope();
    },

    'GET /ert/unwell/myresponse': ({ employee }) => {
      // `has` instead of `get`, so that even an empty stored body counts as a response.
      if (!responses.has(employee)) refuse(400, 'There is none yet.');
      return envelope(responses.get(employee));
    },
  };
};
