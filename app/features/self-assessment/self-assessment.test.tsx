/*
 * Runs the assessment screen and its sagas against replies given by hand, from the health
 * questions to the cancelled code. The helpers `openTransport`, `openShuttle` and `openResult`
 * bring the app to a given step, and each test goes on from there. Checks cover the visible text,
 * the bodies sent, the callbacks and the visited routes. The clock is fixed, so "today" and
 * "tomorrow" in requests match the dates below.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { onReloadShown } from '@/core/loading/data-version';
import type { Tokens } from '@/core/session/session-actions';
import { setLanguage } from '@/i18n';
import { press, startApp } from '@/main/testing';
import { wakeAt } from '@/today/testing';

import { selfAssessment } from '.';
import * as actions from './actions';
import { cancelCodeAlert } from './cancel-alerts';
import SelfAssessmentContainer from './screens/SelfAssessmentContainer';
import type { SelfAssessmentData, ShuttleReservation } from './types';

const good = (data: unknown) => ({ status: 200, data });
/**
 * `BUS` is the one that is not allowed and so leads to the confirmation step. `CARPOOL` is the ID
 * that the app treats as the shuttle car.
 */
const modes = [
  { ID: 'CAR', nameEN: 'Car', allowed: true },
  { ID: 'CARPOOL', nameEN: 'Shuttle', allowed: true },
  { ID: 'BUS', nameEN: 'Bus', allowed: false },
];
/**
 * Allowed but `PENDING`, so the assessment is still open. Its ID returns in the addresses of the
 * update and the deletion.
 */
const verdict = { ID: '7', assessmentStatus: 'Allowed', responseStatus: 'PENDING' } as const;
/**
 * Both trips are set, which the screen words as "Two way".
 */
const seat = {
  ID: 's',
  pickUp: true,
  dropOff: true,
  reserveDate: '2026-03-06 00:00:00',
  departTime: '07:05:00',
  totalFee: 30000,
};

const TODAY = '2026-03-05';
const TOMORROW = '2026-03-06';
// Set again before each test, because some tests move the clock to the next morning.
beforeEach(() => setClock(`${TODAY}T08:00`));

/**
 * Waits for the label to appear, so a tap can follow a reply directly.
 */
const tap = async (name: string) => fireEvent.press(await screen.findByLabelText(name));

/** Opens the question for the transport, with tomorrow's assessment allowed. */
async function openTransport(tokens?: Tokens) {
  const app = startApp([selfAssessment], tokens);
  // Puts the verdict in the store without a request. The update of the transport needs its ID,
  // here 7.
  app.dispatch(actions.setSelfAssessmentSubmittedData({ date: TOMORROW, verdict }));
  // Type 1 starts at the choice of transport and skips the health questions.
  await app.open({ name: 'SelfAssessment', params: { type: 1, date: TOMORROW } });
  await app.reply('GET /ert/transportation', good(modes));
  await app.reply('GET /ert/route', good([{ ID: 'r', name: 'Depok' }]));
  return app;
}

const PUT = 'PUT /ert/assessment/response/7?transportationID=';
const LOOK = 'GET /ert/assessment/myresponse?requestedDate=tomorrow';

async function openShuttle() {
  const app = await openTransport();
  await tap('Shuttle');
  await press('Submit');
  await app.reply(`${PUT}CARPOOL`, good(null));
  // The update alone must not open the routes: they wait for the new verdict from the lookup.
  expect(screen.queryByLabelText('Depok')).toBeNull();
  await app.reply(LOOK, good({ ...verdict, transportationID: 'CARPOOL' }));
  await tap('Depok');
  await tap('Pick Up & Drop Off');
  await press('Submit');
  // The combined answer becomes two true flags, and the day is sent as a word.
  expect(app.bodies).toEqual([
    { routeID: 'r', pickUp: true, dropOff: true, reserveDate: 'tomorrow' },
  ]);
  return app;
}

const question = { ID: 'q', questionEN: 'Ill?', questionID: 'Sakit?' };
const answers = [{ ID: 'a', answerEN: 'Yes', answerID: 'Ya' }];

// An error status is a refusal: the answer counts without follow-ups and the next question shows.
// A bare string is no reply at all, so the user gets an alert and stays at the first question.
test.each([
  ['refused', { status: 500 }, 'Second?', false],
  ['not answered', 'Bad Gateway', 'First?', true],
])(
  'when the further questions are %s, %j leaves the user at "%s"',
  async (_, reply, shown, told) => {
    const app = startApp([selfAssessment]);
    await app.open({ name: 'SelfAssessment', params: { type: 0, date: TODAY } });
    // `hasBranch` makes the tap on this answer ask for further questions.
    const more = [{ ...answers[0], hasBranch: true }];
    const asked = ['First?', 'Second?'].map((questionEN) => ({
      ID: questionEN,
      questionEN,
      answers: more,
    }));
    await app.reply('GET /ert/assessment/root', good(asked));
    await tap('Yes');
    await app.reply('GET /ert/assessment/branch?answerID=a', reply);
    expect(app.getState().appReducer.alert.show).toBe(told);
    if (told) await press('OK');
    expect(await screen.findByText(shown)).toBeVisible();
  },
);

