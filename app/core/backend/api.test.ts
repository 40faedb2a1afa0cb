import { downloads } from '@/platform/downloads';

import { EnvConfig } from '../settings';
import { Api, backgroundFilesDownload, imageUploadApi, path } from './api';

const answer = (body: string, status = 200) => {
  global.fetch = jest.fn(async () => new Response(body, { status }));
};
const breakOff = async () => {
  throw new TypeError('lost');
};

test.each([
  ['{"status":200,"data":1}', 500, { success: true, data: { status: 200, data: 1 } }],
  ['[1,2]', 200, { success: true, data: [1, 2] }],
  // A list of records closes up; numbers stand for days or weeks, by their place.
  [
    '{"status":200,"message":null,"data":[null,{"id":"a","name":null},null]}',
    200,
    { success: true, data: { status: 200, data: [{ id: 'a' }] } },
  ],
  ['[4,null,6]', 200, { success: true, data: [4, 0, 6] }],
])('takes %s with the HTTP status %i for a good reply', async (body, status, expected) => {
  answer(body, status);
  await expect(Api('/a', 'GET', 'token')).resolves.toEqual(expected);
});

test.each([
  ['{"status":403,"errorCode":7}', 200, { status: 403, errorCode: 7 }],
  ['{"message":"Endpoint request timed out"}', 504, { status: 504 }],
  ['<html>', 500, { status: 500, message: 'The reply is no JSON', reply: undefined }],
  ['', 200, { status: 200, reply: undefined }],
])('takes %j with the HTTP status %i for a failure', async (body, status, expected) => {
  answer(body, status);
  await expect(Api('/a', 'GET', 'token')).rejects.toMatchObject(expected);
});

test('does not wait for all of a picture to tell that it is there', async () => {
  const endless = new ReadableStream();
  const headers = { 'Content-Type': 'image/jpeg' };
  global.fetch = async () => new Response(endless, { headers });
  await expect(Api('/a', 'GET', 'token')).rejects.toMatchObject({ status: 200 });
});

const timeOut = async () => {
  // A phone does not name the reason: the app has to look at its own clock.
  throw new Error('fetch failed');
};

test.each([
  ['GET', '<html>', 500, false],
  ['POST', '<html>', 500, true],
  ['POST', '{"message":"Endpoint request timed out"}', 504, true],
  ['POST', '{"status":500}', 500, false],
])(
  'whether a %s answered by %s may have arrived: case %#',
  async (method, body, status, isLost) => {
    answer(body, status);
    await expect(Api('/a', method, 'token')).rejects.toMatchObject({ isLost });
  },
);

test.each([
  ['is late', true, timeOut, 600],
  ['does not come', false, breakOff, 601],
  ['breaks off', false, async () => Object.assign(new Response(), { text: breakOff }), 602],
])('tells when an answer %s', async (_, isLate, answerBy, status) => {
  const signal = isLate ? AbortSignal.abort() : new AbortController().signal;
  const limit = jest.spyOn(AbortSignal, 'timeout').mockReturnValue(signal);
  global.fetch = answerBy;
  await expect(Api('/a', 'GET', null)).rejects.toMatchObject({ status });
  const form = new FormData();
  form.append('note', 'Kartu');
  for (const bytes of [0, 2_500_000]) {
    form.append('file', new Blob([new Uint8Array(bytes)]));
    const upload = await imageUploadApi('/a', 'POST', null, form);
    expect(upload).toMatchObject({ success: false, data: { status } });
  }
  expect(limit.mock.calls).toEqual([[30_000], [120_000], [300_000]]);
  limit.mockRestore();
});

test.each([
  ['{"status":200}', { success: true, data: { status: 200 } }],
  ['{"status":401}', { success: false, data: { status: 401 } }],
  ['<html>', { success: false, data: {} }],
])('an upload that is answered by %s never fails', async (body, expected) => {
  answer(body);
  const upload = await imageUploadApi('/a', 'POST', 'token', new FormData());
  expect(upload).toMatchObject(expected);
});

const missing = undefined as unknown as string;

test.each(['..', '.', '', missing])('the id %j changes no path', (id) => {
  expect(path`/a/${'x/../y'}/b`).toBe('/a/x%2F..%2Fy/b');
  expect(() => path`/a/${id}`).toThrow('No such id');
  expect(() => path`/a/${id}/b`).toThrow('No such id');
});

test('writes queries so that no value can add to them, and leaves out what is not given', async () => {
  answer('[]');
  await Api('/a', 'GET', null, { search: 'R&D 1', empty: '', none: undefined });
  expect(fetch).toHaveBeenCalledWith(`${EnvConfig.BASE_URL}/a?search=R%26D%201&empty=`, {
    method: 'GET',
    headers: expect.objectContaining({ Authorization: '' }),
    body: undefined,
    signal: expect.anything(),
  });
  await backgroundFilesDownload('/doc/download', { ids: '1|2' }, 'a.zip');
  const address = `${EnvConfig.BASE_URL}/doc/download?ids=1%7C2`;
  expect(downloads.save).toHaveBeenCalledWith(address, 'a.zip');
});
