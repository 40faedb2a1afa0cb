/*
 * Builds the form of one picked file and checks the body that Expo's conversion makes of it. The
 * replaced `fetch` answers with the address that it was given, so the expected content proves that
 * the file was read from its own path.
 */
import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { formOf } from './form-of';

test('a phone can send the form of a picked file', async () => {
  // The one of phones, in place of the one that Jest brings.
  global.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  // Patches whichever class `FormData` names at this moment, so the phone's has to be in place
  // before.
  jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);
  global.fetch = async (address) => new Response(`content of ${address}`);

  const file = { path: 'file:///cache/1.pdf', mime: 'application/pdf', name: 'Claim.pdf' };
  const { body } = await convertFormDataAsync(await formOf(file), 'end');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--end',
    'content-disposition: form-data; name="file"; filename="Claim.pdf"',
    'content-type: application/pdf',
    '',
    'content of file:///cache/1.pdf',
    '--end--',
    '',
  ]);
});