// Code 21010 turns a 400 into a failed assessment, while a 400 without it is an ordinary error. A
// reply without a status leaves the questions open.
test.each([
  ['an allowing verdict', good(verdict), 'What transportation are you using today?'],
  ['a refusing one', good({ ...verdict, assessmentStatus: 'Not Allowed' }), /Assessment Failed/],
  ['a refusal', { status: 400, errorCode: 21010, data: { ID: '7' } }, /Assessment Failed/],
  ['no verdict', good({ ID: '7' }), 'Ill?'],
  ['any other failure', { status: 400 }, 'Oops, there seems be some problem…'],
])('after %s the answers lead to the right step', async (_, reply, shown) => {
  const app = startApp([selfAssessment]);
  await app.open({ name: 'SelfAssessment', params: { type: 0, date: TODAY } });
  // A text question that is left empty does not block the submission. It is sent with its ID and
  // no answer.
  const remark = { ...question, ID: 'remark', answerType: 'TEXTBOX' };
  await app.reply('GET /ert/assessment/root', good([{ ...question, answers }, remark]));
  await app.reply('GET /ert/transportation', good(modes));
  await tap('Yes');
  await press('Submit');
  expect(app.bodies).toEqual([
    {
      answers: [{ answer: 'a', questionID: 'q' }, { questionID: 'remark' }],
      requestedDate: 'today',
      transportationID: '',
    },
  ]);
  await app.reply('POST /ert/assessment/response', reply);
  expect(await screen.findByText(shown)).toBeVisible();
});

test('a user who keeps a transport that is not allowed sees the new verdict', async () => {
  const app = await openTransport();
  await tap('Bus');
  await press('Submit');
  // "Yes" means changing, so it leads back to the list with the earlier choice still checked. The
  // "No" further down keeps the bus and saves it.
  await press('Yes');
  expect(screen.getByLabelText('Bus')).toBeChecked();
  await press('Submit');
  await press('No');
  await app.reply(`${PUT}BUS`, good(null));
  await app.reply(
    LOOK,
    good({ ID: '7', assessmentStatus: 'Not Allowed', responseStatus: 'COMPLETE' }),
  );
  // The lookup after the update brings a verdict that has turned from allowed to not allowed.
  expect(await screen.findByText(/Transportation Mode\s+Not Allowed/)).toBeVisible();
});

test('no code is shown without a current verdict', async () => {
  const app = await openTransport();
  await tap('Car');
  await press('Submit');
  await app.reply(`${PUT}CAR`, good(null));
  // The transport was saved, but the lookup fails. The old verdict still says allowed and must not
  // be shown as the result.
  await app.reply(LOOK, { status: 400 });
  await press('OK');
  expect(await screen.findByLabelText('Car')).toBeChecked();
  expect(screen.queryByText(/Show this QR code/)).toBeNull();
});

test('guests are not offered the shuttle car', async () => {
  // The same list of modes is loaded for guests, and the shuttle is filtered out when the question
  // is built.
  await openTransport({ accessToken: 'first', userType: 'ExternalUser' });
  expect(screen.getByLabelText('Car')).toBeVisible();
  expect(screen.queryByLabelText('Shuttle')).toBeNull();
});

test('a seat that was just booked is shown with the code, also without a connection', async () => {
  const app = await openShuttle();
  await app.reply('POST /ert/transreserve', good(seat));
  expect(await screen.findByText('Rp. 30000')).toBeVisible();
  expect(screen.getByText(/^Two way/)).toBeVisible();
  await press('Confirm');
  await app.reply('POST /ert/transreserve/s/confirm', good(null));
  expect(await screen.findByText('07:05 AM')).toBeVisible();
  // This submit leaves the success view for the result, which reads the seat from the stored
  // verdict.
  await press('Submit');
  expect(await screen.findByText('07:05, 06 March 2026')).toBeVisible();

  const callBack = jest.fn();
  const data = { requestedDate: TOMORROW };
  app.dispatch(actions.getSelfAssessmentSubmittedData({ data, callBack }));
  // A bad gateway without a proper body counts as no connection. The stored verdict is complete by
  // now, so the callback still reports a result to show.
  await app.reply('GET /ert/assessment/myresponse', 'Bad gateway', 502);
  expect(callBack).toHaveBeenCalledWith(true, false);
});

