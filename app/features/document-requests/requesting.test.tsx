/*
 * Drives the feature through its screens: each test starts the app with this feature alone,
 * presses buttons by their visible names and answers the requests by hand with `app.reply`. What
 * was sent is checked through `app.bodies` and `app.sent`, the outcome mostly through the text on
 * the screen. The helpers open a form or the list and build the one request that the backend
 * reports.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { navigateToDocumentRequestDashboard } from '@/core/navigation/destinations';
import { press, startApp } from '@/main/testing';

import { documentRequests } from '.';

/**
 * Ends at `status=`, so a test appends the status of a tab, and it also serves as the prefix for
 * counting the list requests.
 */
const LIST = 'GET /doc/generate/my-request?order=&status=';

/**
 * `id` is what goes into request paths, as in `/doc/documentRm/7/deleted`, while `requestId` is
 * the number the user sees.
 */
const listed = (status: string) => ({
  status: 200,
  data: [
    {
      id: '7',
      requestId: 'VISA-26-7',
      requestType: 'VISA_APPLICATION',
      requestDate: '2026-03-04T10:00:00+07:00',
      status,
    },
  ],
});

/**
 * Opens the whole stack and not just the form, because a successful submit also closes the screen
 * below the form and must land on the list.
 */
async function openForm(name: 'LetterApplication' | 'LoanApplication' | 'VisaApplication') {
  const app = startApp([documentRequests]);
  await app.open({ name: 'DocumentRequest' }, { name: 'DocumentCategories' }, { name });
  return app;
}

const submit = () => screen.getByRole('button', { name: 'Submit Request' });

// Code 70004 means an empty list when choices are loaded; for a submission it has to be reported
// like any other error.
test.each([{ status: 400, errorCode: 70004 }, { status: 500 }])(
  'a letter refused with %j keeps its text, and goes out at the second try',
  async (refusal) => {
    const app = await openForm('LetterApplication');
    const purpose = await screen.findByLabelText('Letter of statement purpose');
    // 101 and 100 characters are the two sides of the length limit.
    fireEvent.changeText(purpose, 'x'.repeat(101));
    expect(submit()).toBeDisabled();
    fireEvent.changeText(purpose, 'x'.repeat(100));
    fireEvent.press(submit());
    await press('Yes');
    await app.reply('POST /doc/generate/letter-statement', refusal);
    expect(screen.getByText('Oops, there seems be some problem…')).toBeVisible();
    expect(screen.queryByText('Request sent successfully')).toBeNull();
    await press('OK');
    // The text is still there because the form's callback, which closes it, has not run.
    expect(purpose).toHaveDisplayValue('x'.repeat(100));
    await press('Submit Request');
    await press('Yes');
    await app.reply('POST /doc/generate/letter-statement', { status: 201 });
    expect(screen.getByText('Request sent successfully')).toBeVisible();
    await app.reply(`${LIST}PENDING`, listed('PENDING'));
    expect(await screen.findByText(/VISA-26-7/)).toBeVisible();
  },
);

test('after a lost answer the app says where to look for the letter, and it can be sent again', async () => {
  const app = await openForm('LetterApplication');
  for (const count of [1, 2]) {
    await press('Submit Request');
    await press('Yes');
    // The count going from 1 to 2 shows that the second try really sends again after the unusable
    // answer.
    expect(app.bodies).toHaveLength(count);
    await app.reply('POST', 'Bad gateway', 502);
    expect(await screen.findByText(/Have a look at “Pending”/)).toBeVisible();
    await press('OK');
  }
});

test('a letter needs no purpose', async () => {
  const app = await openForm('LetterApplication');
  await press('Submit Request');
  await press('Yes');
  // An untouched purpose goes out as null, and the submit button works without it.
  expect(app.bodies).toEqual([{ purpose: null }]);
});

test('a loan goes out with the name of the bank and the code of the reason', async () => {
  const app = await openForm('LoanApplication');
  await app.reply('GET /bank?limit=0', { status: 200, data: [{ name: 'Bank Bahari' }] });
  const house = { code: 'HOUSE', descriptionEN: 'A house', descriptionID: 'Rumah' };
  await app.reply('GET /doc/generate/request-purpose', { status: 200, data: [house] });
  await press(/Select bank/);
  // Continue takes the only bank in the list without a separate press on it.
  await press('Continue');
  // The bank alone is not enough: the reason is still missing.
  expect(submit()).toBeDisabled();
  await press(/Select reason/);
  await press('Continue');
  await press('Submit Request');
  await press('Yes');
  expect(app.bodies).toEqual([{ bank: 'Bank Bahari', purpose: 'HOUSE' }]);
});

