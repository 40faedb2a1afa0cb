/*
 * Defines the actions that load the user's organization and support teams, and the one that
 * reports an interaction with a team, each typed by what it carries.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { StructureTeam, SupportTeam, TeamInteraction } from './types';

export const getOrganizationData = createLoadAction<StructureTeam>('GET_ORGANIZATION_DATA');
export const getSupportTeamData = createLoadAction<SupportTeam[]>('GET_SUPPORT_TEAM_DATA');
export const recordTeamInteraction = createAction<TeamInteraction>(
  'REQUEST_RECORD_TEAM_INTERACTION',
);