test('a user who declines the seat chooses another way, even if the cancellation fails', async () => {
  const app = await openShuttle();
  await app.reply('POST /ert/transreserve', good(seat));
  // Back at this step gives up the seat, so a cancellation is sent before another way is offered.
  await press('Back');
  await app.reply('POST /ert/transreserve/s/cancel', { status: 500 });
  await press('OK');
  expect(await screen.findByText(/What transportation/)).toBeVisible();
});

// The lookup after the update may bring a seat along. With an ID it goes straight to the
// confirmation, without a new booking. An empty schedule counts as none and leads to the route
// question.
test.each([
  ['was booked before the app was closed is confirmed, not refused', seat, 'Rp. 30000'],
  ['has no id is none', {}, /choose your shuttle car route/],
])('a seat that %s', async (_, carSchedule, shown) => {
  const app = await openTransport();
  await tap('Shuttle');
  await press('Submit');
  await app.reply(`${PUT}CARPOOL`, good(null));
  await app.reply(LOOK, good({ ...verdict, transportationID: 'CARPOOL', carSchedule }));
  expect(await screen.findByText(shown)).toBeVisible();
});

// The error code picks the text. For 20004 the time comes from the reply, 15:00 in the first row,
// and is 16:00 if the reply has none. Without a code the general failure shows.
test.each([
  [{ errorCode: 20004, data: { timeLimitEnd: '15:00' } }, /one day before WFO at 15:00/],
  [{ errorCode: 20004 }, /at 16:00/],
  [{ errorCode: 20005 }, 'Reservation Decline'],
  [{ errorCode: 20006 }, 'Passenger Quota Limitation'],
  [{}, 'Reservation Failed'],
])('a booking refused with %j says why, and keeps the choices', async (refusal, shown) => {
  const app = await openShuttle();
  await app.reply('POST /ert/transreserve', { status: 400, ...refusal });
  expect(await screen.findByText(shown)).toBeVisible();
  await press('Change Shuttle Service');
  // The failure view replaced the questions, yet the route is still checked because the container
  // holds the answers.
  expect(await screen.findByLabelText('Depok')).toBeChecked();
});

async function openResult(data: SelfAssessmentData, layer = 'Layer 3', date = TODAY) {
  const app = startApp([selfAssessment], { accessToken: 'first', layer });
  app.dispatch(actions.setSelfAssessmentSubmittedData({ date, verdict: data }));
  // Type 4 opens the result directly, from the verdict dispatched above.
  app.show(<SelfAssessmentContainer route={{ params: { type: 4, date } }} />);
  await app.workersReady();
  return app;
}

/**
 * Builds the part of a verdict that describes a shuttle seat, where a test sets just the fields it
 * needs.
 */
const car = (more: Partial<ShuttleReservation>) => ({
  transportationID: 'CARPOOL',
  carSchedule: { ID: 's', ...more },
});

// Without a seat, the layer decides the wording. With one, the trips do: a cancelable drop-off is
// cancelled along with the code, while a booked pick-up that is not cancelable exceeds the limit.
// A schedule without trips reads as if there were no car.
test.each([
  ['no car', {}, 'Layer 3', /the reservation will be cancelled/],
  ['no car', {}, 'Layer 1.5', /QR Code, you cannot go/],
  ['a seat', car({ dropOff: true, dropOffCancelable: true }), '', /will also be canceled/],
  [
    'one trip too late',
    car({ pickUp: true, dropOff: true, dropOffCancelable: true }),
    '',
    /exceeded time limit/,
  ],
  ['a car without a trip', car({}), '', /the reservation will be cancelled/],
])('cancelling the code with %s %j %s says what goes with it', async (_, more, layer, shown) => {
  await openResult({ ...verdict, ...more }, layer);
  await press('Cancel QR Code');
  expect(screen.getByText(shown)).toBeVisible();
});

test('Indonesian has its own heading if the seat is cancelled with the code', async () => {
  // Calls the alert builder directly, since the title is the one thing compared here.
  const titleFor = (seat: Partial<ShuttleReservation>) =>
    cancelCodeAlert(seat, true, jest.fn()).title;
  await setLanguage('ID');
  expect(titleFor({ pickUp: true })).toBe('Pembatalan Mobil Antar Jemput');
  expect(titleFor({})).toBe('Apa Anda yakin ingin membatalkan kode QR?');
  // Other tests look for English texts, so the language is set back.
  await setLanguage('EN');
});

