/** @jest-environment node */
import Fastify from 'fastify';

import { Refusal } from './backend';
import { createUploads, readForm } from './uploads';

/**
 * Holds zeros, bytes that are not valid UTF-8, and 13, 10, 45, 45, which is how a boundary line
 * begins. Decoding it as text or cutting at that sequence would change it.
 */
const bytes = Buffer.from([0, 13, 10, 45, 45, 255, 254, 0]);

/** Written out by hand, since `FormData` is a phone's in these tests. */
const post = (type: string, content: Buffer) =>
  readForm(
    Buffer.concat([
      Buffer.from('--x\r\nContent-Disposition: form-data; name="note"\r\n\r\nKartu\r\n--x\r\n'),
      Buffer.from('Content-Disposition: form-data; name="file"; filename="kartu.png"\r\n'),
      Buffer.from(`Content-Type: ${type}\r\n\r\n`),
      content,
      Buffer.from('\r\n--x--\r\n'),
    ]),
    'multipart/form-data; boundary=x',
  );

test('gives an uploaded file back byte by byte', async () => {
  const uploads = createUploads({ types: ['image/'] });
  const form = await post('image/png', bytes);
  // The id is random, so it is taken out before the exact comparison.
  const { id, ...file } = uploads.keep(form);
  expect(form.note).toBe('Kartu');
  expect(file).toEqual({ name: 'kartu.png', type: 'image/png', size: bytes.length });
  const server = Fastify();
  server.get('/', async (_, reply) => uploads.send(id, reply));
  // `rawPayload` is the undecoded answer; `inject` needs no open port.
  const { rawPayload, headers } = await server.inject('/');
  expect(rawPayload).toEqual(bytes);
  expect(headers['content-type']).toBe('image/png');
});

// Each row breaks one limit only: the large file is a single byte over 1 MB, and the page is small
// enough to reach the check of its type.
test.each([
  ['another kind', 'text/html', bytes, 415],
  ['a large file', 'image/png', Buffer.alloc(2 ** 20 + 1), 413],
  ['an empty file', 'image/png', Buffer.alloc(0), 400],
])('refuses %s', async (_, type, content, status) => {
  // Read outside `keep`, so that a refusal by `readForm` cannot pass for the expected one.
  const form = await post(type, content);
  const keep = () => createUploads({ megabytes: 1, types: ['image/'] }).keep(form);
  expect(keep).toThrow(Refusal);
  expect(keep).toThrow(expect.objectContaining({ envelope: expect.objectContaining({ status }) }));
});