test('a journey cannot end before it begins', async () => {
  // Set before the app starts, so that the calendar opens in March 2026, where the days pressed
  // below are.
  setClock('2026-03-05T09:00');
  const app = await openForm('VisaApplication');
  await app.reply('GET /country?limit=0', { status: 200, data: [{ name: 'Japan' }] });
  await press(/Select country/);
  await press('Continue');
  await press('To, dd/mm/yyyy');
  await press('10 March 2026');
  await press('From, dd/mm/yyyy');
  // With the end at 10 March, the 11th lies past the latest day allowed for the beginning.
  expect(screen.getByRole('button', { name: '11 March 2026' })).toBeDisabled();
  await press('2 March 2026');
  // The chosen day has taken the place of the placeholder in the field's accessible name.
  await press('To, 10/03/2026');
  // With the beginning at 2 March, the 1st is too early for the end. The 2nd itself is allowed,
  // which makes a journey of one day.
  expect(screen.getByRole('button', { name: '1 March 2026' })).toBeDisabled();
  await press('2 March 2026');
  await press('Submit Request');
  await press('Yes');
  const days = { startTime: '2026-03-02', endTime: '2026-03-02' };
  expect(app.bodies).toEqual([{ country: 'Japan', purpose: null, ...days }]);
});

test('a list of choices that the backend does not have is empty, without an alert', async () => {
  const app = await openForm('LoanApplication');
  // The `choices` helper in the sagas turns this error code into an empty list, so the picker
  // shows its empty text.
  await app.reply('GET /bank?limit=0', { status: 400, errorCode: 70004 });
  await press(/Select bank/);
  expect(await screen.findByText('No Options')).toBeVisible();
});

async function openList() {
  const app = startApp([documentRequests]);
  await app.open({ name: 'DocumentRequest' });
  await app.reply(`${LIST}PENDING`, listed('PENDING'));
  return app;
}

// Each row holds the reply, the text expected in the alert, and whether the request is still
// listed right after the answer. The message of the 409 is shown as it came; that of the 400 gives
// way to the general error text.
test.each([
  [{ status: 200 }, 'The request has been canceled.', false],
  [{ status: 409, message: 'HR is working on it.' }, 'HR is working on it.', true],
  [{ status: 400, message: 'Bad' }, 'Oops, there seems be some problem…', true],
])('cancelling, answered with %j, tells: %s', async (reply, told, isStillThere) => {
  const app = await openList();
  await press('Cancel VISA-26-7');
  expect(await screen.findByText(/visa application number VISA-26-7 request\?/)).toBeVisible();
  await press('Yes');
  await app.reply('DELETE /doc/documentRm/7/deleted', reply);
  expect(await screen.findByText(told)).toBeVisible();
  // The list is asked for once at the opening and once after the answer, even when the cancelling
  // was refused.
  expect(app.sent.filter((line) => line.startsWith(LIST))).toHaveLength(2);
  // The request disappears behind the alert, before the list has reloaded.
  const request = screen.queryByText(/^Request ID/, { includeHiddenElements: true });
  expect(request !== null).toBe(isStillThere);
});

// The first case takes the name from the backend's list of types; in the second that list is empty
// too, and the code itself is shown.
test.each([
  [[{ code: 'TAX_LETTER', descriptionEN: 'Tax Letter' }], 'Tax Letter'],
  [[], 'TAX_LETTER'],
])(
  'a type that the app does not know, with %j, reads "%s", and can be cancelled',
  async (types, name) => {
    const app = startApp([documentRequests]);
    await app.open({ name: 'DocumentRequest' });
    const [request] = listed('PENDING').data;
    await app.reply(`${LIST}PENDING`, {
      status: 200,
      data: [{ ...request, requestId: 'TAX-1', requestType: 'TAX_LETTER' }],
    });
    // The list of types is asked for because TAX_LETTER has no entry in the app's own table.
    await app.reply('GET /doc/generate/request-type', { status: 200, data: types });
    expect(screen.getByText(name)).toBeVisible();
    await press('Cancel TAX-1');
    expect(
      await screen.findByText('Are you sure you want to cancel the TAX-1 request?'),
    ).toBeVisible();
  },
);

test('a notification leads to the rejected requests, and they to the reason', async () => {
  const app = startApp([documentRequests]);
  // Type 2 is the third tab, so the first list asked for is the rejected one.
  await app.open({ name: 'DocumentRequest', params: { fromNotification: true, type: 2 } });
  await app.reply(`${LIST}REJECTED`, listed('REJECTED'));
  // A later one does not take the user away from the tab.
  act(() => navigateToDocumentRequestDashboard({ fromNotification: true, type: 1 }));
  await press(/Visa Application/);
  // The answer with the reason carries only these three fields of the request, so the card has to
  // do without `id` and `status`.
  const { requestId, requestType, requestDate } = listed('REJECTED').data[0];
  const request = { requestId, requestType, requestDate };
  const data = { request, reason: 'The passport ends too early.' };
  await app.reply('GET /doc/generate/my-request/7/reason', { status: 200, data });
  expect(await screen.findByText('The passport ends too early.')).toBeVisible();
});
