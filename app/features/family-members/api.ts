import { Api, type Envelope, type Token } from '@/core/api';

const ApiEndpoint = { LAST_FAMILY_UPDATE: '/family/myFamily/lastupdate' };

export const getLastFamilyUpdate = (token: Token) =>
  Api<Envelope<string>>(ApiEndpoint.LAST_FAMILY_UPDATE, 'GET', token);
