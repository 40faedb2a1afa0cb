/*
 * Posts the complaint as the body; the saga hands this function to `request` with the form's data.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { NetworkComplaint } from './types';

const ApiEndpoint = { NETWORK_QUALITY: '/networkquality' };

export const sendNetworkQuality = (token: Token, body: NetworkComplaint) =>
  Api<Envelope>(ApiEndpoint.NETWORK_QUALITY, 'POST', token, null, body);
