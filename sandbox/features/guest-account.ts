import { randomUUID } from 'node:crypto';

import { encode } from '../../app/features/guest-account/ascii85';
import type { Registration } from '../../app/features/guest-account/types';
import { envelope, Refusal, withoutSignIn, type Backend } from '../backend';
import { accountOf, employees } from '../employees';
import { escaped, page } from '../page';
import { tokensFor } from '../tokens';
import { createUploads, type Form } from '../uploads';

/** Of every guest, as long as it is not changed. */
const FIRST_PASSWORD = 'Welcome1!';

const roles = [
  { id: 'partner', name: 'ROLE_PARTNER', value: 'Partner Employee' },
  { id: 'contractor', name: 'ROLE_CONTRACTOR', value: 'Contractor on Site' },
  { id: 'intern', name: 'ROLE_INTERN', value: 'Intern' },
];

const RULE = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*?&])[A-Za-z\d@$!%*?&]{8,}$/;

export default (): Backend => {
  const guests = employees.filter(({ userType }) => userType === 'ExternalUser');
  /** By e-mail address, written as they are sent. */
  const passwords = new Map(guests.map(({ email }) => [email, encode(FIRST_PASSWORD)]));
  const waiting = new Map<string, Registration>();
  const cards = createUploads({ types: ['image/'] });
  /** The links in the mails that set a new password, with whose it is. */
  const resets = new Map<string, string>();

  const isWaiting = ({ email, employeeId }: Pick<Registration, 'email' | 'employeeId'>) =>
    [...waiting.values()].some((each) => each.email === email || each.employeeId === employeeId);

  return {
    'GET /role': withoutSignIn(() => envelope(roles)),
    'POST /user': withoutSignIn<Registration>(({ body }) => {
      const { email, employeeId, roleID, password } = body;
      if (employees.some((each) => each.email === email || each.employeeId === employeeId))
        throw new Refusal(400, 10003, 'The user exists.');
      if (isWaiting(body)) throw new Refusal(400, 10002, 'The registration waits for approval.');
      if (!RULE.test(password) || !roles.some(({ id }) => id === roleID))
        throw new Refusal(400, 10001, 'The registration is not complete.');
      const id = randomUUID();
      waiting.set(id, body);
      return envelope({ id });
    }),
    'POST /user/:id/identification': withoutSignIn<Form>(({ params, body }) => {
      if (!waiting.has(params.id)) throw new Refusal(404, undefined, 'No such registration');
      return envelope(cards.keep(body));
    }),

    'POST /user/loginById': withoutSignIn<{ userID: string; password: string }>(({ body }) => {
      const email = body.userID.trim().toLowerCase();
      if (isWaiting({ email, employeeId: '' }))
        throw new Refusal(401, 11005, 'Your account has not been approved yet.');
      const guest = guests.find((each) => each.email === email);
      if (!guest || passwords.get(email) !== body.password)
        throw new Refusal(400, 11001, 'The e-mail address or the password is wrong.');
      return envelope({ ...accountOf(guest), ...tokensFor(guest) });
    }),
    'POST /user/resetpassword': withoutSignIn<{ email: string }>(({ body }) => {
      if (!passwords.has(body.email)) throw new Refusal(400, 11007, 'Nobody has this address.');
      resets.set(randomUUID(), body.email);
      return envelope();
    }),
    'POST /user/password': ({ employee: { email }, body }) => {
      const { oldPassword, newPassword } = body as Record<string, string>;
      if (passwords.get(email) !== oldPassword)
        throw new Refusal(400, 11008, 'The old password is wrong.');
      passwords.set(email, newPassword);
      return envelope();
    },

    /** Stands for the guests' mailboxes. */
    'GET /mailbox': withoutSignIn(({ reply }) => {
      const mails = [...resets].map(
        ([code, email]) =>
          `<a class="row" href="mailbox/${code}"><span>Reset your password<small>${escaped(email)}</small></span></a>`,
      );
      const none = '<p>No mail has come yet.</p>';
      return reply
        .type('text/html')
        .send(page('Mailbox', `<h1>Mailbox</h1>${mails.join('') || none}`));
    }),
    'GET /mailbox/:code': withoutSignIn(({ reply }) =>
      reply.type('text/html').send(
        page(
          'New password',
          `<h1>New password</h1>
          <form method="post">
            <label class="field">Password <input name="password" type="password" required /></label>
            <button>Save</button>
          </form>`,
        ),
      ),
    ),
    'POST /mailbox/:code': withoutSignIn(({ params, body, reply }) => {
      const email = resets.get(params.code);
      const password = new URLSearchParams(String(body)).get('password') ?? '';
      const isGood = !!email && RULE.test(password);
      if (isGood) {
        passwords.set(email, encode(password));
        resets.delete(params.code);
      }
      const text = isGood ? 'Your new password holds from now on.' : 'This password is too simple.';
      return reply.type('text/html').send(page('New password', `<p>${text}</p>`));
    }),
  };
};
