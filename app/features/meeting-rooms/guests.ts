import type { ExternalParticipant } from './types';

/** An outside guest while the user fills in who it is. The key stays when others are removed. */
export interface Guest extends ExternalParticipant {
  key: number;
  /** What was typed is no address. One that the booking has already may be as it is. */
  hasWrongEmail?: boolean;
}

let last = 0;
const nobody = { meetingReservationId: '', name: '', email: '', phoneNumber: '' };

export const toGuest = (participant?: ExternalParticipant): Guest => ({
  ...nobody,
  ...participant,
  key: ++last,
});

export const toParticipant = ({ key, hasWrongEmail, ...participant }: Guest): ExternalParticipant =>
  participant;

/** The phone number is optional, and a wrong one keeps nobody out. */
export const isComplete = ({ name, email, hasWrongEmail }: Guest) =>
  !!name.trim() && !!email && !hasWrongEmail;
