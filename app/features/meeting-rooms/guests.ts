import type { ExternalParticipant } from './types';

/** A guest in the form. The key stays the same when other guests are removed. */
export interface Guest extends ExternalParticipant {
  key: number;
  /** The user has typed an invalid address. Addresses that are already stored are not checked. */
  hasWrongEmail?: boolean;
}

let lastKey = 0;
const emptyGuest = { meetingReservationId: '', name: '', email: '', phoneNumber: '' };

export const toGuest = (participant?: ExternalParticipant): Guest => ({
  ...emptyGuest,
  ...participant,
  key: ++lastKey,
});

export const toParticipant = ({ key, hasWrongEmail, ...participant }: Guest): ExternalParticipant =>
  participant;

/** The phone number is optional, and a wrong one is accepted. */
export const isComplete = ({ name, email, hasWrongEmail }: Guest) =>
  !!name.trim() && !!email && !hasWrongEmail;
