/*
 * Checks the feature in two ways. The first tests call the functions of `member-draft` directly,
 * with the clock set to a fixed day. The others start the app with this feature, press buttons as
 * a user would and answer the requests with `app.reply`. They then look at the screen, at
 * `app.sent` for the requests made and at `app.bodies` for what was sent. `openMember` and
 * `openFamily` bring the app to a loaded form, so a test using them starts with the initial
 * requests answered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { navigateToFamilyMemberContainer } from '@/core/navigation/destinations';
import { setProvinceList } from '@/core/session/region-actions';
import { openScreens, press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';

import { familyMembers } from '.';
import { saveFamilyMember } from './actions';
import {
  ageOf,
  bodyOf,
  draftOf,
  emptyDraft,
  isVaccinationComplete,
  newVaccination,
  vaccinationBodyOf,
  type VaccinationDraft,
} from './member-draft';

const good = (data?: unknown) => ({ status: 200, data });
/**
 * `more` adds fields to a list entry, such as the `oderNo` that places are sorted by.
 */
const value = (code: string, more = {}) => ({
  code,
  descriptionEN: `${code} EN`,
  descriptionID: `${code} ID`,
  ...more,
});
const relations = [value('SPOUSE'), value('CHILD')];
const residences = [{ code: 'OWN', status: 'Own house' }];
const region = (id: string) => ({ id, name: `Region ${id}` });

/**
 * The details matter to the tests: the birthday is one day after the clock's day, so the stored
 * age of 10 is one too high. The relationship is in lower case, unlike the code in the list. The
 * vaccinations are stored with the later one first.
 */
const member = {
  ID: '7',
  fullName: 'Alya',
  age: 10,
  familyRelationship: 'child',
  birthDate: '2016-03-06',
  birthPlace: 'Bogor',
  gender: 'F' as const,
  nationalId: '3174',
  residenceStatus: 'OWN',
  vaccinationInfos: [
    { id: 'b', vaccinationDate: '2026-04-01', isVaccinationPlan: true },
    {
      id: 'a',
      vaccinationDate: '2025-04-01',
      vaccinationLocation: 'Clinic',
      vaccinationCertificate: 'old',
    },
  ],
};

// Ages depend on this day, 5 March 2026, so a test that needs another one sets it again.
beforeEach(() => setClock('2026-03-05T09:00'));

// A birthday counts from the day itself: 2026 - 2016 is 10 for 5 March, but for 6 March "0305"
// sorts before "0306" and one year is taken off. Without a date the age is 0.
test.each([
  ['', 0],
  ['2026-03-05', 0],
  ['2016-03-05', 10],
  ['2016-03-06', 9],
])('a member born on "%s" is %i', (birthDate, age) => expect(ageOf(birthDate)).toBe(age));

test('a birthday on 29 February counts from 1 March', () => {
  setClock('2026-02-28T09:00');
  // The years differ by 6, but "0228" is before "0229", so one is taken off. On "0301" nothing is.
  expect(ageOf('2020-02-29')).toBe(5);
  setClock('2026-03-01T09:00');
  expect(ageOf('2020-02-29')).toBe(6);
});

test('a member can be saved when everything is filled in, including the vaccinations', () => {
  const draft = draftOf(member, { relationships: relations, residences });
  // The form numbers vaccinations by date, so "a" of 2025 becomes #1 and "b" of 2026 #2. Later
  // tests rely on these numbers.
  expect(draft.vaccinations.map(({ id }) => id)).toEqual(['a', 'b']);
  // The code comes from the list, not from the record's "child", and the age is worked out anew:
  // 9, not the stored 10.
  expect(bodyOf(draft, 'ayu')).toMatchObject({ familyRelationship: 'CHILD', age: 9 });
  // Each gap spoils one field of an otherwise complete draft, so a failure points to the check
  // that let it through. The new vaccination has no date yet.
  for (const gap of [
    { name: ' ' },
    { nationalID: '31 74' },
    { gender: undefined },
    { residenceStatus: undefined },
    { vaccinations: [newVaccination([])] },
  ])
    expect(bodyOf({ ...draft, ...gap })).toBeUndefined();
  expect(bodyOf(emptyDraft)).toBeUndefined();
  // The backend may send null for these fields, which the type does not allow, hence the cast.
  // `draftOf` turns them into empty strings, so the member counts as incomplete.
  const untold = { ...member, nationalId: null, birthPlace: null, birthDate: null } as never;
  expect(bodyOf(draftOf(untold, { relationships: relations, residences }))).toBeUndefined();
});

