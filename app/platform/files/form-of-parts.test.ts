import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { formOfParts } from './form-of-parts';

test('a phone can send texts and picked files, in their order', async () => {
  // Phones have another `FormData` than the one that Jest brings.
  global.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);
  global.fetch = async (address) => new Response(`content of ${address}`);

  const file = { path: 'file:///cache/1.pdf', mime: 'application/pdf', name: 'Claim.pdf' };
  const { body } = await convertFormDataAsync(
    await formOfParts([
      ['note', 'Kartu'],
      ['file', file],
    ]),
    'end',
  );
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--end',
    'content-disposition: form-data; name="note"',
    '',
    'Kartu',
    '--end',
    'content-disposition: form-data; name="file"; filename="Claim.pdf"',
    'content-type: application/pdf',
    '',
    'content of file:///cache/1.pdf',
    '--end--',
    '',
  ]);
});