test('a refused cancellation shows the reason, and the code stays', async () => {
  const app = await openResult(verdict);
  await press('Cancel QR Code');
  await press('Yes');
  // The cancellation does not raise the global loading flag, unlike sagas marked `busy`.
  expect(app.getState().appReducer.isLoading).toBe(false);
  await app.reply('DELETE /ert/assessment/response/7', { status: 400, message: 'Too late.' });
  expect(screen.getByText('Too late.')).toBeVisible();
  await press('OK');
  // After the refusal the code is still there, and a second attempt is sent as usual.
  await press('Cancel QR Code');
  await press('Yes');
  await app.reply('DELETE /ert/assessment/response/7', good(null));
  expect(await screen.findByText('Your QR Code has been canceled.')).toBeVisible();
});

test('a code is not cancelled twice after a lost answer', async () => {
  const app = await openResult(verdict, 'Layer 3', TOMORROW);
  const cancel = async () => {
    await press('Cancel QR Code');
    await press('Yes');
  };
  await cancel();
  // The gateway's page says nothing about whether the deletion went through.
  await app.reply('DELETE /ert/assessment/response/7', '<html>', 504);
  await press('OK');
  await cancel();
  // The second attempt looks first and does not delete again. The 400 says that the day has no
  // assessment, which counts as cancelled.
  await app.reply(LOOK, { status: 400 });
  expect(await screen.findByText('Your QR Code has been canceled.')).toBeVisible();
});

// The clock moves to 07:00 on 6 March. The code for 5 March is then out of date and leaves for the
// dashboard, while the one for 6 March stays.
test.each([
  [TODAY, ['HealthDashboard']],
  [TOMORROW, []],
])('in the morning of 6 March, the code for %s leads to %j', async (date, visited) => {
  const app = await openResult(verdict, 'Layer 3', date);
  wakeAt(`${TOMORROW}T07:00`);
  expect(app.visited).toEqual(visited);
});

test('answers that were begun in the evening are sent for the chosen day', async () => {
  const app = startApp([selfAssessment]);
  app.show(<SelfAssessmentContainer route={{ params: { type: 0, date: TOMORROW } }} />);
  await app.reply('GET /ert/assessment/root', good([{ ...question, answers }]));
  await tap('Yes');
  wakeAt(`${TOMORROW}T07:00`);
  await press('Submit');
  // The chosen date is still 6 March, but by now that day is called "today".
  expect(app.bodies).toEqual([expect.objectContaining({ requestedDate: 'today' })]);
});

// The first flag says that there is a result to show, the second that the assessment is still
// open. A 400 means none and still calls back, while a 500 does not call back at all.
test.each([
  [good({ ...verdict, responseStatus: 'COMPLETE' }), [[true, false]]],
  [good(verdict), [[false, true]]],
  [good({ assessmentStatus: 'Not Allowed', responseStatus: 'PENDING' }), [[true, false]]],
  [{ status: 400 }, [[false, false]]],
  [{ status: 500 }, []],
])('the lookup answered by %j calls back %j', async (reply, calls) => {
  const app = startApp([selfAssessment]);
  const callBack = jest.fn();
  const data = { requestedDate: TODAY };
  app.dispatch(actions.getSelfAssessmentSubmittedData({ data, callBack }));
  await app.reply('GET /ert/assessment/myresponse', reply);
  expect(callBack.mock.calls).toEqual(calls);
});

test('without a connection, the code of today shows, also after a look at tomorrow', async () => {
  const app = startApp([selfAssessment]);
  const callBack = jest.fn();
  const known = { ...verdict, responseStatus: 'COMPLETE' } as const;
  // Looking up tomorrow stores `false` for that day alone, so today's code survives. The last
  // lookup finds neither a connection nor a code.
  const replies: [string, unknown][] = [
    [TODAY, good(known)],
    [TOMORROW, { status: 400 }],
    [TODAY, 'Bad gateway'],
    [TOMORROW, 'Bad gateway'],
  ];
  for (const [requestedDate, reply] of replies) {
    app.dispatch(actions.getSelfAssessmentSubmittedData({ data: { requestedDate }, callBack }));
    await app.reply('GET /ert/assessment/myresponse', reply);
  }
  // Three calls for four lookups: the last one ends in the error handling and not in the callback.
  expect(callBack.mock.calls).toEqual([
    [true, false],
    [false, false],
    [true, false],
  ]);
});

test('the dashboard opens before a refused assessment is cancelled, and reloads afterwards', async () => {
  const app = await openResult({ ...verdict, assessmentStatus: 'Not Allowed' });
  const look = jest.fn();
  const stop = onReloadShown(look);
  await press('Cancel Assessment');
  await press('Yes');
  // The user is taken away at once, while the deletion is still unanswered.
  expect(app.visited).toEqual(['HealthDashboard']);
  // A reload at this point could still bring back the assessment that is being deleted, so it has
  // to wait for the reply.
  expect(look).not.toHaveBeenCalled();
  await app.reply('DELETE /ert/assessment/response/7', good(null));
  expect(look).toHaveBeenCalled();
  stop();
});
