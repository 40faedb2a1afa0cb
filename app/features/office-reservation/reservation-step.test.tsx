/*
 * Plays the step that settles an office place before the assessment of a day, with scripted
 * backend answers. `openStep` sets the clock, shows the screen and answers its first requests; the
 * tests then deliver the floors, press buttons and let the weekly limit pass with `goOn`.
 * `app.bodies` shows what was sent to reserve a place, and `app.visited` where the user went.
 */
import { screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { press, startApp } from '@/main/testing';
import { wakeAt } from '@/today/testing';

import { officeReservation } from '.';
import SelfAssessmentWFOReservationContainer from './screens/SelfAssessmentWFOReservationContainer';

const good = (data: unknown) => ({ status: 200, data });
const floors = ['5', '6', '7'].map((floorName) => ({ id: `f${floorName}`, floorName }));
/**
 * `on('6')` gives the floor id "f6", which matches an entry of `floors`; `on('9')` gives one that
 * is not on offer.
 */
const on = (floorName: string) => ({
  ...{ buildingId: 't', buildingName: 'Tower', floorId: `f${floorName}`, floorName },
});
const reserved = (...reservations: object[]) => good([{ groupDate: '2026-04-01', reservations }]);
const ADD = 'POST /ert/wforeservation/whitelistuser';

/** Opens the step for tomorrow, in the evening. */
async function openStep(day: object, usual: object) {
  setClock('2026-03-31T21:00');
  const app = startApp([officeReservation], { accessToken: 'first', layer: 'Layer 2' });
  const params = { type: 1, selectedWFOType: '2026-04-01' };
  app.show(<SelfAssessmentWFOReservationContainer route={{ params }} />);
  const path = 'GET /ert/wforeservation?confirmed=true&startDate=2026-04-01&endDate=2026-04-01';
  // This reply has to come first: the form is mounted once the reservations are settled, and the
  // form is what asks for the usual floor and the offices.
  await app.reply(path, day);
  await app.reply('GET /user/myFloor', good(usual));
  await app.reply('GET /ert/building', good([{ id: 't', name: 'Tower' }]));
  return app;
}

/**
 * Kept out of `openStep` because floors are requested for a known office, and in one test the user
 * has yet to choose it.
 */
const loadFloors = (app: ReturnType<typeof startApp>) =>
  app.reply('GET /ert/floor?buildingId=t&floorStatus=true&selectedDate=2026-04-01', good(floors));

const goOn = (app: ReturnType<typeof startApp>) =>
  app.reply('GET /ert/wforeservation/check-limit', good({ weeklyLimitExceed: false }));

test('a day counts as not reserved if the reservations fail to load', async () => {
  const app = await openStep({ status: 500 }, on('5'));
  await loadFloors(app);
  expect(screen.getByText("You don't have a reservation for the selected date")).toBeVisible();
});

test('a reserved day is confirmed as it is, whatever the usual floor', async () => {
  const app = await openStep(reserved({ id: 'r', status: 'APPROVED', ...on('6') }), on('5'));
  await loadFloors(app);
  expect(screen.getByText('Floor 6')).toBeVisible();
  await press('Confirm');
  // Pressing the button does not move on by itself; the answer to the limit check does.
  expect(app.visited).toEqual([]);
  await goOn(app);
  expect(app.visited).toEqual(['SelfAssessment']);
  // The floor is unchanged, so nothing is reserved again.
  expect(app.bodies).toEqual([]);
});

test('a reserved day moves to another floor', async () => {
  // The usual record is empty here, so the place shown comes from the reservation. "Continue"
  // without picking a row then takes "f5", the first floor of the list.
  const app = await openStep(reserved({ id: 'r', status: 'APPROVED', ...on('9') }), {});
  await loadFloors(app);
  await press(/^Select Floor/);
  await press('Continue');
  await press('Update Reservation');
  await goOn(app);
  expect(app.bodies).toEqual([{ floorId: 'f5', date: '2026-04-01' }]);
  await app.reply(ADD, good(null));
  expect(await screen.findByText('Updated Successfully')).toBeVisible();
  expect(app.visited).toEqual(['SelfAssessment']);
});

test('without a reservation the usual floor is offered, and reserved for the chosen day', async () => {
  const app = await openStep(reserved(), on('5'));
  await loadFloors(app);
  // The clock passes midnight while the form is open. The body must still name 2026-04-01; a date
  // worked out as "tomorrow" at this point would be 2026-04-02.
  wakeAt('2026-04-01T07:00');
  await press('Make a Reservation');
  await goOn(app);
  expect(app.bodies).toEqual([{ floorId: 'f5', date: '2026-04-01' }]);
  await app.reply(ADD, { status: 400 });
  expect(await screen.findByText('Reservation Creation Failed')).toBeVisible();
  expect(app.visited).toEqual(['HealthDashboard']);
});

test('without a reservation and a usual floor, the user chooses both', async () => {
  // A floor id without the names and the building is not enough to offer a usual place, so both
  // fields start empty.
  const app = await openStep(reserved(), { floorId: 'f5' });
  expect(screen.getByRole('button', { name: 'Make a Reservation' })).toBeDisabled();
  await press(/^Select Office/);
  await press('Continue');
  // An office alone does not enable the button; a floor is needed too.
  expect(screen.getByRole('button', { name: 'Make a Reservation' })).toBeDisabled();
  await loadFloors(app);
  await press(/^Select Floor/);
  await press('Continue');
  expect(screen.getByRole('button', { name: 'Make a Reservation' })).toBeEnabled();
});
