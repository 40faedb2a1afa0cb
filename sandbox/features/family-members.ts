/*
 * Keeps an employee's family members with their vaccinations, and the address for working from
 * home. The family records come from a shared module that the Covid routes use too, so both see
 * the same members. Lookups return stored objects, which handlers change in place. Changes to the
 * address, members and vaccinations are followed by a note of the update, which the app can ask
 * for; uploading a certificate alone is not.
 */
import { randomUUID } from 'node:crypto';

import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import type {
  FamilyMemberBody,
  VaccinationInfo,
  WFHLocationDetails,
} from '../../app/features/family-members/types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import { familyOf, noteUpdate, refuseGone } from '../records/families';
import { createUploads, type Form } from '../uploads';

/**
 * Turns compact rows into the objects that are sent. The order within a row matters: code,
 * English, Indonesian.
 */
const valuesOf = (entries: [code: string, english: string, indonesian: string][]) =>
  entries.map(([code, descriptionEN, descriptionID]) => ({ code, descriptionEN, descriptionID }));

/** Places are shown in the order of their numbers, not in that of their making. */
const places = valuesOf([
  ['BOARDING_HOUSE', 'Boarding house', 'Rumah kos'],
  ['OTHERS', 'Others', 'Lainnya'],
  ['OWN_HOUSE', 'My own home', 'Rumah sendiri'],
  ['PARENTS_HOUSE', "My parents' home", 'Rumah orang tua'],
]).map((place, at) => ({ ...place, oderNo: [3, 4, 1, 2][at] }));

const relationships = valuesOf([
  ['SPOUSE', 'Husband/Wife', 'Suami/Istri'],
  ['CHILD', 'Child', 'Anak'],
  ['PARENT', 'Parent', 'Orang tua'],
  ['SIBLING', 'Brother/Sister', 'Saudara kandung'],
  ['FRIEND', 'Friend/Neighbour', 'Teman/Tetangga'],
]);

/**
 * These have a status in a single language, not the two descriptions of the lists above.
 */
const residences = [
  { code: 'OWN', status: 'Own house' },
  { code: 'RENTED', status: 'Rented house' },
  { code: 'FAMILY', status: "Family's house" },
];

/** The name of the relationship only comes with the request. Its code is enough to find it again. */
function checkedMember({ familyRelationshipID, ...member }: FamilyMemberBody) {
  // Spaces alone don't count as a name, but a name that passes is stored as it was sent, without
  // trimming.
  if (!member.fullName?.trim()) refuse(400, 'The name is missing.');
  // The whole text must be digits: 15, 17 or a space between them are refused, and so is a missing
  // number.
  if (!/^\d{16}$/.test(member.nationalId)) refuse(400, 'A National ID has 16 digits.');
  return member;
}

export default (): Backend => {
  // Certificates are uploaded on their own and belong to no member here; the reply to the upload
  // tells the caller what was kept.
  const certificates = createUploads({ megabytes: 3, types: ['image/'] });

  // Searches only the caller's own family, so another employee's member counts as gone.
  const memberOf = ({ employee, params }: Call) =>
    familyOf(employee).members.find(({ ID }) => ID === params.id) ?? refuseGone();
  // Looks up the member first and then the entry within it. Either one missing ends in the same
  // refusal.
  const vaccinationOf = (call: Call) =>
    memberOf(call).vaccinationInfos.find(({ id }) => id === call.params.vaccineID) ?? refuseGone();

  return {
    'GET /appvalue/WFH_LOCATION': () => envelope(places),
    'GET /appvalue/ERT_RELATIONSHIP': () => envelope(relationships),
    'GET /family/residence-status': () => envelope(residences),

    'GET /wfh/myLocation': ({ employee }) => envelope(familyOf(employee).home),
    'PUT /wfh/myLocation': ({ employee, body }: Call<WFHLocationDetails>) => {
      if (!body.address?.trim() || !body.subDistrictID) refuse(400, 'The address is not complete.');
      // Replaces the old address as a whole, so a field that the body leaves out is gone
      // afterwards.
      familyOf(employee).home = body;
      noteUpdate(employee);
      return { ...envelope(body), message: 'Your WFH location has been updated.' };
    },

    'GET /family/myFamily/lastupdate': ({ employee }) => envelope(familyOf(employee).lastUpdate),
    'GET /family/myFamily': ({ employee }) =>
      envelope(
        familyOf(employee).members.map((member) => ({
          ID: member.ID,
          fullName: member.fullName,
          age: now().diff(dayjs(member.birthDate), 'year'),
          familyRelationship: member.familyRelationship,
          nationalId: member.nationalId,
        })),
      ),
    'POST /family/myFamily': ({ employee, body }: Call<FamilyMemberBody>) => {
      // ID and vaccinations come after the spread, so the body can't set them: a new member starts
      // with a fresh id and no vaccinations.
      const member = { ...checkedMember(body), ID: randomUUID(), vaccinationInfos: [] };
      familyOf(employee).members.push(member);
      noteUpdate(employee);
      return envelope(member);
    },
    'GET /family/myFamily/:id': (call) => envelope(memberOf(call)),
    'PUT /family/myFamily/:id': (call: Call<FamilyMemberBody>) => {
      // The member is looked up before the body is checked, so a missing one is reported first.
      // Vaccinations stay unless the body names them, and a refused body changes nothing.
      const member = Object.assign(memberOf(call), checkedMember(call.body));
      noteUpdate(call.employee);
      return envelope(member);
    },
    'DELETE /family/myFamily/:id': (call) => {
      const family = familyOf(call.employee);
      const member = memberOf(call);
      // The new list is set on the family object that was fetched above. Changing a local list
      // alone would leave the member in place.
      family.members = family.members.filter((each) => each !== member);
      noteUpdate(call.employee);
      return envelope();
    },

    'POST /family/myFamily/certificate': ({ body }: Call<Form>) =>
      envelope(certificates.keep(body)),
    'GET /family/myFamily/certificate/:id': ({ params, reply }) =>
      certificates.send(params.id, reply),

    'POST /family/myFamily/:id/vaccine': (call: Call<Omit<VaccinationInfo, 'id'>>) => {
      // The new id comes last and wins over one in the body.
      memberOf(call).vaccinationInfos.push({ ...call.body, id: randomUUID() });
      noteUpdate(call.employee);
      // The 201 is a field in the reply's body, written over the one from the envelope; the HTTP
      // code is not set here.
      return { ...envelope(), status: 201 };
    },
    'PUT /family/myFamily/:id/vaccine/:vaccineID': (call: Call<VaccinationInfo>) => {
      noteUpdate(call.employee);
      // Fields that the body leaves out keep their values.
      return envelope(Object.assign(vaccinationOf(call), call.body));
    },
    'DELETE /family/myFamily/:id/vaccine/:vaccineID': (call) => {
      const member = memberOf(call);
      const entry = vaccinationOf(call);
      // Compares objects and not ids, which works because both lookups return the stored ones.
      member.vaccinationInfos = member.vaccinationInfos.filter((each) => each !== entry);
      noteUpdate(call.employee);
      return envelope();
    },
  };
};
