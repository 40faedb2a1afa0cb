/*
 * Holds the backend calls for teams: two that read the organization and the support teams, and one
 * that records an interaction, all sent with a token.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { StructureTeam, SupportTeam, TeamInteraction } from './types';

const ApiEndpoint = {
  GET_ORGANIZATIOIN_DATA: '/user/mystructureteam',
  GET_SUPPORT_TEAM: '/user/mysupportteam',
  RECORD_TEAM: '/user/mysupportteam/interaction',
};

export const getOrganizationInfo = (token: Token) =>
  Api<Envelope<StructureTeam>>(ApiEndpoint.GET_ORGANIZATIOIN_DATA, 'GET', token);

export const getSupportTeamInfo = (token: Token) =>
  Api<Envelope<SupportTeam[]>>(ApiEndpoint.GET_SUPPORT_TEAM, 'GET', token);

/**
 * The body is the fifth argument, so null fills the place before it.
 */
export const recordTeamInteraction = (token: Token, body: TeamInteraction) =>
  Api<Envelope>(ApiEndpoint.RECORD_TEAM, 'POST', token, null, body);
