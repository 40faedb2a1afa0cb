/*
 * Registers outside users, signs them in and lets them set new passwords, with all state in
 * memory. One map of waiting registrations is made per backend and handed to both halves:
 * registering adds to it, and signingIn reads it to turn away those who still wait. A registration
 * does not become a guest account here. Passwords and reset codes belong to signingIn alone, where
 * a reset runs from the request over the mailbox page to the new password.
 */
import { randomUUID } from 'node:crypto';

import { encode } from '../../app/features/guest-account/ascii85';
import type { Registration } from '../../app/features/guest-account/types';
import { envelope, refuse, withoutSignIn, type Backend } from '../backend';
import { employees } from '../seeds/employees';
import { escaped, sendPage } from '../send-page';
import { accountOf, tokensFor } from '../tokens';
import { createUploads, type Form } from '../uploads';

/** Every guest has this password until they change it. */
const FIRST_PASSWORD = 'Welcome1!';

const roles = [
  { id: 'partner', name: 'ROLE_PARTNER', value: 'Partner Employee' },
  { id: 'contractor', name: 'ROLE_CONTRACTOR', value: 'Contractor on Site' },
  { id: 'intern', name: 'ROLE_INTERN', value: 'Intern' },
];

/**
 * The four lookaheads ask for a small letter, a capital, a digit and a sign; the last class limits
 * the characters and asks for eight or more. Welcome1! passes with nine, Welcome1 lacks a sign,
 * and Welcome1!# fails because # is not in the class.
 */
const RULE = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*?&])[A-Za-z\d@$!%*?&]{8,}$/;

/** Users may type the same address in different ways. */
const plain = (email: string) => email.trim().toLowerCase();

/** Registrations that wait for approval, by their id. */
type Waiting = Map<string, Registration>;

export default (): Backend => {
  const waiting: Waiting = new Map();
  return { ...registering(waiting), ...signingIn(waiting) };
};

function registering(waiting: Waiting): Backend {
  const cards = createUploads({ types: ['image/'] });
  return {
    'GET /role': withoutSignIn(() => envelope(roles)),
    'POST /user': withoutSignIn<Registration>(({ body }) => {
      const { email, employeeId, roleID, password } = body;
      // One match is enough: the same address, trimmed and in lower case, or exactly the same
      // employee id. The narrow parameter type lets the check run over both employees and waiting
      // registrations.
      const isSame = (each: Pick<Registration, 'email' | 'employeeId'>) =>
        plain(each.email) === plain(email) || each.employeeId === employeeId;
      // The order of the checks decides the code: somebody who is already an employee gets 10003
      // even if the rest of the form is incomplete.
      if (employees.some(isSame)) refuse(400, 10003, 'The user exists.');
      if ([...waiting.values()].some(isSame))
        refuse(400, 10002, 'The registration waits for approval.');
      if (!RULE.test(password) || !roles.some(({ id }) => id === roleID))
        refuse(400, 10001, 'The registration is not complete.');
      const id = randomUUID();
      waiting.set(id, body);
      return envelope({ id });
    }),
    'POST /user/:id/identification': withoutSignIn<Form>(({ params, body }) => {
      // The id is the one that POST /user has answered with, so the registration has to come
      // before its picture.
      if (!waiting.has(params.id)) refuse(404, 'No such registration');
      return envelope(cards.keep(body));
    }),
  };
}

function signingIn(waiting: Waiting): Backend {
  // The guests are picked once, when the backend is made. Sign-in compares their addresses exactly
  // with the normalised input, so seeded addresses must be in lower case and without blanks around
  // them.
  const guests = employees.filter(({ userType }) => userType === 'ExternalUser');
  /** Passwords stand under the e-mail addresses, encoded as the app sends them. */
  const passwords = new Map(guests.map(({ email }) => [email, encode(FIRST_PASSWORD)]));
  /** The e-mail addresses of those who have asked for a new password, by the code in their mail. */
  const resets = new Map<string, string>();

  return {
    'POST /user/loginById': withoutSignIn<{ userID: string; password: string }>(({ body }) => {
      const email = plain(body.userID);
      // This stands before the password check, so whoever waits for approval gets 11005 whatever
      // password they send.
      if ([...waiting.values()].some((each) => plain(each.email) === email))
        refuse(401, 11005, 'Your account has not been approved yet.');
      const guest = guests.find((each) => each.email === email);
      // Both sides of the comparison are encoded passwords. An unknown address and a wrong
      // password share one code. As refuse does not return, guest is defined below.
      if (!guest || passwords.get(email) !== body.password)
        refuse(400, 11001, 'The e-mail address or the password is wrong.');
      return envelope({ ...accountOf(guest), ...tokensFor(guest) });
    }),
    'POST /user/resetpassword': withoutSignIn<{ email: string }>(({ body }) => {
      const email = plain(body.email);
      if (!passwords.has(email)) refuse(400, 11007, 'Nobody has this address.');
      // Each request adds its own code, so asking twice puts two mails in the mailbox, and using
      // one leaves the other in place.
      resets.set(randomUUID(), email);
      return envelope();
    }),
    'POST /user/password': ({ employee: { email }, body }) => {
      const { oldPassword, newPassword } = body as Record<string, string>;
      if (passwords.get(email) !== oldPassword) refuse(400, 11008, 'The old password is wrong.');
      // The new password is stored as it comes, so the app has to send it encoded, just as it does
      // at sign-in.
      passwords.set(email, newPassword);
      return envelope();
    },

    /** This page stands for the guests' mailboxes. */
    'GET /mailbox': withoutSignIn(({ reply }) => {
      // The link is relative: from a page at /mailbox it leads to /mailbox/ and the code, whatever
      // stands before that in the address.
      const mails = [...resets].map(
        ([code, email]) =>
          `<a class="row" href="mailbox/${code}"><span>Reset your password<small>${escaped(email)}</small></span></a>`,
      );
      const none = '<p>No mail has come yet.</p>';
      return sendPage(reply, 'Mailbox', `<h1>Mailbox</h1>${mails.join('') || none}`);
    }),
    'GET /mailbox/:code': withoutSignIn(({ reply }) =>
      sendPage(
        reply,
        'New password',
        `<h1>New password</h1>
        <form method="post">
          <label class="field">Password <input name="password" type="password" required /></label>
          <button>Save</button>
        </form>`,
      ),
    ),
    'POST /mailbox/:code': withoutSignIn(({ params, body, reply }) => {
      const email = resets.get(params.code);
      // The page's form has no action, so it posts to its own address, as URL-encoded text. A
      // missing field becomes an empty password, which the rule turns down.
      const password = new URLSearchParams(String(body)).get('password') ?? '';
      const isGood = RULE.test(password);
      // The browser sends plain text, so it is encoded here to match what sign-in compares. The
      // code goes only after a success; after a password that breaks the rule the same link still
      // works.
      if (email && isGood) {
        passwords.set(email, encode(password));
        resets.delete(params.code);
      }
      const answer = isGood
        ? 'Your new password holds from now on.'
        : 'Take 8 characters or more: a capital and a small letter, a digit, and one of @$!%*?&amp;.';
      const text = email ? answer : 'This link has been used.';
      return sendPage(reply, 'New password', `<p>${text}</p>`);
    }),
  };
}
