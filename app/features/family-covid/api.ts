/*
 * Holds the backend calls of the family COVID feature. Calls about family members take the token
 * first, while the lists of conditions, swab types and symptoms send null in its place. Records go
 * through Api, and photos are uploaded as form data. The photo of a positive test has one address
 * for uploading, finding and deleting it; finding it needs its own reading of the reply, because
 * the picture does not come in an envelope.
 */
import {
  Api,
  formDataApi,
  path,
  type Envelope,
  type Failure,
  type Token,
} from '@/core/backend/api';
import { now } from '@/core/clock';
import { EnvConfig } from '@/core/settings';
import type { AppValue } from '@/features/family-members/public';

import type {
  CovidRelationship,
  FamilyCovidBody,
  FamilyCovidRecord,
  SavedPhoto,
  SwabTest,
} from './types';

const ApiEndpoint = {
  RELATIONSHIPS: '/familyCovidInfo/relationship',
  FAMILY_COVID_INFORMATION: '/familyCovidInfo/myFamily',
  // path is a tag on the template, so it receives the id apart from the fixed text instead of a
  // finished string.
  FAMILY_COVID_INFORMATION_DETAILS: (id: string) => path`/familyCovidInfo/myFamily/${id}`,
  CHANGE_TO_NEGATIVE: (id: string) => path`/familyCovidInfo/myFamily/${id}/negative`,
  // One address for each case and result; for the positive photo, the HTTP method decides whether
  // it is stored, looked up or removed.
  FAMILY_COVID_INFO_SWAB: (id: string, result: 'positive' | 'negative') =>
    path`/familyCovidInfo/swab/${id}/${result}`,
  COVID_CONDITIONS: '/appvalue/COVID_CONDITION',
  SWAB_TYPES: '/appvalue/SWAB_TYPE',
  FAMILY_COVID_SYMPTOMS: '/appvalue/COVID_SYMPTOM',
};

export const getFamilyRelationshipList = (token: Token) =>
  Api<Envelope<CovidRelationship[]>>(ApiEndpoint.RELATIONSHIPS, 'GET', token);

// These three lists are public.
export const getConditionList = () =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.COVID_CONDITIONS, 'GET', null);

export const getSwabList = () => Api<Envelope<AppValue[]>>(ApiEndpoint.SWAB_TYPES, 'GET', null);

export const getSymptomsList = () =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.FAMILY_COVID_SYMPTOMS, 'GET', null);

export const getFamilyCovidInformationDetails = (token: Token, id: string) =>
  Api<Envelope<FamilyCovidRecord>>(ApiEndpoint.FAMILY_COVID_INFORMATION_DETAILS(id), 'GET', token);

export const listFamilyCovidInfo = (token: Token) =>
  Api<Envelope<{ id: string; fullName: string }[]>>(
    ApiEndpoint.FAMILY_COVID_INFORMATION,
    'GET',
    token,
  );

export const addFamilyCovidInfo = (token: Token, body: FamilyCovidBody) =>
  Api<Envelope<{ id: string }>>(ApiEndpoint.FAMILY_COVID_INFORMATION, 'POST', token, null, body);

/**
 * Sends PUT to the address of the one case, where addFamilyCovidInfo posts to the collection
 * without an id.
 */
export const updateFamilyCovidInfo = (token: Token, id: string, body: FamilyCovidBody) =>
  Api<Envelope<{ id: string }>>(
    ApiEndpoint.FAMILY_COVID_INFORMATION_DETAILS(id),
    'PUT',
    token,
    null,
    body,
  );

export const changeToNegative = (token: Token, id: string, body: SwabTest) =>
  Api<Envelope<{ id: string }>>(ApiEndpoint.CHANGE_TO_NEGATIVE(id), 'POST', token, null, body);

export const uploadSwabTestImage = (token: Token, id: string, form: FormData) =>
  formDataApi(ApiEndpoint.FAMILY_COVID_INFO_SWAB(id, 'positive'), 'POST', token, form);

export const uploadNegativeSwabImage = (token: Token, id: string, form: FormData) =>
  formDataApi(ApiEndpoint.FAMILY_COVID_INFO_SWAB(id, 'negative'), 'POST', token, form);

export const deleteSwabTestResultImage = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.FAMILY_COVID_INFO_SWAB(id, 'positive'), 'DELETE', token);

/** The address of the photo of the positive test, if there is one. */
export async function findSwabTestImage(token: Token, id: string) {
  const address = ApiEndpoint.FAMILY_COVID_INFO_SWAB(id, 'positive');
  // The reply is the picture itself, not JSON: the call then fails, although its HTTP status is 200.
  const status = await Api(address, 'GET', token).then(
    () => undefined,
    (failure: Failure) => {
      const { status: given = 0 } = failure;
      // After these it is unknown whether there is a photo.
      if (given === 401 || given >= 500) throw failure;
      // Passed on as a value, not as an error: 200 means that the photo is there and 404 that it
      // is not, while 401 or 503 has been thrown above.
      return given;
    },
  );
  // A call that succeeds gives undefined and so counts as no photo, since a picture makes the call
  // fail.
  const isThere = status !== undefined && status >= 200 && status <= 299;
  // The time in the address keeps a replaced photo from being shown from the cache.
  const photo = isThere ? `${EnvConfig.BASE_URL}${address}?${now().valueOf()}` : undefined;
  // Having no photo is a success too, with address undefined.
  const data: Envelope<SavedPhoto> = { data: { address: photo } };
  return { success: true as const, data };
}
