/*
 * Shows one attendee as a card, handing email, department and position to the row in that order.
 */
import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';

import type { SessionAttendee } from '../types';

export const AttendeeCard = ({ attendee }: { attendee: SessionAttendee }) => (
  <Card>
    <PersonRow
      id={attendee.userId}
      name={attendee.name}
      lines={[attendee.email, attendee.department, attendee.position]}
    />
  </Card>
);