// A new plan is complete without a location and sends just two fields. A vaccination that is no
// plan needs a location. Once an entry has an id, all its fields are sent, even empty ones, along
// with the plan flag.
test.each<[Partial<VaccinationDraft>, boolean, object]>([
  [
    { date: '2026-04-01', isPlan: true },
    true,
    { vaccinationDate: '2026-04-01', isVaccinationPlan: true },
  ],
  [
    { date: '2026-03-01' },
    false,
    { vaccinationDate: '2026-03-01', vaccinationLocation: '', vaccinationCertificate: '' },
  ],
  [
    { date: '2026-04-01', isPlan: true, id: 'a' },
    true,
    {
      vaccinationDate: '2026-04-01',
      vaccinationLocation: '',
      vaccinationCertificate: '',
      isVaccinationPlan: true,
    },
  ],
])('of %j is complete: %p, and goes out as %j', (change, isComplete, body) => {
  const entry = { ...newVaccination([]), ...change };
  expect(isVaccinationComplete(entry)).toBe(isComplete);
  expect(vaccinationBodyOf(entry)).toEqual(body);
});

/**
 * Opens the form for member 7 above the profile screen and answers its three requests.
 */
async function openMember() {
  const app = startApp([familyMembers]);
  await app.open(
    { name: 'ProfileSettingsContainer' },
    { name: 'AddEditFamilyMemberContainer', params: { userData: { ID: '7' } } },
  );
  await app.reply('GET /family/myFamily/7', good(member));
  await app.reply('GET /appvalue/ERT_RELATIONSHIP', good(relations));
  // The form waits for both lists, since `draftOf` looks up the member's relationship and
  // residence in them. With one list outstanding there is no Save button.
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await app.reply('GET /family/residence-status', good(residences));
  return app;
}

