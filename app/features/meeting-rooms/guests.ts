import { validateEmail } from '@/core/validations';

import type { ExternalParticipant } from './types';

/** An outside guest while the user fills in who it is. The key stays when others are removed. */
export interface Guest extends ExternalParticipant {
  key: number;
}

let last = 0;
const nobody = { meetingReservationId: '', name: '', email: '', phoneNumber: '' };

export const toGuest = (participant: ExternalParticipant = nobody): Guest => ({
  ...participant,
  key: ++last,
});

export const toParticipant = ({ key, ...participant }: Guest): ExternalParticipant => participant;

/** The phone number is optional, and a wrong one keeps nobody out. */
export const isComplete = ({ name, email }: Guest) => !!name.trim() && validateEmail(email);
