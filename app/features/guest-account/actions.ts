import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/backend/api';
import { createLoadAction } from '@/core/loading/loaded';
import type { PickedFile } from '@/platform/files/types';

import type { Registration, Role } from './types';

/** When refused, `reply` holds the backend's message. */
type Outcome<Data = unknown> = (isDone: boolean, reply?: Envelope<Data>) => void;

export const getGuestUserRoles = createLoadAction<Role[]>('GET_USER_ROLES');
/** The password is in Ascii85, as in `changePassword`. */
export const loginGuestUser = createAction<{
  userID: string;
  password: string;
  callBack: Outcome;
}>('LOGIN_REQUEST');
export const registerGuestUser = createAction<{
  data: Registration;
  callBack: Outcome<{ id: string }>;
}>('REGISTER_GUEST_USER');
/** Uploads the photo of the ID card of a guest who has just registered. */
export const uploadGuestImage = createAction<{ id: string; file: PickedFile; callback: Outcome }>(
  'UPLOAD_GUEST_IMAGE',
);
export const forgotPassword = createAction<{ email: string; callback: () => void }>(
  'FORGOT_PASSWORD',
);
export const changePassword = createAction<{
  oldPassword: string;
  newPassword: string;
  callback: Outcome;
}>('CHANGE_PASSWORD');
