/*
 * Plays the reservation feature inside the app harness and checks what the user gets to see after
 * given backend answers. Each test starts an app with `startApp`, shows a screen or dispatches an
 * action, and where requests are involved feeds the replies through `app.reply`, by method and
 * path. The results are read from the screen, from spies and callbacks, and from what the app has
 * sent or visited.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { saveProfile } from '@/core/session/session-actions';
import { press, startApp } from '@/main/testing';
import { feedback } from '@/platform/feedback';

import { officeReservation } from '.';
import * as actions from './actions';
import { ReservationRequestRow } from './components/ReservationRequestRow';
import WFOReservationResultsContainer from './screens/WFOReservationResultsContainer';
import type { Reservation, ResultsType } from './types';

// An id counts for the survey if it reads as a number above zero: "00123" becomes 123, while "0",
// "K12" and a missing id tell it nothing. After ALL_TIMEOUT nothing is told either, even with the
// usable id "7".
test.each<[ResultsType, string | undefined, number | undefined]>([
  ['ALL_APPROVED', '00123', 123],
  ['ALL_NEED_APPROVAL', '7', 7],
  ['ALL_APPROVED', '0', undefined],
  ['ALL_APPROVED', 'K12', undefined],
  ['ALL_APPROVED', undefined, undefined],
  ['ALL_TIMEOUT', '7', undefined],
])('after %s employee %s is known to the survey as %s', (type, employeeId, number) => {
  const setParameters = jest.spyOn(feedback, 'setParameters');
  const app = startApp([officeReservation]);
  app.dispatch(saveProfile({ id: 'nurul', employeeId }));
  app.show(<WFOReservationResultsContainer route={{ params: { type, timedOut: [] } }} />);
  const told = { WFOReservationSuccess: true, Employee_ID: number };
  // The whole list of calls is compared, so telling the survey twice would fail as well.
  expect(setParameters.mock.calls).toEqual(number ? [[told]] : []);
  setParameters.mockRestore();
});

// The first value is `hasChanged`. It changes the wording and nothing else: the path and the body
// are the same in all four cases.
test.each([
  [false, { status: 200 }, 'Your reservation is successful'],
  [true, { status: 200 }, 'Updated Successfully'],
  [false, { status: 400 }, 'Reservation Creation Failed'],
  [true, { status: 400 }, 'Reservation Update Failed'],
])('a day reserved in one step (moved: %s), answered with %j: %s', async (...given) => {
  const [hasChanged, reply, told] = given;
  const app = startApp([officeReservation]);
  app.show(<></>);
  const callback = jest.fn();
  const day = { floorId: 'f', date: '2026-03-06' };
  app.dispatch(actions.requestToAddAndConfirmReservation({ ...day, hasChanged, callback }));
  await app.reply('POST /ert/wforeservation/whitelistuser', reply);
  // `hasChanged` and `callback` are for the app itself and must not end up in the request body.
  expect(app.bodies).toEqual([day]);
  expect(await screen.findByText(told)).toBeVisible();
  // With status 400 the callback stays silent, so the caller does not go on as if the day were
  // reserved; the user lands on the dashboard instead.
  expect(callback).toHaveBeenCalledTimes(reply.status === 200 ? 1 : 0);
  expect(app.visited).toEqual(reply.status === 200 ? [] : ['HealthDashboard']);
});

test.each([
  [{ isSupervisor: true }, 1],
  [{ isSupervisor: false }, 0],
])('with %j the list asks %d times for the requests of a team', async (person, count) => {
  const app = startApp([officeReservation], { accessToken: 'first', ...person });
  await app.open({ name: 'WFOReservationContainer' });
  await app.reply('GET /ert/wforeservation?confirmed=true', { status: 200, data: [] });
  expect(screen.getByText(/You don't have WFO schedule yet/)).toBeVisible();
  expect(screen.queryByText('Your WFO Schedule')).toBeNull();
  expect(screen.queryAllByRole('button', { name: 'Reservation Request' })).toHaveLength(count);
  // The space at the end closes the query: a line with a further parameter after `confirmed=true`
  // would not be counted.
  const asked = 'GET /ert/wforeservation/myapproval?status=NEEDAPPROVAL&pageNo=1&confirmed=true ';
  expect(app.sent.filter((line) => line.startsWith(asked))).toHaveLength(count);
});

test('the time of a decision is read with its zone', () => {
  // 23:30 at UTC-12 is 11:30 UTC on the next day. Reading the text without its zone would give
  // 2022-01-05.
  const approvedDatetime = '2022-01-05 23:30:00.123456 -1200';
  const reservation = { id: 'r', status: 'APPROVED', approvedDatetime } as Reservation;
  startApp([]).show(<ReservationRequestRow reservation={reservation} onPress={jest.fn()} />);
  expect(screen.getByText('2022-01-06')).toBeVisible();
});

test('a request that was decided elsewhere leaves the list when the leader decides it', async () => {
  const app = startApp([officeReservation]);
  await app.open({ name: 'WFOReservationRequestContainer' });
  const waiting = 'GET /ert/wforeservation/myapproval?status=NEEDAPPROVAL';
  const asked = { id: 'r', userId: 'putri', name: 'Putri', floorId: 'f', status: 'NEEDAPPROVAL' };
  const day = { groupDate: '2026-03-13', reservations: [{ ...asked, date: '2026-03-13' }] };
  await app.reply(waiting, { status: 200, data: [day] });
  await press('Putri');
  await app.reply('GET /ert/floor/f', { status: 200, data: { id: 'f', floorName: '5' } });
  await press('Approve');
  // The refused approval leads to a message and then a reload. The same path as at the start is
  // therefore answered a second time below, now without the row; without that reload Putri would
  // stay in the list.
  await app.reply('POST /ert/wforeservation/r/approve', { status: 400 });
  await press('OK');
  await app.reply(waiting, { status: 200, data: [] });
  await waitFor(() => expect(screen.queryByText('Putri')).toBeNull());
});
