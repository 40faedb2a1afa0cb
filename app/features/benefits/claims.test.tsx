/*
 * Plays the user and the backend in turn to test the claim screens from list to final submission.
 * A test opens a screen through startApp, presses or types, and answers the requests with
 * app.reply, so it can look at the screen between an action and its answer. What the user sees is
 * checked through screen, and what the app sent through app.sent and app.bodies. openClaims and
 * openForm bring the app to the two usual starting points, and both finish with answerFunds,
 * because the screens depend on the loaded funds. The last test shows ClaimItemForm on its own.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';

import { benefits } from '.';
import { submitBenovaClaims } from './claim-actions';
import type { ClaimItem, ReimbursementRecord } from './claim-types';
import { ClaimItemForm } from './components/ClaimItemForm';
import type { BenefitsRoutes } from './routes';

const FUNDS = 'GET /benova/my-reimbursement';
const CHECK = 'POST /benova/check-claim-amount';
// Also puts back Platform.OS, which some tests swap with jest.replaceProperty; without this the
// chosen phone would carry over into later tests.
afterEach(() => jest.restoreAllMocks());

const good = (data?: unknown) => ({ status: 200, data });

/**
 * The amounts agree with each other, and tests rely on that: 12,000,000 and 18,000,000 make the
 * total of 30,000,000, the two claims of 1,000,000 and 2,500,000 make the usage of 3,500,000, and
 * 26,500,000 remains. Change one and the others must follow.
 */
const record: ReimbursementRecord = {
  status: 'DRAFT',
  entitlement: { totalFund: 30_000_000, llpFund: 12_000_000, flexFund: 18_000_000, year: 2026 },
  spending: { usageFund: 3_500_000, remainingFund: 26_500_000 },
  claims: {
    status: 'DRAFT',
    items: [
      { category: 'WELLNESS', amount: 1_000_000, status: 'DRAFT' },
      { category: 'LEAVE', amount: 2_500_000, status: 'DRAFT', noLeaves: 1 },
    ],
  },
};

type App = ReturnType<typeof startApp>;

/**
 * Answers the two requests that make up one load of the funds. The spread is shallow, so a test
 * that passes claims replaces the status and all items together.
 */
async function answerFunds(app: App, more: Partial<ReimbursementRecord> = {}) {
  await app.reply(FUNDS, good({ ...record, ...more }));
  // Differs on purpose from the totalFund of 30,000,000 in the record, so that a test can tell
  // which of the two answers a text was taken from.
  await app.reply('GET /benova/my-entitle', good({ totalFund: 31_000_000 }));
}

async function openClaims(isEligible: boolean, more?: Partial<ReimbursementRecord>) {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaClaimContainer', params: { isEligible } });
  await answerFunds(app, more);
  return app;
}

// Closed means that only the notice is shown, open that the items are shown without the add
// button, and changeable that both items and button are there. Eligibility alone does not decide:
// a submitted claim stays visible to someone who is not eligible, and a rejected one has no add
// button even for someone who is.
test.each([
  [false, 'DRAFT', 'closed'],
  [false, '', 'closed'],
  [false, 'SUBMITTED', 'open'],
  [true, 'REJECTED', 'open'],
  [true, 'DRAFT', 'changeable'],
  [true, '', 'changeable'],
])('eligible %s, with the status "%s" the claims are %s', async (isEligible, status, state) => {
  await openClaims(isEligible, { status });
  const closed = screen.queryByText('The system is enabled again on 1st of April 2027');
  expect(closed !== null).toBe(state === 'closed');
  expect(screen.queryByText('Wellness') !== null).toBe(state !== 'closed');
  expect(screen.queryByText('+ Add New Claim Item') !== null).toBe(state === 'changeable');
});

// Without isEligible in the params the screen has to ask the dashboard itself. The answer comes
// before the funds here, and the add button proves that the missing value was not taken for false.
test('claims opened without the dashboard, which had failed, are not called closed', async () => {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaClaimContainer', params: {} });
  await app.reply('GET /benova/my-dashboard', good({ isClaim: true }));
  await answerFunds(app);
  expect(screen.getByText('+ Add New Claim Item')).toBeVisible();
});