test('saving again repeats only the steps that failed', async () => {
  const app = await openMember();
  // Just #1 has a certificate, so there is one such button. The new photo makes the next save
  // upload a picture first.
  await press('Remove Image');
  await act(() => press(/^Upload Vaccine Certificate/));
  await press('Save');
  await app.reply('PUT /family/myFamily/7', { status: 200, data: { ID: '7' } });
  // With the picture refused, the vaccination itself is not sent either, and the message names #1
  // as open.
  await app.reply('POST /family/myFamily/certificate', { status: 400, message: 'It is blurred.' });
  expect(await screen.findByText(/^It is blurred\. .*Not certain yet: #1 Vaccine\./)).toBeVisible();
  await press('Close');

  // The member is unchanged since the first save, so the next request is the upload, not another
  // PUT of the member.
  await press('Save');
  await app.reply('POST /family/myFamily/certificate', { status: 201, data: { id: 'new' } });
  await app.reply('PUT /family/myFamily/7/vaccine/a', { status: 500 });
  await press('Close');

  // The picture now has its id, so just the vaccination is left to send.
  await press('Save');
  // A message or a link may lead elsewhere meanwhile.
  act(() => navigateToFamilyMemberContainer());
  await app.reply('PUT /family/myFamily/7/vaccine/a', { status: 201 });
  expect(await screen.findByText(/successfully updated/)).toBeVisible();
  await press('Close');
  // The certificate id from the second save was kept in the draft and goes out with the third.
  expect(app.bodies.at(-1)).toMatchObject({ id: 'a', vaccinationCertificate: 'new' });
  // One PUT for the member, two uploads and two PUTs for the vaccination make five.
  expect(app.sent.filter((line) => !line.startsWith('GET'))).toHaveLength(5);
  // The form is gone although another screen was opened above it while the save was running, and
  // that screen stays.
  expect(openScreens()).toEqual(['ProfileSettingsContainer', 'FamilyMemberContainer']);
});

test('if one of two new vaccinations was saved, the form knows its id, and can delete it', async () => {
  const app = await openMember();
  const add = async (date: string) => {
    await press('+ Add Vaccination Info');
    // The new entry is the last in the form, so its radio button is the last of that name.
    fireEvent.press(screen.getAllByRole('radio', { name: 'Planned Vaccination Date' }).at(-1)!);
    await press('Vaccination Date, DD/MM/YYYY');
    await press(date);
    await press('Apply');
  };
  await add('10 March 2026');
  await add('20 March 2026');
  await press('Save');
  await app.reply('PUT', good({ ID: '7' }));
  // This reply brings no id. As the next one fails, the form stays open and the member is loaded
  // again to find the id.
  await app.reply('POST', { status: 201 });
  await app.reply('POST', { status: 500 });
  // Matched to the first new entry by its date and plan flag; "c" then becomes the id of #3.
  const saved = { id: 'c', vaccinationDate: '2026-03-10', isVaccinationPlan: true };
  const vaccinationInfos = [...member.vaccinationInfos, saved];
  await app.reply('GET /family/myFamily/7', good({ ...member, vaccinationInfos }));
  expect(await screen.findByText(/Not certain yet: #4 Vaccine\./)).toBeVisible();
  await press('Close');
  // #4 was not saved, so it goes without a question or a request. #3 has an id by now, so it asks
  // first and then sends a DELETE.
  await press('Delete #4 Vaccine');
  await press('Delete #3 Vaccine');
  await press('Yes');
  await app.reply('DELETE /family/myFamily/7/vaccine/c', good());
});

test.each([
  ['is there already is not sent again', {}, undefined],
  [
    'differs from the stored one is added, and changes nothing',
    { birthDate: '2015-01-01' },
    'POST',
  ],
])('after a lost answer a member who %s', async (_, other, next) => {
  const app = startApp([familyMembers]);
  app.show(<></>);
  // The body to send has neither the id nor the vaccinations, so they are split off.
  const { ID, vaccinationInfos, ...stored } = member;
  // `familyRelationshipID` is missing from the stored record. The member must still be recognised,
  // as the comparison leaves this field out.
  const body = { ...stored, familyRelationshipID: 'Anak' };
  const callback = jest.fn();
  const save = saveFamilyMember({ draft: emptyDraft, member: body, callback });
  app.dispatch(save);
  // A gateway's HTML page instead of an answer leaves open whether the member was stored, so the
  // second save looks before it sends.
  await app.reply('POST /family/myFamily', '<html>', 504);
  app.dispatch(save);
  await app.reply('GET /family/myFamily', good([member]));
  // With the birth date 2015-01-01 the national ID still matches but the record does not, so a
  // POST follows and the new member gets ID 8.
  await app.reply('GET /family/myFamily/7', good({ ...member, ...other }));
  if (next) await app.reply('POST /family/myFamily', good({ ID: '8' }));
  // The first save has also called back, with undefined; this looks for the call of the second
  // one.
  expect(callback).toHaveBeenCalledWith(expect.objectContaining({ ID: next ? '8' : '7' }), '');
  expect(app.sent.map((line) => line.split(' ')[0])).toEqual(
    ['POST', 'GET', 'GET', next].filter(Boolean),
  );
});

test("a refused member shows the backend's message, and the input stays", async () => {
  const app = await openMember();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Alya Putri');
  await press('Save');
  // When the member is refused, the save ends there: no vaccination is sent and the callback gets
  // the message without a draft.
  await app.reply('PUT', { status: 400, message: 'This National ID is taken.' });
  expect(await screen.findByText('This National ID is taken.')).toBeVisible();
  await press('Close');
  expect(await screen.findByDisplayValue('Alya Putri')).toBeVisible();
});

test('deleting a saved vaccination removes only that one', async () => {
  const app = await openMember();
  // An unsaved change, to show that deleting a vaccination does not reset the rest of the form.
  fireEvent.changeText(screen.getByLabelText('Name'), 'Alya Putri');
  await press('Delete #2 Vaccine');
  await press('Yes');
  await app.reply('DELETE /family/myFamily/7/vaccine/b', good());
  expect(await screen.findByDisplayValue('Alya Putri')).toBeVisible();
  expect(screen.getByText('#1 Vaccine')).toBeVisible();
  expect(screen.queryByText('#2 Vaccine')).toBeNull();
});

// The limit is 3,000,000 bytes, and a photo of exactly that size is already too large.
test.each([
  [2_999_999, true],
  [3_000_000, false],
])('a photo of %i bytes is accepted: %p', async (size, isTaken) => {
  await openMember();
  await press('Remove Image');
  // Replaces the result of the next pick only; later picks give the usual fake photo again.
  jest.mocked(files.picture).mockResolvedValueOnce({ value: { ...photo, size } });
  await act(() => press(/^Upload Vaccine Certificate/));
  // The old image was removed above, so the button can be back only if the new photo was taken.
  const sign = isTaken
    ? screen.findByRole('button', { name: 'Remove Image' })
    : screen.findByText('Maximum file size of 3MB exceeded');
  expect(await sign).toBeVisible();
});

/**
 * The codes "kos" and "spouse" are in lower case on purpose of the lookup: the lists have them in
 * capitals. Region names are absent unless a test adds them.
 */
const home = {
  address: 'Jl. Braga 5',
  provinceID: '1',
  cityID: '2',
  districtID: '3',
  subDistrictID: '4',
  locationCode: 'kos',
  others: '',
  contactName: 'Tini',
  contactPhone: '0812',
  contactRelationCode: 'spouse',
};

async function openFamily(place: object = good(home)) {
  const app = startApp([familyMembers]);
  // Provinces come from the store, not from a request of this screen, so they are put there before
  // it opens.
  app.dispatch(setProvinceList([region('1'), region('9')]));
  await app.open({ name: 'FamilyMemberContainer' });
  await app.reply('GET /appvalue/ERT_RELATIONSHIP', good(relations));
  // Listed out of order, so that the form has to sort them by `oderNo`.
  const places = [value('KOS', { oderNo: 2 }), value('OTHERS'), value('OWN', { oderNo: 1 })];
  await app.reply('GET /appvalue/WFH_LOCATION', good(places));
  await app.reply('GET /wfh/myLocation', place);
  return app;
}

// A 400 means that no home place is stored yet and gives an empty form. A 500 shows a message and
// no form, so nobody overwrites a place they could not see.
test.each([
  [400, 1],
  [500, 0],
])('when loading the home place fails with %i, there are %i forms', async (...given) => {
  const [status, count] = given;
  await openFamily({ status });
  if (count === 0) await press('OK');
  expect(screen.queryAllByRole('button', { name: 'Update' })).toHaveLength(count);
});

test('the home place is sent completely, with the stored names of regions whose lists do not load', async () => {
  const names = { provinceName: 'Old 1', cityName: 'Old 2', districtName: 'Old 3' };
  const app = await openFamily(good({ ...home, ...names }));
  await app.reply('GET /region/city?provinceID=1', good([region('2')]));
  // Without the district list its field is disabled and keeps the stored name, "Old 3", which must
  // then reach the request too.
  await app.reply('GET /region/district?cityID=2', { status: 500 });
  await press('OK');
  expect(screen.getByRole('button', { name: 'District, Old 3' })).toBeDisabled();
  expect(screen.getAllByRole('radio')[0]).toHaveAccessibleName('OWN EN');
  expect(screen.getByRole('radio', { name: 'KOS EN' })).toBeChecked();

  const phone = screen.getByLabelText('Phone number to call in an emergency*');
  // An empty phone number holds the form back: the first Update sends nothing, which the single
  // entry in `app.bodies` proves further down.
  fireEvent.changeText(phone, '');
  await press('Update');
  fireEvent.changeText(phone, '+62 812');
  await press('Update');
  await app.reply('PUT /wfh/myLocation', { status: 200, message: 'Stored.' });
  expect(await screen.findByText('Stored.')).toBeVisible();
  // Names from loaded lists replace the old ones, and the codes take the spelling of the lists.
  expect(app.bodies).toEqual([
    {
      ...home,
      provinceName: 'Region 1',
      cityName: 'Region 2',
      districtName: 'Old 3',
      locationCode: 'KOS',
      locationNameEN: 'KOS EN',
      locationNameID: 'KOS ID',
      contactPhone: '+62 812',
      contactRelationCode: 'SPOUSE',
      contactRelationNameEN: 'SPOUSE EN',
      contactRelationNameID: 'SPOUSE ID',
    },
  ]);
  // After a successful update the place is loaded again, and the form shows the backend's version
  // rather than what was typed.
  await app.reply('GET /wfh/myLocation', good({ ...home, address: 'Jl. Braga No. 5' }));
  await press('Close');
  expect(await screen.findByDisplayValue('Jl. Braga No. 5')).toBeVisible();
});

test("a member that cannot be deleted stays, with the backend's message; otherwise they disappear at once", async () => {
  const app = await openFamily();
  await app.reply('GET /family/myFamily', good([member]));
  await press('Delete Alya');
  await press('Yes');
  await app.reply('DELETE /family/myFamily/7', { status: 400, message: 'She has a claim.' });
  expect(await screen.findByText('She has a claim.')).toBeVisible();
  await press('Close');
  expect(await screen.findByText('Alya')).toBeVisible();

  await press('Delete Alya');
  await press('Yes');
  // No new member list is answered after this, so the name must vanish without waiting for one.
  await app.reply('DELETE /family/myFamily/7', good());
  expect(await screen.findByText('Update Successful')).toBeVisible();
  expect(screen.queryByText('Alya')).toBeNull();
});
