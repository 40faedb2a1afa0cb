import type { ExternalParticipant } from './types';

/** A guest in the form. The key stays the same when other guests are removed. */
export interface Guest extends ExternalParticipant {
  key: number;
  /** The user has typed an invalid address. Addresses that are already stored are not checked. */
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

/** The phone number is optional, and a wrong one is accepted. */
export const isComplete = ({ name, email, hasWrongEmail }: Guest) =>
  !!name.trim() && !!email && !hasWrongEmail;
