/*
 * Plain pages for visitors without a session; the handlers choose a name and a text, and
 * `sendSite` wraps both in the same small markup.
 */
import type { FastifyReply } from 'fastify';

import { withoutSignIn, type Backend } from '../backend';
import { employeeWith } from '../seeds/employees';
import { escaped, sendPage } from '../send-page';

/** Sites beside the portal. The app hides their header, the first "et-l". */
const sendSite = (reply: FastifyReply, name: string, text: string) =>
  sendPage(reply, name, `<header class="et-l">${name}</header><h1>${name}</h1><p>${text}</p>`);

export default (): Backend => ({
  'GET /referral/klik': withoutSignIn(({ query, reply }) => {
    const friend = employeeWith(query.referral_code);
    // `sendSite` puts its text into the HTML as it stands, so the name has to be escaped here. A
    // code that finds nobody still gets a page, with the other text.
    const text = friend
      ? `${escaped(friend.name)} invites you. Your first month is free.`
      : 'This invitation is not valid. Ask your friend for a new link.';
    return sendSite(reply, 'Tavira', text);
  }),
  'GET /referral': withoutSignIn(({ reply }) =>
    sendSite(reply, 'Tavira', 'Home internet from the people you know.'),
  ),
  'GET /time-tracker': withoutSignIn(({ reply }) =>
    sendSite(reply, 'Time Tracker', 'This week: 31 hours 20 minutes in four projects.'),
  ),
  'GET /store': withoutSignIn(({ reply }) =>
    sendSite(reply, 'New Vireon', 'Here the newest version would be installed.'),
  ),
});
