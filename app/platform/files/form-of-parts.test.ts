/*
 * Builds a form from a text and a picked file, then lets Expo's conversion turn it into the body
 * of a request. Comparing that body line by line covers the order of the parts, the encoded quotes
 * in the file name and the content that the file mock hands out.
 */
import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { formOfParts } from './form-of-parts';

jest.mock('expo-file-system', () => ({
  File: function (address: string) {
    return { bytes: async () => Buffer.from(`content of ${address}`) };
  },
}));

test('a phone can send texts and picked files, in their order and under their own names', async () => {
  // Phones have another `FormData` than the one that Jest brings.
  global.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  // Has to follow the replacement above, because it patches the class that it is given.
  jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);

  const path = 'file:///cache/1.pdf';
  const file = { path, mime: 'application/pdf', name: 'Surat "Dokter" é.pdf' };
  const form = await formOfParts([
    ['note', 'Kartu'],
    ['file', file],
  ]);
  // A text has no size. The file has the 30 bytes of its mocked content: 11 for "content of " and
  // 19 for the path.
  const sizes: (number | undefined)[] = [];
  form.forEach((part) => sizes.push(Object(part).size));
  // How long an upload may take depends on it.
  expect(sizes).toEqual([undefined, 30]);
  const { body } = await convertFormDataAsync(form, 'end');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--end',
    'content-disposition: form-data; name="note"',
    '',
    'Kartu',
    '--end',
    'content-disposition: form-data; name="file"; filename="Surat %22Dokter%22 é.pdf"',
    'content-type: application/pdf',
    '',
    'content of file:///cache/1.pdf',
    '--end--',
    '',
  ]);
});
