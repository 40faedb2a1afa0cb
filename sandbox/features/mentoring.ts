import { envelope, type Backend } from '../backend';
import { employees } from '../employees';
import { between } from '../seeds';

const mentors: Record<string, string[]> = {
  dimas: ['network planning', 'leadership', 'public speaking'],
  ratna: ['career planning', 'negotiation'],
  lina: ['retail sales'],
  bambang: ['leadership', '5G'],
};

export default (): Backend => ({
  'GET /cms/mentor/spotlight': () =>
    envelope(
      Object.entries(mentors).map(([userId, expertises]) => ({
        id: `mentor-${userId}`,
        userId,
        name: employees.find(({ id }) => id === userId)?.name,
        expertises,
        sessions: between(2, 14, `sessions of ${userId}`),
      })),
    ),
});
