/*
 * Carries a complaint to the saga, whose callback tells whether it failed and passes the reply.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/backend/api';

import type { NetworkComplaint } from './types';

export const sendNetworkQuality = createAction<{
  data: NetworkComplaint;
  callback: (isError: boolean, result: Envelope) => void;
}>('SEND_NETWORK_QUALITY');
