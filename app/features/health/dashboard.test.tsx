/*
 * Runs the dashboard as a whole against scripted server replies. A test opens the screen for a
 * chosen mode and user, answers the requests one at a time, and then checks the visible text, the
 * visited routes or the bodies sent. Replies drive the order of events, so a check placed between
 * two of them describes a dashboard that is still partly loading. Throughout, a 400 stands for
 * "there is no record", while a 500 or 503 is a failure. One test calls tabsFor directly and
 * renders nothing.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { setClock } from '@/core/clock';
import { reloadShown } from '@/core/loading/data-version';
import type { Tokens } from '@/core/session/session-actions';
import { familyMembers } from '@/features/family-members';
import { officeReservation } from '@/features/office-reservation';
import { selfAssessment } from '@/features/self-assessment';
import { startApp } from '@/main/testing';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import { setErtType } from '@/today/actions';
import { locationSelector } from '@/today/selectors';
import { wakeAt } from '@/today/testing';

import { health } from '.';
import HealthDashboardContainer from './screens/HealthDashboardContainer';
import { tabsFor } from './tabs';

const ayu: Tokens = { accessToken: 'first', userType: 'AzureUser', name: 'Ayu Lestari' };
/**
 * Called with undefined it makes a successful reply without data, which differs from a 400.
 */
const good = (data: unknown) => ({ status: 200, data });

/** Opens the dashboard with a known mode, as after home. */
async function openDashboard(healthAssessment: boolean, more: Tokens = {}) {
  // The fields in more come last and win: userType 'ExternalUser' replaces 'AzureUser', while the
  // token and the name stay.
  const features = [health, familyMembers, officeReservation, selfAssessment];
  const app = startApp(features, { ...ayu, ...more });
  // The mode must be in the store before the screen is shown. With true the tests answer the
  // health request, with false the one for the working status.
  app.dispatch(setErtType({ healthAssessment }));
  app.show(<HealthDashboardContainer />);
  // Lets pending promises and effects finish, so the first requests are out before a test replies
  // to them.
  await act(async () => undefined);
  return app;
}

