import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/backend/api';
import { createLoadAction } from '@/core/loading/loaded';
import type { PickedFile } from '@/platform/files/types';

import type { Registration, Role } from './types';

/** A refusal comes with the words of the backend. */
type Outcome<Data = unknown> = (isDone: boolean, reply?: Envelope<Data>) => void;

export const getGuestUserRoles = createLoadAction<Role[]>('GET_USER_ROLES');
/** The password is written in Ascii85, here and when it is changed. */
export const loginGuestUser = createAction<{
  userID: string;
  password: string;
  callBack: Outcome;
}>('LOGIN_REQUEST');
export const registerGuestUser = createAction<{
  data: Registration;
  callBack: Outcome<{ id: string }>;
}>('REGISTER_GUEST_USER');
/** The photo of the ID card, for the one who has just registered. */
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
