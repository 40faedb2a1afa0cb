import { withoutSignIn, type Backend } from '../backend';
import { page } from '../page';

export default (): Backend => ({
  'GET /documents-site/sites/WorkFromOfficeProtocols': withoutSignIn(({ reply }) =>
    reply
      .type('text/html')
      .send(
        page(
          'Health Protocol Handbook',
          '<h1>Health Protocol Handbook</h1><p>Wash your hands when you arrive. Stay at home when you feel unwell, and tell your leader.</p>',
        ),
      ),
  ),
});
