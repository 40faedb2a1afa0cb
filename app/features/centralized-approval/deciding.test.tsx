/*
 * Tests decisions on requests through the running app: the test opens the list, answers its
 * requests by hand and presses the buttons a user would. `app.sent` holds the requests that went
 * out, and `app.reply` answers one that is waiting, so a test can look at the screen between
 * sending and reply. Most of the cases follow the note of a rejection, which has to survive
 * refusals and interruptions but not a cancellation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Leaving } from '@/components/motion/leaving';
import { dismissLayers } from '@/components/overlays/Overlay';
import { hideCustomAlert } from '@/core/overlay-actions';
import { press, startApp } from '@/main/testing';

import { centralizedApproval } from '.';
import { RejectionNote } from './components/RejectionNote';

const LIST = 'GET /centralize/getUserTimeoff';

/**
 * Builds a reply with one open request per id. The id is also the name, so 'Jane' is found both on
 * the card and as `wfRequestId`. Without ids the list is empty.
 */
const waiting = (...ids: string[]) => {
  const results = ids.map((id) => ({ subjectId: id, subjectFullName: `Expense report for ${id}` }));
  return {
    status: 200,
    data: [{ categoryLabel: 'Expenses', todos: { results: [{ entries: { results } }] } }],
  };
};

/**
 * Takes any reply, so that a test can also open the list with a refusal.
 */
async function openList(reply: unknown) {
  const app = startApp([centralizedApproval]);
  await app.open({ name: 'CentralizedApprovalContainer' });
  await app.reply(LIST, reply);
  return app;
}

test('a rejection needs a note, which goes out exactly as typed, in the query', async () => {
  const app = await openList(waiting('Jane'));
  await press('Reject');
  const question = await screen.findByText('Are you sure you want to reject this request?');
  const note = screen.getByLabelText('Notes');
  // The card has a button of this name too; the alert's comes last. It is looked up anew each
  // time, because every change of the note shows the alert again.
  const confirm = () => screen.getAllByRole('button', { name: 'Reject' }).at(-1)!;
  expect(confirm()).toBeDisabled();
  // A single space counts as a note, since only an empty one disables the button.
  fireEvent.changeText(note, ' ');
  expect(confirm()).toBeEnabled();
  fireEvent.changeText(note, '');
  expect(confirm()).toBeDisabled();
  fireEvent.changeText(note, ' too much & late ');
  // Found before the typing, so this element must have outlived each update of the alert.
  expect(question).toBeVisible();
  fireEvent.press(confirm());
  expect(app.sent.at(-1)).toBe(
    'POST /centralize/userRejected?wfRequestId=Jane&comment=%20too%20much%20%26%20late%20 Bearer first',
  );
  // The decision travels in the query alone.
  expect(app.bodies).toEqual([]);
  await app.reply('POST', { status: 200 });
  expect(screen.getByText('Successfully rejected request')).toBeVisible();
  // Her request disappears before the list has reloaded.
  expect(screen.queryByText('Jane')).toBeNull();
  await app.reply(LIST, waiting());
  expect(await screen.findByText('Nothing is waiting for your decision')).toBeVisible();
});

test('a note that the phone corrects while the question leaves does not bring it back', () => {
  const change = jest.fn();
  startApp([]).show(
    <Leaving value>
      <RejectionNote question="Reject?" about="" kept={new Map()} id="Jane" onChange={change} />
    </Leaving>,
  );
  // The change reaches the field's own state, but not `onChange`, which would show the alert
  // again.
  fireEvent.changeText(screen.getByLabelText('Notes'), 'Too late');
  expect(change).not.toHaveBeenCalled();
});

test('a note that a push message has interrupted stands there again', async () => {
  const app = await openList(waiting('Jane', 'John'));
  const reject = (at: number) =>
    fireEvent.press(screen.getAllByRole('button', { name: 'Reject' }).at(at)!);
  // Opens the question for Jane, whose card is the first.
  reject(0);
  fireEvent.changeText(await screen.findByLabelText('Notes'), 'Too late');
  // Together with the next line this closes the question as a push message does, without a press
  // on Cancel.
  act(dismissLayers);
  app.dispatch(hideCustomAlert());
  reject(1);
  // Notes are kept by request, so John's question starts empty.
  expect(await screen.findByLabelText('Notes')).toHaveDisplayValue('');
  await press('Cancel');
  reject(0);
  expect(await screen.findByLabelText('Notes')).toHaveDisplayValue('Too late');
  // The kept note also has to enable the button, without any typing.
  expect(screen.getAllByRole('button', { name: 'Reject' }).at(-1)).toBeEnabled();
});

test('a cancelled note is not kept for the next rejection', async () => {
  const app = await openList(waiting('Jane'));
  await press('Reject');
  fireEvent.changeText(await screen.findByLabelText('Notes'), 'Too late');
  await press('Cancel');
  await press('Reject');
  expect(await screen.findByLabelText('Notes')).toHaveDisplayValue('');
  // Neither opening the question nor cancelling it sends a decision.
  expect(app.sent.filter((line) => line.startsWith('POST'))).toEqual([]);
});

test('a note that was refused is kept for the next try, until the user cancels it', async () => {
  const app = await openList(waiting('Jane'));
  // Serves for the card as well as for the alert: the last button of this name is the alert's
  // while it is open.
  const reject = () => fireEvent.press(screen.getAllByRole('button', { name: 'Reject' }).at(-1)!);
  await press('Reject');
  fireEvent.changeText(await screen.findByLabelText('Notes'), 'Too late');
  reject();
  await app.reply('POST', { status: 400, message: 'It is being changed.' });
  expect(await screen.findByText('It is being changed.')).toBeVisible();
  await press('OK');
  await press('Reject');
  expect(await screen.findByLabelText('Notes')).toHaveDisplayValue('Too late');
  reject();
  // Nothing was typed for this second try, so the comment comes from the kept note.
  await app.reply('POST /centralize/userRejected?wfRequestId=Jane&comment=Too%20late', {
    status: 500,
  });
  await press('OK');
  await press('Reject');
  // Cancelling also drops a note that was already sent and refused.
  await press('Cancel');
  await press('Reject');
  expect(await screen.findByLabelText('Notes')).toHaveDisplayValue('');
});

test('a request whose decision was refused stays until the backend no longer lists it', async () => {
  const app = await openList(waiting('Jane'));
  await press('Approve');
  // The first press only opened the question; this one confirms it.
  fireEvent.press((await screen.findAllByRole('button', { name: 'Approve' })).at(-1)!);
  await app.reply('POST /centralize/userApproved?wfRequestId=Jane', { status: 500 });
  expect(screen.getByText('Oops, there seems be some problem…')).toBeVisible();
  expect(screen.queryByText('Successfully approved request')).toBeNull();
  await press('OK');
  // The card is still there because a refusal does not run the callback that removes it.
  expect(await screen.findByText('Jane')).toBeVisible();
  // Somebody else may have decided.
  await app.reply(LIST, waiting('John'));
  expect(screen.queryByText('Jane')).toBeNull();
});

test("a user who may not decide sees the backend's message, and stays signed in", async () => {
  const app = await openList({ status: 401, errorCode: 401, message: 'You are no approver.' });
  expect(screen.getByText('You are no approver.')).toBeVisible();
  await press('Close');
  expect(await screen.findByText('Nothing is waiting for your decision')).toBeVisible();
  // One request in all: the 401 led neither to a second try nor to a new sign-in.
  expect(app.sent).toEqual([`${LIST} Bearer first`]);
});
