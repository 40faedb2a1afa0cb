/*
 * Checks how the answers to backend calls turn into results or failures, with `global.fetch`
 * replaced by answers made up for the case. Covered are the status in a reply against that of
 * HTTP, the failures where no whole answer came, the repeat of a read after an absence, uploads,
 * and the building of paths and queries. A replaced `fetch` stays after its test, so a test that
 * calls the backend sets its own first.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { downloads } from '@/platform/downloads';

import { EnvConfig } from '../settings';
import { Api, backgroundFilesDownload, formDataApi, path } from './api';

/**
 * Makes a new `Response` for each call, since a body can be read only once.
 */
const answer = (body: string, status = 200) => {
  global.fetch = jest.fn(async () => new Response(body, { status }));
};
const breakOff = async () => {
  throw new TypeError('lost');
};

// In the first row the status in the body, 200, wins over the HTTP status 500. A bare list has no
// status of its own, so there the HTTP status counts.
test.each([
  ['{"status":200,"data":1}', 500, { success: true, data: { status: 200, data: 1 } }],
  ['[1,2]', 200, { success: true, data: [1, 2] }],
  // Lists of records lose their nulls. In lists of numbers they become 0.
  [
    '{"status":200,"message":null,"data":[null,{"id":"a","name":null},null]}',
    200,
    { success: true, data: { status: 200, data: [{ id: 'a' }] } },
  ],
  ['[4,null,6]', 200, { success: true, data: [4, 0, 6] }],
])('%s with the HTTP status %i is a good reply', async (body, status, expected) => {
  answer(body, status);
  await expect(Api('/a', 'GET', 'token')).resolves.toEqual(expected);
});

// The status in the body wins here, too: 403 over HTTP 200. An empty body is no JSON, and fails in
// spite of its 200.
test.each([
  ['{"status":403,"errorCode":7}', 200, { status: 403, errorCode: 7 }],
  ['{"message":"Endpoint request timed out"}', 504, { status: 504 }],
  ['<html>', 500, { status: 500, message: 'The reply is no JSON', reply: undefined }],
  ['', 200, { status: 200, reply: undefined }],
])('%j with the HTTP status %i is a failure', async (body, status, expected) => {
  answer(body, status);
  await expect(Api('/a', 'GET', 'token')).rejects.toMatchObject(expected);
});

test('a picture is found without loading all of it', async () => {
  // This stream never ends, so the test would hang if the body were read.
  const endless = new ReadableStream();
  const headers = { 'Content-Type': 'image/jpeg' };
  global.fetch = async () => new Response(endless, { headers });
  await expect(Api('/a', 'GET', 'token')).rejects.toMatchObject({ status: 200 });
});

const timeOut = async () => {
  // Phones give no reason: the app has to check the time limit itself.
  throw new Error('fetch failed');
};

// A GET is never lost, as it only reads. After a POST with HTTP 500, a page of HTML leaves open
// who answered, while a `status` in the body shows that the backend did.
test.each([
  ['GET', '<html>', 500, false],
  ['POST', '<html>', 500, true],
  ['POST', '{"message":"Endpoint request timed out"}', 504, true],
  ['POST', '{"status":500}', 500, false],
])(
  'after a %s, the answer %s with %i means that it may have arrived: %s',
  async (method, body, status, isLost) => {
    answer(body, status);
    await expect(Api('/a', method, 'token')).rejects.toMatchObject({ isLost });
  },
);

test.each([
  ['is late', true, timeOut, 600],
  ['does not come', false, breakOff, 601],
  ['breaks off', false, async () => Object.assign(new Response(), { text: breakOff }), 602],
])('the failure has its own status if the answer %s', async (_, isLate, answerBy, status) => {
  // The signal has either run out already or never will, so the test need not wait for a real time
  // limit.
  const signal = isLate ? AbortSignal.abort() : new AbortController().signal;
  const limit = jest.spyOn(AbortSignal, 'timeout').mockReturnValue(signal);
  global.fetch = answerBy;
  await expect(Api('/a', 'GET', null)).rejects.toMatchObject({ status });
  const form = new FormData();
  form.append('note', 'Kartu');
  // The second round adds to the same form: 2.5 megabytes round up to 3, which gives 120 + 3 × 60
  // = 300 seconds. The text field counts as nothing.
  for (const bytes of [0, 2_500_000]) {
    form.append('file', new Blob([new Uint8Array(bytes)]));
    const upload = await formDataApi('/a', 'POST', null, form);
    expect(upload).toMatchObject({ success: false, data: { status } });
  }
  expect(limit.mock.calls).toEqual([[30_000], [120_000], [300_000]]);
  limit.mockRestore();
});

test.each([
  ['GET', 'active', 'nothing', 2, { success: true }],
  ['GET', 'active', '[{"id', 2, { success: true }],
  ['GET', 'background', 'nothing', 2, { success: true }],
  ['POST', 'active', 'nothing', 1, { isLost: true }],
] as const)(
  'a %s of an app that is %s, and that breaks off after %s while the user is away, is made %i times',
  async (method, beginning, received, times, end) => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    AppState.currentState = beginning;
    // Plays the phone: sets the state, then tells the listeners that the spy has seen.
    const turnTo = (state: AppStateStatus) => {
      AppState.currentState = state;
      listen.mock.calls.forEach(([, hear]) => (hear as (state: AppStateStatus) => void)(state));
    };
    global.fetch = jest.fn(async () => new Response('[]'));
    jest.mocked(fetch).mockImplementationOnce(async () => {
      if (beginning === 'active') turnTo('background');
      return received === 'nothing' ? breakOff() : new Response(received);
    });
    const outcome = Api('/a', method, 'token').catch((failure) => failure);
    // Lets the waiting promises run, so that a repeat made before the user is back would be
    // counted below.
    await new Promise(setImmediate);
    expect(fetch).toHaveBeenCalledTimes(1);
    turnTo('active');
    expect(await outcome).toMatchObject(end);
    expect(fetch).toHaveBeenCalledTimes(times);
  },
);

// The last body comes with HTTP 200 but cannot be parsed, so `send` throws, and the upload turns
// that into `success: false`.
test.each([
  ['{"status":200}', { success: true, data: { status: 200 } }],
  ['{"status":401}', { success: false, data: { status: 401 } }],
  ['<html>', { success: false, data: {} }],
])('an upload answered with %s does not throw', async (body, expected) => {
  answer(body);
  const upload = await formDataApi('/a', 'POST', 'token', new FormData());
  expect(upload).toMatchObject(expected);
});

const missing = undefined as unknown as string;

// `encodeURIComponent` leaves dots as they are, so an id of dots has to throw. A slash becomes %2F
// and splits nothing.
test.each(['..', '.', '', missing])('the id %j cannot change the path', (id) => {
  expect(path`/a/${'x/../y'}/b`).toBe('/a/x%2F..%2Fy/b');
  expect(() => path`/a/${id}`).toThrow('No such id');
  expect(() => path`/a/${id}/b`).toThrow('No such id');
});

test('values of a query are encoded, and missing ones are left out', async () => {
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
