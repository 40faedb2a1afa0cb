/*
 * Checks the feature at two levels. The first tests call the draft functions directly on a stored
 * record; the others start the app with this feature, answer its requests one by one and look at
 * the screen, the store or the requests sent. Since each answer is given by hand, the order of the
 * replies is part of a test, and a different status at the same step leads to a different outcome.
 */
import { act, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { navigationRef, pushTo } from '@/core/navigation/navigation';
import { press, startApp } from '@/main/testing';
import { photo } from '@/platform/files/fake';

import { familyCovid } from '.';
import { addDetailedCondition, changeToNegative, setDetailedConditionList } from './actions';
import { bodyOf, draftOf, type CovidDraft } from './covid-draft';
import DetailedConditionsContainer from './screens/DetailedConditionsContainer';
import type { FamilyCovidRecord } from './types';

const good = (data?: unknown) => ({ status: 200, data });
/**
 * Uses the code as the description in both languages, so tests can look for the code on the
 * screen.
 */
const value = (code: string, orderNo = 1) => ({
  code,
  descriptionEN: code,
  descriptionID: code,
  orderNo,
});
const relationship = (id: string, more = {}) => ({
  id,
  title: id,
  seqNo: 1,
  hasFreeText: false,
  hasTracingFeature: false,
  ...more,
});
/**
 * One relationship for each kind: plain, with tracing, and with free text.
 */
const choices = {
  relationships: [
    relationship('child'),
    relationship('self', { hasTracingFeature: true }),
    relationship('other', { hasFreeText: true }),
  ],
  conditions: [value('HOME')],
  swabTypes: [value('PCR')],
};
const felt = (dateSymptoms: string, code = 'FEVER') => ({
  dateSymptoms,
  symptoms: [{ code, symptom: code }],
});
/**
 * A complete case with tracing. Its first contact has two parts and its second has one, which
 * covers both ways of building a name.
 */
const record: FamilyCovidRecord = {
  id: '7',
  relationshipId: 'self',
  relationshipDetail: {
    id: 'self',
    lastDateWFO: '2026-03-01',
    contactTracing: [{ value1: 'Ayu', value2: 'Finance' }, { value1: 'Budi' }],
  },
  fullName: 'Dimas',
  address: 'Jakarta',
  currentCondition: 'HOME',
  swabTestType: 'PCR',
  swabTestDate: '2026-03-02',
  detailConditions: [felt('2026-03-02')],
};

// Fixes today to a day after the dates in the record, so results do not depend on when the tests
// run.
beforeEach(() => setClock('2026-03-05T09:00'));

test('a stored case is sent back unchanged, with each contact as one text', () => {
  // The id is taken out because bodyOf does not return it; the save action receives it separately.
  const { id, ...body } = record;
  const contactTracing = [{ value1: 'Ayu, Finance' }, { value1: 'Budi' }];
  expect(bodyOf(draftOf(choices, record), record.detailConditions, true)).toEqual({
    ...body,
    relationshipDetail: { ...body.relationshipDetail, contactTracing },
  });
});

const [child, , other] = choices.relationships;

// Each row changes the complete stored case, whose relationship has tracing. Without its date or
// contacts that case cannot be sent, but the plain relationship needs neither. For the one with
// free text, "Aunt" passes while "Aunt 2" fails on the pattern.
test.each<[Partial<CovidDraft>, boolean]>([
  [{}, true],
  [{ fullName: ' ' }, false],
  [{ address: ' ' }, false],
  [{ swabTestDate: '' }, false],
  [{ lastDateWFO: '' }, false],
  [{ contacts: [] }, false],
  [{ contacts: [{ key: 0, name: ' ' }] }, false],
  [{ contacts: [], lastDateWFO: '', relationship: child }, true],
  [{ relationship: other, relationshipText: 'Aunt' }, true],
  [{ relationship: other, relationshipText: ' ' }, false],
  [{ relationship: other, relationshipText: 'Aunt 2' }, false],
])('with %j it can be sent: %p', (change, isComplete) => {
  const draft = { ...draftOf(choices, record), ...change };
  expect(bodyOf(draft, record.detailConditions, true) !== undefined).toBe(isComplete);
  // Whatever the row changes, an empty list of conditions is enough to stop the form.
  expect(bodyOf(draft, [], true)).toBeUndefined();
});

test('symptoms are sorted by day, and on the same day in the order in which they were added', async () => {
  const app = startApp([familyCovid]);
  // A and B share a day and C, added last, is a day earlier, so the expected order C, A, B shows
  // both the sorting and the kept order within a day.
  await app.dispatch(
    setDetailedConditionList([felt('2026-03-02', 'A')]),
    addDetailedCondition(felt('2026-03-02', 'B')),
    addDetailedCondition(felt('2026-03-01', 'C')),
  );
  app.show(<DetailedConditionsContainer />);
  await app.reply('GET /appvalue/COVID_SYMPTOM', good(['A', 'B', 'C'].map((code) => value(code))));
  const shown = screen.getAllByText(/^[ABC]$/).map(({ props }) => props.children);
  expect(shown).toEqual(['C', 'A', 'B']);
});

/**
 * Opens the stored case above the detailed-conditions screen, so that there is something to go
 * back to. The replies stop short of the photo request, which each test answers in its own way.
 */
async function openCase() {
  const app = startApp([familyCovid]);
  await app.open(
    { name: 'DetailedConditionsContainer' },
    { name: 'FamilyCovidInformation', params: { familyCovidInformation: { id: '7' } } },
  );
  await app.reply('GET /familyCovidInfo/relationship', good(choices.relationships));
  await app.reply('GET /appvalue/COVID_CONDITION', good(choices.conditions));
  await app.reply('GET /appvalue/SWAB_TYPE', good(choices.swabTypes));
  await app.reply('GET /familyCovidInfo/myFamily/7', good(record));
  return app;
}

// Every other answer is complete, so the state of the update button shows whether a stored photo
// was found.
test.each([
  ['PNG', 200, true],
  ['Not found', 404, false],
])('when the photo is answered by "%s", %i, there is one: %p', async (body, status, isThere) => {
  const app = await openCase();
  await app.reply('GET /familyCovidInfo/swab/7/positive', body, status);
  const update = await screen.findByRole('button', { name: 'Update' });
  if (isThere) expect(update).toBeEnabled();
  else expect(update).toBeDisabled();
  // Public, so without a token.
  expect(app.sent).toContain('GET /appvalue/SWAB_TYPE');
});

test('a photo that was removed although no answer came is gone', async () => {
  const app = await openCase();
  await app.reply('GET /familyCovidInfo/swab/7/positive', 'PNG');
  await press('Remove Image');
  await press('Yes');
  // The 504 leaves open whether the deletion took place. The photo is then requested again, and
  // the 404 settles that it is gone, so the upload box appears.
  await app.reply('DELETE /familyCovidInfo/swab/7/positive', '<html>', 504);
  await press('OK');
  await app.reply('GET /familyCovidInfo/swab/7/positive', 'Not found', 404);
  expect(await screen.findByRole('button', { name: /^Upload Swab Test/ })).toBeVisible();
});

test('if it is unknown whether there is a photo, the user has to choose one', async () => {
  const app = await openCase();
  // Unlike a 404, a 502 does not say whether there is a photo. The button stays disabled until a
  // photo is picked.
  await app.reply('GET /familyCovidInfo/swab/7/positive', 'Bad gateway', 502);
  expect(await screen.findByRole('button', { name: 'Update' })).toBeDisabled();
  await act(() => press(/^Upload Swab Test/));
  expect(await screen.findByRole('button', { name: 'Update' })).toBeEnabled();
});

test('after a refused photo only the photo is sent again, unless the case was changed', async () => {
  const app = await openCase();
  await app.reply('GET /familyCovidInfo/swab/7/positive', 'Not found', 404);
  await act(() => press(/^Upload Swab Test/));
  await press('Update');
  // The case itself fails here, so nothing has arrived and the next attempt sends it again.
  await app.reply('PUT /familyCovidInfo/myFamily/7', 'Bad gateway', 500);
  expect(await screen.findByText('No answer came…')).toBeVisible();
  await press('OK');

  await press('Update');
  await app.reply('PUT /familyCovidInfo/myFamily/7', good({ id: '7' }));
  // Now the case is stored and only its photo is refused. The form stays open, and the next press
  // goes straight to the photo.
  await app.reply('POST /familyCovidInfo/swab/7/positive', { status: 413, message: 'Too large.' });
  expect(await screen.findByText(/except the photo.* Too large\./)).toBeVisible();
  await press('Close');

  await press('Update');
  await app.reply('POST /familyCovidInfo/swab/7/positive', good());
  expect(await screen.findByText('Update Successfully')).toBeVisible();
  // The form is gone, whatever becomes of the alert.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  // One for the failed attempt and one for the successful one; the third press added none.
  expect(app.sent.filter((line) => line.startsWith('PUT'))).toHaveLength(2);
});

test('leaving a form with input asks first', async () => {
  const app = await openCase();
  await app.reply('GET /familyCovidInfo/swab/7/positive', 'PNG');
  await press('Back');
  expect(await screen.findByText(/Want to Leave This Page/)).toBeVisible();
  await press('Yes');
  expect(await screen.findByText('Add Detail Conditions')).toBeVisible();
  await app.reply('GET /appvalue/COVID_SYMPTOM', good([value('FEVER')]));
  // The stored case had put FEVER into the shared list. Leaving the form restores the list from
  // before it opened, which was empty.
  expect(screen.queryByText('FEVER')).toBeNull();
});

test('a case opened from a push message leaves the symptoms of the form below as they were', async () => {
  const app = await openCase();
  await app.dispatch(addDetailedCondition(felt('2026-03-04', 'COUGH')));
  // Opens a second form without a case above the first. It starts with an empty list of its own,
  // and as nothing has been entered, Back leaves it without asking.
  act(() => pushTo('FamilyCovidInformation')());
  await app.reply('GET /familyCovidInfo/relationship', good(choices.relationships));
  await app.reply('GET /appvalue/COVID_CONDITION', good(choices.conditions));
  await app.reply('GET /appvalue/SWAB_TYPE', good(choices.swabTypes));
  const conditions = () => app.getState().familyCovidInfoReducer.detailConditions;
  expect(conditions()).toEqual([]);
  await press('Back');
  // Both the stored symptom and the one added before the second form opened are back.
  expect(conditions()).toEqual([felt('2026-03-02'), felt('2026-03-04', 'COUGH')]);
});

// The case has id 7 but the reply names 9, so a photo sent to the old id would leave the expected
// request unanswered.
test('the photo of a negative test is sent to the id that the first reply returns', async () => {
  const app = startApp([familyCovid]);
  const [callback, onRefused] = [jest.fn(), jest.fn()];
  const data = { swabTestType: 'PCR', swabTestDate: '2026-03-05' };
  await app.dispatch(changeToNegative({ id: '7', data, photo, callback, onRefused }));
  await app.reply('POST /familyCovidInfo/myFamily/7/negative', good({ id: '9' }));
  expect(app.bodies[0]).toEqual(data);
  await app.reply('POST /familyCovidInfo/swab/9/negative', good());
  // Called without arguments, meaning that nothing is left to send.
  expect(callback).toHaveBeenCalledWith();
});