/**
 * Fails if there is no such button or more than one, so a press also checks what is on the screen.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const settle = () => act(async () => undefined);

test("shows neither question nor answer until today's status has loaded, and offers a retry", async () => {
  const app = await openDashboard(true);
  // Run before and after the failures, since neither loading nor an error may look like an answer.
  const isUnknown = () => {
    expect(screen.queryByText(/Thank you for reporting/)).toBeNull();
    expect(screen.queryByText('How are you today?')).toBeNull();
  };
  isUnknown();
  await app.reply('GET /ert/emergency/status', { status: 503 });
  await app.reply('GET /ert/health/myhealth', { status: 503 });
  isUnknown();
  press(/try again|retry/i);
  // The same button reloads the emergency, which has no card before it is known.
  await app.reply('GET /ert/emergency/status', good('true'));
  // Only now are both the emergency and the health known, after one press on the retry button.
  await app.reply('GET /ert/health/myhealth', good({ healthStatus: 'GOOD' }));
  expect(screen.getByText(/Thank you for reporting/)).toBeVisible();
});

// Follows dailyStep in call tree mode with allowed vaccines. A mandatory mood without a moodType
// leads to the mood screen first; with 'SAD' chosen the user goes straight on. A mood that is
// missing or fails to load does not hold anyone back. The two answers are written with different
// apostrophes, and the names must match them exactly.
test.each([
  ['a user who is well', good({}), "I'm good", 'HealthSubmission'],
  ['a user who is not', good({}), 'I’m not well', 'UnwellQuestionnaire'],
  [
    'a user who must choose a mood',
    good({ mandatory: true }),
    "I'm good",
    'MoodSubmissionContainer',
  ],
  [
    'a user who has chosen one',
    good({ mandatory: true, moodType: 'SAD' }),
    "I'm good",
    'HealthSubmission',
  ],
  ['a user without a mood record', good(undefined), "I'm good", 'HealthSubmission'],
  ['a user whose mood does not load', { status: 500 }, "I'm good", 'HealthSubmission'],
])('%s goes on', async (_, mood, answer, route) => {
  const app = await openDashboard(true);
  // The 400 means that the user has not answered today, which brings up the question.
  await app.reply('GET /ert/health/myhealth', { status: 400 });
  await app.reply('GET /family/myFamily/vaccine-status', good({ allowed: true }));
  await app.reply('GET /cms/mood/mymood', mood);
  press(answer);
  expect(app.visited).toEqual([route]);
});

// These three replies differ, but in each the vaccines are known and not allowed, so dailyStep
// returns 'vaccines'.
test.each([
  ['old', good({ allowed: false })],
  ['no', good(undefined)],
  ['refused', { status: 400 }],
])('%s vaccine records come before the daily answer', async (_, vaccines) => {
  const app = await openDashboard(true);
  await app.reply('GET /ert/health/myhealth', good(undefined));
  // The mandatory mood would also stop the user. It is there to show that the vaccines are checked
  // before it.
  await app.reply('GET /cms/mood/mymood', good({ mandatory: true }));
  // The question waits for the vaccine reply, because the next step could not be chosen without
  // it.
  expect(screen.queryByText('How are you today?')).toBeNull();
  await app.reply('GET /family/myFamily/vaccine-status', vaccines);
  press("I'm good");
  // The answer leads to no screen. The user first gets a prompt on the dashboard, and its button
  // does the navigation.
  expect(app.visited).toEqual([]);
  press('Go to Family Member');
  expect(app.visited).toEqual(['FamilyMemberContainer']);
});

// Three things can go wrong in a check-in: the permission, switching on the location, and reading
// the position. The first two stop it, and only the first shows a warning. A position that cannot
// be read does not stop it.
test.each([
  ['goes on while the position is on its way', 'granted', undefined, ['HealthSubmission'], false],
  ['stops without the permission', 'denied', undefined, [], true],
  ['stops quietly while the phone locates nothing', 'granted', 'refused', [], false],
] as const)('the check-in %s', async (_, permission, problem, visited, isWarned) => {
  const app = await openDashboard(false);
  await app.reply('GET /ert/working-status', { status: 400 });
  await app.reply('GET /cms/mood/mymood', good({}));
  jest.mocked(permissions.request).mockResolvedValueOnce(permission);
  jest
    .mocked(geolocation.switchOn)
    .mockResolvedValueOnce(problem ? { problem } : { value: undefined });
  // Queued only for the row that gets as far as reading the position. In the others nothing would
  // take the value, and it could stay queued for a later test.
  if (visited.length > 0)
    jest.mocked(geolocation.position).mockResolvedValueOnce({ problem: 'unavailable' });
  press('Check-In');
  // The check-in waits for mocked promises rather than for a reply, so they have to be settled
  // here.
  await settle();
  expect(app.visited).toEqual(visited);
  expect(screen.queryByText(/allow location permission/) !== null).toBe(isWarned);
  const position = locationSelector(app.getState());
  // The failed reading is stored as the string '0.0'. In the rows that stop, the position is still
  // the number -6.2.
  expect(position.latitude).toBe(visited.length > 0 ? '0.0' : -6.2);
});

// Each row gives a record, the texts that must appear and those that must not. A plain string has
// to match the whole text, so 'Not Scanned' on the screen does not break the check that 'Scanned'
// is missing. SABBATICAL stands for a status the app does not know: it shows a dash and no notes.
test.each([
  [{ status: 'WFO', isScanned: false }, ['Not Scanned', 'Scan QR'], ['Scanned']],
  [{ status: 'WFRO', isScanned: true }, ['Scanned', /Direct Leader/], ['Scan QR']],
  [{ status: 'SICK' }, ['On Leave', /success factors/], ['QR Code :']],
  [{ status: 'MOBILE' }, [/Business Trip/, /Direct Leader/], [/success factors/]],
  [{ status: 'SABBATICAL' }, [' - '], [/Regional/, /Direct Leader/]],
])('shows %j', async (status, shown, missing) => {
  const app = await openDashboard(false);
  await app.reply('GET /ert/working-status', good({ validDate: '2026-03-05', ...status }));
  expect(screen.getByText('05 March 2026')).toBeVisible();
  // The usual normalizer trims the text, and then ' - ' would lose the spaces that are part of the
  // check.
  const options = { normalizer: (text: string) => text };
  shown.forEach((text) => expect(screen.getByText(text, options)).toBeVisible());
  missing.forEach((text) => expect(screen.queryByText(text)).toBeNull());
});

test("yesterday's status is no longer shown today", async () => {
  // Set before the dashboard opens, so that the answer belongs to 5 March.
  setClock('2026-03-05T17:00');
  const app = await openDashboard(true);
  await app.reply('GET /ert/health/myhealth', good({ healthStatus: 'GOOD' }));
  wakeAt('2026-03-05T20:00');
  expect(screen.getByText(/Thank you for reporting/)).toBeVisible();
  // Waking at 20:00 on the same day changed nothing. At 07:00 on the next day the old answer goes
  // at once, before the server has replied.
  wakeAt('2026-03-06T07:00');
  expect(screen.queryByText(/Thank you for reporting/)).toBeNull();
  await app.reply('GET /ert/health/myhealth', { status: 400 });
  expect(screen.queryByText(/Thank you for reporting/)).toBeNull();
});

// Follows one report from loading to sending, with a failure at both ends. The card stays away
// while it is unknown whether the user has reported, and a failed submission keeps the form filled
// so that it can be sent again.
test('an emergency is reported once, with what is needed', async () => {
  // The card then asks the user to turn on GPS.
  jest.mocked(geolocation.position).mockResolvedValueOnce({ problem: 'unavailable' });
  const app = await openDashboard(true);
  await app.reply('GET /ert/emergency/status', good('true'));
  // The cards below today's card appear together, once all of these have loaded.
  await app.reply('GET /ert/health/myhealth', good({ healthStatus: 'GOOD' }));
  await app.reply('GET /cms/mood/mymood', good({}));
  await app.reply('GET /family/myFamily/lastupdate', good('2026-03-01'));
  await app.reply('GET /ert/emergency/myemergency', { status: 503 });
  expect(screen.queryByText(/any emergency situation/)).toBeNull();
  press(/try again|retry/i);
  // This time the reply says that there is no report, so the card may ask.
  await app.reply('GET /ert/emergency/myemergency', { status: 400 });
  // The description equals the code, so the test can find an option by its code. OTHERS is the
  // exception and appears as 'Other'.
  const option = (code: string) => ({ code, descriptionEN: code });
  const lists = {
    ERT_DISASTER: [option('FLOOD'), option('FIRE')],
    ERT_CONDITION: [option('YES_NEED_HELP')],
    ERT_NEED: [option('FOOD'), option('OTHERS'), option('BOAT')],
  };
  for (const [code, list] of Object.entries(lists))
    await app.reply(`GET /appvalue/${code}`, good(list));

  press('Yes');
  // The two rounds use the test IDs with LIST and HELP_LIST. Continuing without a choice takes the
  // first option, hence FLOOD and YES_NEED_HELP in the body below.
  for (const list of ['', 'HELP_']) {
    fireEvent.press(screen.getByTestId(`EMERGENCY_SITUATIONS_${list}LIST_DROPDOWN`));
    fireEvent.press(screen.getByTestId(`EMERGENCY_SITUATIONS_${list}LIST_CONTINUE`));
    press('Next');
  }
  const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  // The second press on FOOD removes it again. What remains is BOAT and OTHERS, in the order of
  // ticking and not of the list.
  ['BOAT', 'FOOD', 'Other', 'FOOD'].forEach(tick);
  // A function, so that the button is looked up afresh after each change of the text.
  const submit = () => screen.getByTestId('EMERGENCY_SITUATIONS_SAVE');
  fireEvent.changeText(screen.getByTestId('CHECK_BOX_BUTTON_INPUT'), '  ');
  // Spaces alone do not count as a description of the other need.
  expect(submit()).toBeDisabled();
  fireEvent.changeText(screen.getByTestId('CHECK_BOX_BUTTON_INPUT'), 'Candles ');

  fireEvent.press(submit());
  await app.reply('POST /ert/emergency', { status: 500 });
  press('OK');
  // The loader disappears a moment later.
  fireEvent.press(await screen.findByTestId('EMERGENCY_SITUATIONS_SAVE'));
  await app.reply('POST /ert/emergency', good(null));
  expect(await screen.findByText(/submitting your status/)).toBeVisible();
  // The failed attempt and the repeated one. The second body shows that nothing was lost in
  // between, and that 'Candles ' is sent with its trailing space.
  expect(app.bodies).toHaveLength(2);
  expect(app.bodies[1]).toEqual({
    hasEmergency: true,
    disasterCode: 'FLOOD',
    conditionCode: 'YES_NEED_HELP',
    needs: ['BOAT', 'OTHERS'],
    others: 'Candles ',
    latitude: '-6.2',
    longitude: '106.8',
  });

  // The next emergency has nothing to do with the last one.
  act(reloadShown);
  // After the reload the server knows of no report, so the question returns in place of the
  // thanks.
  await app.reply('GET /ert/emergency/myemergency', { status: 400 });
  expect(screen.getByText(/any emergency situation/)).toBeVisible();
});

// Both users are supervisors, so the role alone decides between the counts of everybody and those
// of the team.
test.each([
  ['the emergency team counts everybody', ['ROLE_USER', 'ERT_TEAM'], 'All'],
  ['a leader counts the team', ['ROLE_USER'], 'MyTeam'],
])('%s', async (_, role, whose) => {
  const app = await openDashboard(true, { userType: 'ExternalUser', role, isSupervisor: true });
  // The reply without a number for Unwell must end up as 0.
  const counts = { HealthSub: 3, HealthNotSub: 2, Healthy: 4, Unwell: undefined };
  // The figures need all four replies, because the saga saves the counts together.
  for (const [name, count] of Object.entries(counts))
    await app.reply(`GET /dashboard/${whose}${name}Count`, good(count));
  // The 5 is 3 submitted plus 2 not submitted; the healthy ones are not added.
  press('Total Team Members: 5');
  // Picks the texts that are a single digit, in the order of the tiles. The counts are rendered as
  // numbers, so they are compared with numbers.
  const figures = screen.getAllByText(/^\d$/).map(({ props }) => props.children);
  expect(figures).toEqual([3, 2, 4, 0]);
});

// A count of 0 is shown, while a reply without a count is stored as -1 and hides the card.
test.each([
  [{ memberReserved: 0 }, 1],
  [{}, 0],
])('the reserved days %j are told %i times', async (reserved, times) => {
  const app = await openDashboard(true, { isSupervisor: true });
  await app.reply('GET /ert/health/myhealth', good({ healthStatus: 'GOOD' }));
  await app.reply('GET /cms/mood/mymood', good({}));
  await app.reply('GET /family/myFamily/lastupdate', good('2026-03-01'));
  await app.reply('GET /ert/emergency/status', { status: 400 });
  await app.reply('GET /ert/covidtest/mytest', { status: 400 });
  // The antigen reply is in, yet its card waits for the reservation count, because these cards
  // appear together.
  expect(screen.queryByText(/Antigen/)).toBeNull();
  await app.reply('GET /ert/wforeservation/countsubordinate', good(reserved));
  expect(screen.queryAllByText('0 Reserved')).toHaveLength(times);
  // Shows that the cards have appeared, so a missing '0 Reserved' is not just a card that is still
  // loading.
  expect(screen.getByText(/Antigen/)).toBeVisible();
});

test.each([
  ['a 400', { status: 400 }],
  ['a reply without a record', good(null)],
])('%s says that there is no antigen test', async (_, reply) => {
  // For this type of user the card appears after a single reply, without the daily status that an
  // employee waits for.
  const app = await openDashboard(true, { userType: 'ExternalUser' });
  await app.reply('GET /ert/covidtest/mytest', reply);
  expect(screen.getByText(/Antigen/)).toHaveTextContent(/Not Yet/i);
});

test('an empty configuration is not shown as a failure', async () => {
  const app = await openDashboard(true);
  await app.reply('GET /ert/health/myhealth', good({ healthStatus: 'GOOD' }));
  await app.reply('GET /cms/mood/mymood', good(undefined));
  await app.reply('GET /family/myFamily/lastupdate', { status: 400 });
  await app.reply('GET /ert/emergency/status', good(undefined));
  // For the reservation days and the configuration the sagas save nothing when the reply has no
  // data. The page must still treat them as loaded.
  await app.reply('GET /ert/wfo/dashboard', good(undefined));
  await app.reply('GET /config', good(undefined));
  expect(screen.getByTestId('EMERGENCY_SITUATION_HELP_NUMBERS')).toBeVisible();
  expect(screen.queryByText(/WFO this month/)).toBeNull();
  expect(screen.queryByText('An error has occurred')).toBeNull();
});

// The reply lists the codes as 2, 3, 1, but contactsIn goes through its own list of codes, so 110
// comes before 112.
test('calls and links come from the configuration, in the order of their codes', async () => {
  const app = await openDashboard(true, { userType: 'ExternalUser' });
  await app.reply(
    'GET /config',
    good([
      { code: 'EmergencyNo2', value: '112' },
      { code: 'EmergencyNo3', value: '' },
      { code: 'EmergencyNo1', value: '110' },
    ]),
  );
  const numbers = screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
  expect(numbers).toEqual(['110', '112']);
  // Guests have no daily status.
  expect(app.sent.join()).not.toContain('/ert/health');
});

// Only a known missing answer blocks the assessment. While the health is still loading, the user
// may go on.
test.each([
  ['is not known', undefined, ['SelfAssessmentIntro']],
  ['has been told', good({ healthStatus: 'GOOD' }), ['SelfAssessmentIntro']],
  ['has not been told', { status: 400 }, []],
])("the assessment when today's health %s", async (_, reply, visited) => {
  const app = await openDashboard(true);
  if (reply) await app.reply('GET /ert/health/myhealth', reply);
  // The \s accepts a line break as well as a space between the words.
  press(/^WFO\sAssessment/);
  expect(app.visited).toEqual(visited);
  const warning = screen.queryByText('Please submit your health condition first.');
  // The warning and the navigation exclude each other, so one follows from the other.
  expect(warning !== null).toBe(visited.length === 0);
});

const reports = ['GRAPHIC', 'DIRECTORATE', 'GROUP_HEAD'];

// Being in the emergency team opens the three reports even for Layer 4. Without that role the
// layer decides: 1.5 sees three, 2 sees two, and 1.7 sees none although it lies between them.
test.each([
  ['Layer 4', ['ERT_TEAM'], reports],
  ['Layer 1.5', [], reports],
  ['Layer 1.7', [], []],
  ['Layer 2', [], ['GRAPHIC', 'DIRECTORATE']],
  ['Layer 4', [], []],
])('%s with %j sees the reports %j', (layer, role, more) => {
  const tabs = tabsFor({ layer, role }, false, true);
  expect(tabs.more).toEqual(more);
  // The MORE tab appears only if there is a report to put in it.
  const main = ['CALLTREE', 'SELF_ASSESSMENT', 'QR_CODE', ...(more.length > 0 ? ['MORE'] : [])];
  expect(tabs.main).toEqual(main);
});

// A finished assessment opens its screen even when the result is 'Not Allowed'. One that is
// pending gives no code although its status is 'Allowed', just like a day without an assessment.
test.each([
  ['a finished assessment', good({ assessmentStatus: 'Not Allowed' }), ['SelfAssessment']],
  ['a pending one', good({ assessmentStatus: 'Allowed', responseStatus: 'PENDING' }), []],
  ['none', { status: 400 }, []],
])('the code for the office after %s', async (_, reply, visited) => {
  const app = await openDashboard(true);
  press('QR Code');
  // The reply comes after the press, so the test covers a user who has to wait for the answer.
  await app.reply('GET /ert/assessment/myresponse?requestedDate=today', reply);
  expect(app.visited).toEqual(visited);
  expect(screen.queryByText('No QR generated for today.') !== null).toBe(visited.length === 0);
});
