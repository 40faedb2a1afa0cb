import { envelope, Refusal, type Backend } from '../backend';

/** They may enter the office today. */
const ASSESSED = ['siti', 'ratna'];

export default (): Backend => ({
  'GET /ert/assessment/myresponse': ({ employee, query }) => {
    if (query.requestedDate !== 'today' || !ASSESSED.includes(employee.id)) throw new Refusal(400);
    return envelope({ assessmentStatus: 'Allowed', responseStatus: 'COMPLETE' });
  },
});
