/*
 * Wraps the backend calls for guest accounts, from the list of roles to the change of a password.
 * Only the password change takes a token; the others pass null, as they serve people who are not
 * signed in.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';
import type { Tokens } from '@/core/session/session-actions';
import type { Language } from '@/i18n';

import type { Registration, Role } from './types';

const ApiEndpoint = {
  USER_ROLES: '/role',
  REGISTER_GUEST_USER: '/user',
  // A function, because the address contains the id that the registration returned: "new" gives
  // `/user/new/identification`.
  UPLOAD_GUEST_IMAGE: (id: string) => path`/user/${id}/identification`,
  LOGIN_GUEST_USER: '/user/loginById',
  FORGOT_PASSWORD: '/user/resetpassword',
  CHANGE_PASSWORD: '/user/password',
};

/**
 * The query turns the address into `/role?registerable=true`.
 */
export const requestGuestUserRoles = () =>
  Api<Envelope<Role[]>>(ApiEndpoint.USER_ROLES, 'GET', null, { registerable: true });

/** The backend needs some of the values in two fields. */
export const registerGuestUser = (person: Registration, lang: Language) =>
  Api<Envelope<{ id: string }>>(ApiEndpoint.REGISTER_GUEST_USER, 'POST', null, null, {
    ...person,
    id: person.employeeId,
    ktp: person.nik,
    lang,
  });

export const uploadGuestUserImage = (id: string, form: FormData) =>
  formDataApi(ApiEndpoint.UPLOAD_GUEST_IMAGE(id), 'POST', null, form);

/**
 * Expects the password already in Ascii85, since the body is passed on as it is.
 */
export const loginGuestUser = (body: { userID: string; password: string }) =>
  Api<Envelope<Tokens>>(ApiEndpoint.LOGIN_GUEST_USER, 'POST', null, null, {
    deviceID: '',
    ...body,
  });

export const guestUserForgotPassword = (body: { email: string }) =>
  Api<Envelope>(ApiEndpoint.FORGOT_PASSWORD, 'POST', null, null, body);

/**
 * As with the login, the caller encodes both passwords beforehand.
 */
export const changePassword = (token: Token, body: { oldPassword: string; newPassword: string }) =>
  Api<Envelope>(ApiEndpoint.CHANGE_PASSWORD, 'POST', token, null, body);
