/*
 * Runs the feature inside a started app and plays the backend by answering its requests. The tests
 * check which units each layer sees, that a failed structure request leaves the support teams
 * usable, and how members are contacted. `openTeams` is the common start, and the name of a unit
 * or member doubles as its id, so the expected values can be read off the fixtures.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { links } from '@/platform/links';
import { press, startApp } from '@/main/testing';

import { meetTheTeam } from '.';

const ok = { status: 200 };
const person = (id: string) => ({ id, name: id, email: `${id}@a`, mobilePhone: '0812/021 5' });
/**
 * Every unit has the same two members, so the tests tell units apart by name and head. Radio is
 * the one without a head.
 */
const unit = (name: string, head?: object) => ({
  id: name,
  name,
  head,
  members: [person('Ayu'), person('Bayu')],
});
const structure = {
  directorate: unit('Network', person('Bambang')),
  division: unit('Planning', person('Dimas')),
  department: unit('Radio'),
};

/**
 * Opens the page and answers its two requests, the structure first and then the support teams. For
 * Layer 0 nothing is answered, because the page leaves out both cards. `reply` replaces only the
 * answer about the structure.
 */
async function openTeams(layer: string, reply: object = { ...ok, data: structure }) {
  const app = startApp([meetTheTeam], { accessToken: 'first', id: 'me', layer });
  await app.open({ name: 'MeetTheTeamContainer' });
  if (layer !== 'Layer 0') {
    await app.reply('GET /user/mystructureteam', reply);
    const members = [{ id: 'Siti', name: 'Siti', phones: '0812/021 5', showPhone: true }];
    await app.reply('GET /user/mysupportteam', { ...ok, data: [{ id: 't', name: 'IT', members }] });
  }
  return app;
}

test.each([
  ['Layer 0', []],
  ['Layer 1', ['IT']],
  ['Layer 2', ['Network', 'Planning', 'IT']],
  ['Layer 3', ['Network', 'Planning', 'Radio', 'IT']],
  ['Layer 4', ['Radio', 'IT']],
])('%s sees %j', async (layer, seen) => {
  await openTeams(layer);
  // Filters a fixed list, so `seen` has to name the teams in this same order.
  const shown = ['Network', 'Planning', 'Radio', 'IT'].filter((name) => screen.queryByText(name));
  expect(shown).toEqual(seen);
});

test('users without a unit still see the support teams', async () => {
  await openTeams('Layer 4', { status: 400 });
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByText('An error has occurred')).toBeNull();
  expect(screen.getByText('IT')).toBeVisible();
});

// The contact is reported before a number is chosen, so the cancelled attempt counts too and two
// equal bodies are expected. The stored "0812/021 5" is offered as "0812" and "021 5", and the
// space is gone from the address that is opened.
test('asks which number to call, and records the contact either way', async () => {
  const app = await openTeams('Layer 4');
  fireEvent.press(screen.getByText('IT'));
  await press('Phone Siti');
  await press('Cancel');
  expect(links.open).not.toHaveBeenCalled();
  await press('Phone Siti');
  expect(screen.getByText('Choose the number you want to Call:')).toBeVisible();
  fireEvent.press(screen.getByRole('radio', { name: '021 5' }));
  await press('Call');
  expect(links.open).toHaveBeenCalledWith('tel:0215');
  const contact = { teamId: 't', teamMemberId: 'Siti', channel: 'PHONE' };
  expect(app.bodies).toEqual([contact, contact]);
});

test('the members of a unit can be written to', async () => {
  await openTeams('Layer 3');
  fireEvent.press(screen.getByText('Planning'));
  expect(await screen.findByText('Head Of Division')).toBeVisible();
  await press('E-mail Dimas');
  expect(links.open).toHaveBeenCalledWith('mailto:Dimas@a');
});

test('the members of a unit without a head are only listed by name', async () => {
  await openTeams('Layer 4');
  fireEvent.press(screen.getByText('Radio'));
  expect(await screen.findByText('Bayu')).toBeVisible();
  expect(screen.queryByRole('button', { name: /Bayu/ })).toBeNull();
});