test.each([400, 409])(
  'the claims are sent only after consent, and a refusal with %d shows the message of the server',
  async (status) => {
    const app = await openClaims(true);
    expect(screen.getByText('Rp 2,500,000 - 1 Day')).toBeVisible();
    expect(screen.getByText('Total : Rp 3,500,000')).toBeVisible();
    await press('Final Submission');
    expect(screen.getByText(/Your entitlement is Rp 31,000,000/)).toBeVisible();
    // A function rather than a stored element, so each press looks up the checkbox as it is at
    // that moment.
    const consent = () => screen.getByRole('checkbox');
    fireEvent.press(consent());
    // The second press takes the consent back, so Yes must be disabled again; the third press
    // below gives it for good.
    fireEvent.press(consent());
    expect(screen.getByRole('button', { name: 'Yes' })).toBeDisabled();
    fireEvent.press(consent());
    await press('Yes');
    await app.reply('POST /benova/my-reimbursement', { status, message: 'The period is over' });
    // The refusal is followed by a fresh load of the funds, which has to be answered before the
    // message is looked for.
    await answerFunds(app);
    expect(await screen.findByText('The period is over')).toBeVisible();
  },
);

// Between the deletion and the new funds the total is out of date, so Final Submission stays
// disabled although the removed item is already gone.
test('after a change the claims cannot be pressed until they have reloaded', async () => {
  const app = await openClaims(true);
  await press('Remove Wellness');
  await press('Yes');
  await app.reply('DELETE /benova/my-claim/WELLNESS', good());
  expect(await screen.findByRole('button', { name: 'Final Submission' })).toBeDisabled();
  expect(screen.queryByText('Wellness')).toBeNull();
  // Dropping the first item leaves only the leave of 2,500,000, which is the total expected next.
  await answerFunds(app, { claims: { status: 'DRAFT', items: record.claims!.items!.slice(1) } });
  expect(screen.getByText('Total : Rp 2,500,000')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Final Submission' })).toBeEnabled();
});

test('the list of categories opens the earlier claim for leave, but a new one for wellness', async () => {
  const app = await openClaims(true);
  await press('+ Add New Claim Item');
  await press('Leaves');
  await app.reply('GET /benova/my-claim/LEAVE', good([{ id: 1, amount: 2_500_000, noLeaves: 2 }]));
  await app.reply('GET /benova/my-price-unit', good({ amount: 1_250_000 }));
  // Two saved days are shown and nothing has changed yet, so Save is disabled.
  expect(screen.getByText('2')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await press('Back');
  await press('Wellness');
  expect(await screen.findByRole('button', { name: 'Add to The List' })).toBeVisible();
  // The record does contain a wellness claim, but this way in starts a new one and must not fetch
  // the saved lines.
  expect(app.sent.filter((line) => line.includes('my-claim/WELLNESS'))).toEqual([]);
});

// The reload fails with 500, so the screen has to go on with the funds it had, less the deleted
// item.
test('a deleted claim disappears, even if the claims cannot be reloaded', async () => {
  const app = await openClaims(true);
  await press('Remove Wellness');
  await press('Yes');
  await app.reply('DELETE /benova/my-claim/WELLNESS', good());
  await app.reply(FUNDS, { status: 500 });
  expect(await screen.findByText('Leaves')).toBeVisible();
  expect(screen.queryByText('Wellness')).toBeNull();
});

/**
 * Opens the form on top of the claims screen, so that saving can return there. The saved lines are
 * answered before the funds, and only if given: a new claim has none to fetch.
 */
async function openForm(claim: BenefitsRoutes['BenovaClaimForm'], saved?: ClaimItem[]) {
  const app = startApp([benefits]);
  await app.open(
    { name: 'BenovaClaimContainer', params: { isEligible: true } },
    { name: 'BenovaClaimForm', params: claim },
  );
  await app.workersReady();
  if (saved) await app.reply('GET /benova/my-claim/', good(saved));
  await answerFunds(app);
  return app;
}

const item = (id: number, amount: number): ClaimItem => ({
  id,
  relationship: 'Employee',
  name: 'Ayu',
  amount,
  attachmentName: `${id}.pdf`,
  attachmentId: `file-${id}`,
  remarks: `Line ${id}`,
});
const wellness = { type: 'WELLNESS', isSaved: true, stats: 'DRAFT' } as const;
/**
 * Takes the first field with this label, so in a claim of several lines the text goes into the top
 * line.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText((await screen.findAllByLabelText(label))[0], text);

test('a changed claim is checked by its increase, and loses its old receipt only when it is saved', async () => {
  // The saved lines add up to 1,000,000. Raising the first to 1,100,000 gives a total of
  // 1,500,000, so only the increase of 500,000 goes to the amount check.
  const app = await openForm(wellness, [item(1, 600_000), item(2, 400_000)]);
  await app.reply('GET /benova/relationship', good([]));
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await type('Amount', 'Rp 1,100,000');
  await press('Remove Attachment 2.pdf');
  await press('Yes');
  // The second line has lost its receipt, and an incomplete line blocks saving even though the
  // claim has changed.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // On Android the files open at once.
  jest.replaceProperty(Platform, 'OS', 'android');
  await press(/Upload Document/);
  await app.reply('POST /benova/attachment', good('file-3'));
  await press('Save');
  expect(app.bodies.at(-1)).toEqual({ category: 'Wellness', amount: 500_000 });
  await app.reply(CHECK, good({ valid: true }));
  await press('Yes');
  // A refused save must leave the form as it was, so that the user can press Save again and go
  // through the check once more.
  await app.reply('POST /benova/my-claim/WELLNESS', { status: 400, errorCode: 17009 });
  expect(await screen.findByText(/exceeding 50% of LLP Fund/)).toBeVisible();
  await press('OK');
  await press('Save');
  await app.reply(CHECK, good({ valid: true }));
  await press('Yes');
  // The first save was refused and the second is still unanswered, so the old receipt must still
  // exist on the backend.
  expect(app.sent.some((line) => line.startsWith('DELETE'))).toBe(false);
  // The second line keeps its id and only swaps the file. Its name is photo.jpg because the file
  // came from the files of the phone; a gallery picture would be named by its id.
  expect(app.bodies.at(-1)).toEqual([
    { ...item(1, 1_100_000) },
    { ...item(2, 400_000), attachmentId: 'file-3', attachmentName: 'photo.jpg' },
  ]);
  await app.reply('POST /benova/my-claim/WELLNESS', { status: 201 });
  expect(screen.getByText('Successfully Updated')).toBeVisible();
  expect(app.sent.filter((line) => line.startsWith('DELETE'))).toEqual([
    'DELETE /benova/attachment/file-2 Bearer first',
  ]);
  expect(await screen.findByText('Claims')).toBeVisible();
  // A saved claim is shown, even if the claims cannot be reloaded.
  await app.reply(FUNDS, { status: 500 });
  expect(await screen.findByText('Rp 1,500,000')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Final Submission' })).toBeDisabled();
});

test('after a lost answer new lines overwrite those that the user has removed', async () => {
  const app = startApp([benefits]);
  app.show(<></>);
  const path = '/benova/my-claim/TRAVEL';
  const callback = jest.fn();
  // Without an id, as a line is before the form has learnt that the backend stored it.
  const line = (at: number) => ({ ...item(at, 100), id: undefined });
  const submit = (formData: ClaimItem[], removedAttachments: string[]) =>
    app.dispatch(submitBenovaClaims({ type: 'TRAVEL', formData, removedAttachments, callback }));
  submit([line(1), line(2), line(3)], []);
  await app.reply(`POST ${path}`, '<html>', 504);
  submit([line(1), line(4)], ['file-2', 'file-3']);
  const foreign = item(9, 100);
  await app.reply(`GET ${path}`, good([item(1, 100), item(2, 100), item(3, 100), foreign]));
  expect(app.bodies.at(-1)).toEqual([item(1, 100), { ...item(4, 100), id: 2 }]);
  await app.reply(`POST ${path}`, good());
  await app.reply(`DELETE ${path}/3`, good());
  expect(callback).toHaveBeenCalledWith({});
});

test('a saved line disappears once the backend has deleted it, and the funds reload', async () => {
  const app = await openForm(wellness, [item(1, 600_000), item(2, 400_000)]);
  await press('Remove');
  // Until the backend answers, the line has to stay in the form. Hidden elements are included so
  // that it is found even when something covers it.
  expect(screen.getByDisplayValue('Line 2', { includeHiddenElements: true })).toBeTruthy();
  await app.reply('DELETE /benova/my-claim/WELLNESS/2', good());
  expect(screen.queryByDisplayValue('Line 2')).toBeNull();
  await type('Amount', 'Rp 700,000');
  // The amount has changed and the lines are complete, yet Save waits for the funds, because the
  // increase must be measured against the new state.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await answerFunds(app, {
    claims: { items: [{ category: 'WELLNESS', amount: 600_000, status: 'DRAFT' }] },
  });
  await press('Save');
  // After the deletion 600,000 is still claimed, so 700,000 is an increase of 100,000.
  expect(app.bodies).toEqual([{ category: 'Wellness', amount: 100_000 }]);
});

test('people who could not be loaded can be reloaded', async () => {
  const app = await openForm({ type: 'TRAVEL' });
  await app.reply('GET /benova/relationship', { status: 500 });
  await press('OK');
  await press('Retry');
  const spouse = { code: 2, codeName: 'Spouse', name: 'Arif', hasName: true };
  await app.reply('GET /benova/relationship', good([spouse]));
  await press('+ Add Another Item');
  expect(screen.getByDisplayValue('Arif')).toBeVisible();
});

test('a pension below the minimum is not sent to the amount check', async () => {
  const app = await openForm({ type: 'PENSION' });
  // The digits in this text make 200,000, which leads to an alert and no request, while 250,000
  // below goes on to the check.
  await type('Amount', '2a00000');
  await press('Add to The List');
  await press('OK');
  expect(app.bodies).toEqual([]);
  await type('Amount', '250000');
  await press('Add to The List');
  await app.reply(CHECK, { status: 400, errorCode: 17008 });
  expect(await screen.findByText(/Flex Fund Amount is Rp 18,000,000/)).toBeVisible();
});

// A refusal, a price of zero and an answer without data all count as a loaded price of 0. A status
// of 500 is different: there the form waits, as the next test shows.
test.each([{ status: 400 }, good({ amount: 0 }), good()])(
  'days of leave whose price is answered with %j cost nothing, and can be claimed',
  async (reply) => {
    const app = await openForm({ type: 'LEAVES' });
    await app.reply('GET /benova/my-price-unit', reply);
    fireEvent.press(screen.getByTestId('increase-count-leave'));
    expect(screen.getByText('Rp 0')).toBeVisible();
    await press('Add to The List');
    expect(app.bodies).toEqual([{ category: 'LEAVE', amount: 0 }]);
  },
);

test('days of leave wait for a price that could not be loaded', async () => {
  const app = await openForm({ type: 'LEAVES' });
  await app.reply('GET /benova/my-price-unit', { status: 500 });
  await press('OK');
  const more = screen.getByTestId('increase-count-leave');
  // Four taps end at three days, the most that the form allows; the 450,000 below is 3 times
  // 150,000.
  for (let tap = 0; tap < 4; tap += 1) fireEvent.press(more);
  expect(screen.getByRole('button', { name: 'Add to The List' })).toBeDisabled();
  await press('Retry');
  await app.reply('GET /benova/my-price-unit', good({ amount: 150_000 }));
  expect(screen.getByText('Rp 450,000')).toBeVisible();
  await press('Add to The List');
  expect(app.bodies).toEqual([{ category: 'LEAVE', amount: 450_000 }]);
  // This answer to the check does not end the claim: the user is asked, and Yes sends the days
  // themselves.
  await app.reply(CHECK, { status: 400, errorCode: 17005 });
  await press('Yes');
  expect(app.bodies.at(-1)).toEqual({ leaves: 3 });
  // The backend wants the user to confirm again.
  await app.reply('POST /benova/my-leaves', { status: 400, errorCode: 17005 });
  await press('Yes');
  // One body for the check, one for the days and one after the second confirmation.
  expect(app.bodies).toHaveLength(3);
});

// The limit itself is the edge: 10,000,000 bytes are taken from the files but not from the
// gallery, where one byte less is needed. Android offers no choice of source, so nothing more is
// pressed there.
test.each([
  ['ios', 'Select from Gallery', 9_999_999, true],
  ['ios', 'Select from Gallery', 10_000_000, false],
  ['ios', 'Select from Files', 10_000_000, true],
  ['android', undefined, 10_000_001, false],
] as const)(
  'on %s, by %s, an attachment of %i bytes is taken: %p',
  async (phone, source, size, isTaken) => {
    jest.replaceProperty(Platform, 'OS', phone);
    const app = startApp([benefits]);
    app.show(
      <ClaimItemForm isEditable item={{}} onChange={jest.fn()} onRemoveAttachment={jest.fn()} />,
    );
    await app.workersReady();
    const pick = source === 'Select from Gallery' ? files.picture : files.document;
    jest.mocked(pick).mockResolvedValueOnce({ value: { ...photo, size } });
    await act(() => press(/Upload Document/));
    if (source) await act(() => press(source));
    if (!isTaken) expect(screen.getByText('Image size is too large')).toBeVisible();
    // A file that is taken is uploaded at once, which makes one request; one that is too large
    // must not cause any.
    expect(app.sent).toHaveLength(isTaken ? 1 : 0);
  },
);
