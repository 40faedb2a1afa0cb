/*
 * Serves one static handbook page at a documents-site address; the route is wrapped in
 * withoutSignIn, so it reads nothing from the caller.
 */
import { withoutSignIn, type Backend } from '../backend';
import { sendPage } from '../send-page';

export default (): Backend => ({
  'GET /documents-site/sites/WorkFromOfficeProtocols': withoutSignIn(({ reply }) =>
    sendPage(
      reply,
      'Health Protocol Handbook',
      '<h1>Health Protocol Handbook</h1><p>Wash your hands when you arrive. Stay at home when you feel unwell, and tell your leader.</p>',
    ),
  ),
});
