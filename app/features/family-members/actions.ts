/*
 * Defines the actions of the family pages, in two kinds. Those from `createLoadAction` name the
 * loaded data as their first type and, where needed, the parameters as their second. Those from
 * `createAction` change something and carry a callback, by which the sender learns the outcome.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { Region } from '@/core/session/region-actions';

import type { MemberDraft } from './member-draft';
import type {
  AppValue,
  FamilyMemberBody,
  FamilyMemberRecord,
  ListedCovidCase,
  ListedFamilyMember,
  Outcome,
  ResidenceStatus,
  WFHLocationDetails,
} from './types';

/** The date of the user's last change; empty when there was none. */
export const requestLastFamilyUpdate = createLoadAction<string>(
  'FAMILY_MEMBER/GET_LAST_FAMILY_UPDATE',
);

/** The place where the user works from home: an empty record until it is first saved. */
export const getWFHLocationDetails = createLoadAction<Partial<WFHLocationDetails>>(
  'FAMILY_MEMBER/GET_WFH_LOCATION_DETAILS',
);
/**
 * These are the choices for the place; the place that the user has saved comes from
 * `getWFHLocationDetails`.
 */
export const getWFHLocationList = createLoadAction<AppValue[]>(
  'FAMILY_MEMBER/GET_WFH_LOCATION_LIST',
);
/**
 * `within` is required at each level, so a request for cities has to pass it too.
 */
export const requestRegions = createLoadAction<
  Region[],
  { level: 'city' | 'district' | 'sub-district'; within: string }
>('FAMILY_MEMBER/REQUEST_REGIONS');
export const updateWFHData = createAction<{ data: WFHLocationDetails; callback: Outcome }>(
  'FAMILY_MEMBER/UPDATE_WFH_DATA',
);

export const getERTRelationshipsList = createLoadAction<AppValue[]>(
  'FAMILY_MEMBER/GET_ERT_RELATIONSHIPS_LIST',
);
export const getResidenceStatusList = createLoadAction<ResidenceStatus[]>(
  'FAMILY_MEMBER/GET_RESIDENCE_STATUS_LIST',
);
export const requestFamilyMembers = createLoadAction<ListedFamilyMember[]>(
  'FAMILY_MEMBER/REQUEST_FAMILY_MEMBERS',
);
export const getFamilyMemberDetails = createLoadAction<FamilyMemberRecord, { memberID: string }>(
  'FAMILY_MEMBER/GET_FAMILY_MEMBER_DETAILS',
);
/**
 * `member` has the shape that the backend takes, while `draft` is the form's own state. Both
 * travel together because the callback gives a draft back.
 */
export const saveFamilyMember = createAction<{
  draft: MemberDraft;
  member: FamilyMemberBody;
  /** Called with the draft as far as it was saved; without one when the member was refused. */
  callback: (draft?: MemberDraft, message?: string) => void;
}>('FAMILY_MEMBER/SAVE_FAMILY_MEMBER');
export const deleteFamilyMember = createAction<{ id: string; callback: Outcome }>(
  'FAMILY_MEMBER/DELETE_FAMILY_MEMBER',
);
/**
 * Both ids are needed, since the address of a vaccination contains that of its member.
 */
export const deleteVaccinationCertificate = createAction<{
  memberID: string;
  vaccineID: string;
  callback: () => void;
}>('FAMILY_MEMBER/DELETE_VACCINATION_CERTIFICATE');

/**
 * The entries are covid cases, not members as the name suggests; the members come from
 * `requestFamilyMembers`.
 */
export const getCovidInfoFamilyMembersList = createLoadAction<ListedCovidCase[]>(
  'FAMILY_MEMBER/GET_FAMILY_INFO_FAMILY_MEMBER_LIST',
);
/**
 * The callback takes no arguments, so it can signal that the work is over but cannot carry a
 * message.
 */
export const deleteFamilyCovidInfo = createAction<{ id: string; callback: () => void }>(
  'FAMILT_COVID_INFO/DELETE_FAMILY_COVID_INFO',
);
