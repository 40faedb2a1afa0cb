import { withoutSignIn, type Backend } from '../backend';
import { employees } from '../employees';
import { escaped, page } from '../page';

/** Sites beside the portal. The app hides their header, the first "et-l". */
const site = (name: string, body: string) =>
  page(name, `<header class="et-l">${name}</header><h1>${name}</h1>${body}`);

export default (): Backend => ({
  'GET /referral/klik': withoutSignIn(({ query, reply }) => {
    const friend = employees.find(({ id }) => id === query.referral_code);
    const text = friend
      ? `${escaped(friend.name)} invites you. Your first month is free.`
      : 'This invitation is not valid. Ask your friend for a new link.';
    return reply.type('text/html').send(site('Tavira', `<p>${text}</p>`));
  }),
  'GET /referral': withoutSignIn(({ reply }) =>
    reply.type('text/html').send(site('Tavira', '<p>Home internet from the people you know.</p>')),
  ),
  'GET /time-tracker': withoutSignIn(({ reply }) =>
    reply
      .type('text/html')
      .send(site('Time Tracker', '<p>This week: 31 hours 20 minutes in four projects.</p>')),
  ),
  'GET /store': withoutSignIn(({ reply }) =>
    reply
      .type('text/html')
      .send(site('New Vireon', '<p>Here the newest version would be installed.</p>')),
  ),
});
