import { Api, type Envelope, type Token } from '@/core/api';

const ApiEndpoint = { SELF_ASSESSMENT_MY_RESPONSE: '/ert/assessment/myresponse' };

export const getSelfAssessmentData = (token: Token, query: { requestedDate: string }) =>
  Api<Envelope<{ assessmentStatus?: string; responseStatus?: string }>>(
    ApiEndpoint.SELF_ASSESSMENT_MY_RESPONSE,
    'GET',
    token,
    query,
  );
