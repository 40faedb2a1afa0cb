/*
 * Describes the backend calls of the family pages. Each function takes the token first, then its
 * own arguments, and passes an address from `ApiEndpoint` with a method to `Api`, or to
 * `formDataApi` for the upload. Several calls share an address and differ only in the method, so a
 * changed address affects them all.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  AppValue,
  FamilyMemberBody,
  FamilyMemberRecord,
  ListedCovidCase,
  ListedFamilyMember,
  ResidenceStatus,
  VaccinationInfo,
  WFHLocationDetails,
} from './types';

const ApiEndpoint = {
  LAST_FAMILY_UPDATE: '/family/myFamily/lastupdate',
  GET_FAMILY_MEMBERS: '/family/myFamily',
  // Despite its name, this is the address of a family member, used to read, update and delete one.
  // `path` is a template tag: it receives the fixed parts and the id separately before they are
  // joined.
  FAMILY_COVID_MEMBER_DETAILS: (id: string) => path`/family/myFamily/${id}`,
  WFH_LOCATION_DETAILS: '/wfh/myLocation',
  WFH_LOCATION_LIST: '/appvalue/WFH_LOCATION',
  ERT_RELATIONSHIPS_LIST: '/appvalue/ERT_RELATIONSHIP',
  FAMILY_COVID_INFORMATION: '/familyCovidInfo/myFamily',
  // The id here is that of a covid case, not of a member as in `FAMILY_COVID_MEMBER_DETAILS`.
  FAMILY_COVID_INFORMATION_DETAILS: (id: string) => path`/familyCovidInfo/myFamily/${id}`,
  FAMILY_COVID_INFORMATION_RESIDENCE_STATUS: '/family/residence-status',
  FAMILY_COVID_UPLOAD_VACCINE_CERTIFICATE: '/family/myFamily/certificate',
  FAMILY_COVID_ADD_VACCINE_INFO: (memberID: string) => path`/family/myFamily/${memberID}/vaccine`,
  FAMILY_COVID_UPDATE_VACCINE_INFO: (memberID: string, id: string) =>
    path`/family/myFamily/${memberID}/vaccine/${id}`,
};

export const getLastFamilyUpdate = (token: Token) =>
  Api<Envelope<string>>(ApiEndpoint.LAST_FAMILY_UPDATE, 'GET', token);

export const getWFHLocationDetails = (token: Token) =>
  Api<Envelope<Partial<WFHLocationDetails>>>(ApiEndpoint.WFH_LOCATION_DETAILS, 'GET', token);

/**
 * `null` fills the parameter before the body; calls without a body leave out both.
 */
export const updateWFHData = (token: Token, body: WFHLocationDetails) =>
  Api<Envelope>(ApiEndpoint.WFH_LOCATION_DETAILS, 'PUT', token, null, body);

export const getWFHLocationList = (token: Token) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.WFH_LOCATION_LIST, 'GET', token);

export const getERTRelationshipsList = (token: Token) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.ERT_RELATIONSHIPS_LIST, 'GET', token);

export const getResidenceStatusList = (token: Token) =>
  Api<Envelope<ResidenceStatus[]>>(
    ApiEndpoint.FAMILY_COVID_INFORMATION_RESIDENCE_STATUS,
    'GET',
    token,
  );

export const requestFamilyMembers = (token: Token) =>
  Api<Envelope<ListedFamilyMember[]>>(ApiEndpoint.GET_FAMILY_MEMBERS, 'GET', token);

export const getFamilyMemberDetails = (token: Token, id: string) =>
  Api<Envelope<FamilyMemberRecord>>(ApiEndpoint.FAMILY_COVID_MEMBER_DETAILS(id), 'GET', token);

/**
 * Posts to the address from which the list is read. The reply spells its key `ID`, whereas the
 * vaccine calls use `id`.
 */
export const addFamilyMember = (token: Token, body: FamilyMemberBody) =>
  Api<Envelope<{ ID: string }>>(ApiEndpoint.GET_FAMILY_MEMBERS, 'POST', token, null, body);

/**
 * The id is taken from the body for the address and is also sent within the body.
 */
export const updateFamilyMember = (token: Token, body: FamilyMemberBody & { id: string }) =>
  Api<Envelope<{ ID: string }>>(
    ApiEndpoint.FAMILY_COVID_MEMBER_DETAILS(body.id),
    'PUT',
    token,
    null,
    body,
  );

export const deleteFamilyMember = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.FAMILY_COVID_MEMBER_DETAILS(id), 'DELETE', token);

/**
 * The reply is typed without an `Envelope`, so `id` lies at its top level and not under `data`.
 * The address names neither the member nor the vaccination.
 */
export const uploadVaccineCertificate = (token: Token, form: FormData) =>
  formDataApi<{ id: string }>(
    ApiEndpoint.FAMILY_COVID_UPLOAD_VACCINE_CERTIFICATE,
    'POST',
    token,
    form,
  );

/**
 * The body has no id, as the vaccination does not exist yet. The id in the reply is optional, so
 * callers must cope with its absence.
 */
export const addFamilyVaccineInfo = (
  token: Token,
  memberID: string,
  body: Omit<VaccinationInfo, 'id'>,
) =>
  Api<Envelope<{ id?: string }>>(
    ApiEndpoint.FAMILY_COVID_ADD_VACCINE_INFO(memberID),
    'POST',
    token,
    null,
    body,
  );

/**
 * The id of the vaccination comes from the body; only that of the member is passed separately.
 */
export const updateFamilyVaccineInfo = (token: Token, memberID: string, body: VaccinationInfo) =>
  Api<Envelope>(
    ApiEndpoint.FAMILY_COVID_UPDATE_VACCINE_INFO(memberID, body.id),
    'PUT',
    token,
    null,
    body,
  );

/**
 * Goes to the address of the vaccination, the same as for the update, and not to the one where
 * certificates are uploaded.
 */
export const deleteVaccinationCertificate = (token: Token, memberID: string, id: string) =>
  Api<Envelope>(ApiEndpoint.FAMILY_COVID_UPDATE_VACCINE_INFO(memberID, id), 'DELETE', token);

export const getCovidInfoFamilyMembersList = (token: Token) =>
  Api<Envelope<ListedCovidCase[]>>(ApiEndpoint.FAMILY_COVID_INFORMATION, 'GET', token);

export const deleteFamilyCovidInfo = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.FAMILY_COVID_INFORMATION_DETAILS(id), 'DELETE', token);
