import { Api, type Envelope, type Token } from '@/core/api';

import type { MentorSummary } from './types';

const ApiEndpoint = { MENTOR_SPOTLIGHT: '/cms/mentor/spotlight' };

export const requestSpotlightDetailsAPI = (token: Token) =>
  Api<Envelope<MentorSummary[]>>(ApiEndpoint.MENTOR_SPOTLIGHT, 'GET', token);
