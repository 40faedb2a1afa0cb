/*
 * Serves the daily health and attendance calls: declarations, check-in at the office, emergencies,
 * moods, lookup lists and dashboard counts. Most of them meet in the day record that todayOf gives
 * for an employee: declaring, atTheOffice and inAnEmergency write to it, and counts reads it for
 * everybody or for one team. A wall code can be scanned only after a working status is set, while
 * a beacon sets the status itself. Moods live apart, in a map that is made anew with each backend.
 */
import { now } from '../../app/core/clock';
import type {
  DailyHealthSubmission,
  QRScanSubmission,
  UserMood,
  UserMoodSubmission,
  WorkingStatusCode,
} from '../../app/today/types';
import { baseOf, envelope, refuse, type Backend, type Call, type PanelEntries } from '../backend';
import { familyOf, hasToldVaccines } from '../records/families';
import { hasSubmitted, isIn, newStatus, todayOf, type Today } from '../records/health-days';
import { dateOf, withdraw } from '../records/office-access';
import { FEWEST_IN_A_MONTH, sureDaysOfMonth } from '../records/office-days';
import { offices } from '../seeds/buildings';
import type { Employee } from '../seeds/employees';
import { isCallTree } from '../seeds/who-sees-what';
import { everybody, peopleOf, type Colleague } from '../seeds/staff';
import { between, day, oneOf } from '../seeds/values';

/** Employees who live in this city are asked about the flood. */
const FLOODED = 'Jakarta Timur';

/**
 * The keys are what GET /appvalue/:code takes as its code, and the rows go out in the order they
 * have here.
 */
const values: Record<string, [code: string, english: string, indonesian: string][]> = {
  ERT_WORKPLACE: [
    ['WFH', 'Work From Home', 'Bekerja dari Rumah'],
    ['WFO', 'Work From Office', 'Bekerja dari Kantor'],
    ['WFRO', 'Work From Regional Office', 'Bekerja dari Kantor Wilayah'],
    ['MOBILE', 'Mobile Working/ Business Trip', 'Kerja Mobile/ Perjalanan Bisnis'],
    ['LEAVE', 'Leave', 'Cuti'],
  ],
  ERT_DISASTER: [
    ['FLOOD', 'Flood', 'Banjir'],
    ['EARTHQUAKE', 'Earthquake', 'Gempa bumi'],
    ['FIRE', 'Fire', 'Kebakaran'],
    ['LANDSLIDE', 'Landslide', 'Tanah longsor'],
  ],
  ERT_CONDITION: [
    ['YES_NEED_HELP', 'Yes, and I need help', 'Ya, dan saya perlu bantuan'],
    ['YES_NO_HELP', 'Yes, but I need no help', 'Ya, tetapi saya tidak perlu bantuan'],
    ['NOT_AFFECTED', 'No, my home is not affected', 'Tidak, rumah saya tidak terdampak'],
  ],
  ERT_NEED: [
    ['FOOD', 'Food and water', 'Makanan dan air'],
    ['EVACUATION', 'Evacuation', 'Evakuasi'],
    ['OTHERS', 'Others', 'Lainnya'],
    ['MEDICINE', 'Medicine', 'Obat-obatan'],
    ['SHELTER', 'A place to stay', 'Tempat tinggal sementara'],
  ],
};
// Both keys share one array, not two copies. The icon check in GET /appvalue/:code compares by
// identity, so a copy here would lose its icons.
values.ERT_WORKING_STATUS = values.ERT_WORKPLACE;

/** Each code on a wall holds its own id, the floor, and the building with its name. */
const wallCodes = offices.flatMap(({ id, name }) =>
  [1, 2].map((floor) => ({
    name: `${name}, floor ${floor}`,
    value: `${id}-${floor}#${floor}#${id}#${name}`,
  })),
);

const counsellor = {
  whatsapp: '081255500190',
  phone: '+622155500190',
  email: 'counselling@example.com',
};

/**
 * For these employee ids the mood counts as mandatory, and they start without a seeded mood.
 */
const HAS_TO_TELL_MOOD = ['rizky', 'nadia'];

/**
 * The groups are merged by route, so a route that appears twice would keep only its last handler.
 * The first argument of counts becomes part of its paths: MyTeam gives GET
 * /dashboard/MyTeamUnwellCount and its siblings.
 */
export default (): Backend => ({
  ...declaring,
  ...atTheOffice,
  ...inAnEmergency,
  ...moods(),
  ...information,
  ...counts('All', () => everybody),
  ...counts('MyTeam', ({ id }) => peopleOf(id)),
});

/**
 * The extra code has the same four parts, but its first part, cafe, lacks the floor ending that
 * each wall code has. Scanning it therefore shows the refusal.
 */
export const panel = (): PanelEntries => ({
  code: [...wallCodes, { name: 'A code from elsewhere', value: 'cafe#1#elsewhere#Menu' }],
});

/**
 * Anything falsy counts as missing, so callers may pass undefined or the false of a failed
 * condition. An entry whose real value could be 0, false or an empty string must not go through
 * here.
 */
const existing = <Entry>(entry: Entry | undefined) =>
  envelope(entry || refuse(400, 'There is none yet.'));

const declaring: Backend = {
  'GET /ert/config': ({ employee }) => envelope({ healthAssessment: isCallTree(employee) }),

  'GET /ert/health/myhealth': ({ employee }) => existing(todayOf(employee).health),

  'POST /ert/health': ({ employee, body }: Call<DailyHealthSubmission>) => {
    // SICK is accepted in a declaration, though the list of workplaces that the app can fetch does
    // not offer it.
    const known = [...values.ERT_WORKPLACE.map(([code]) => code), 'SICK'];
    if (!known.includes(body.workplace)) refuse(400, 'This working place does not exist.');
    // The record is changed in place, so the dashboard counts see the declaration at once. The
    // submitTime is shared with the working status, and the later of the two overwrites it.
    Object.assign(todayOf(employee), { health: body, submitTime: now().format() });
    // An unwell employee loses today's office day.
    const isUnwell = body.healthStatus === 'UNWELL';
    // For a well employee the spread gets false and adds nothing. For an unwell one withdraw runs,
    // and the fields of its result join the answer.
    return envelope({ ...body, ...(isUnwell && withdraw(employee, dateOf('today'))) });
  },

  'POST /ert/health/ghsummary': () => envelope(),

  'GET /ert/working-status': ({ employee }) => existing(todayOf(employee).working),

  'POST /ert/working-status': ({ employee, body }: Call<{ status: WorkingStatusCode }>) => {
    // The app sends only the code; newStatus makes the whole record, which replaces an earlier one
    // together with its isScanned mark.
    const working = newStatus(body.status);
    Object.assign(todayOf(employee), { working, submitTime: now().format() });
    return envelope(working);
  },

  'DELETE /ert/working-status': ({ employee }) => {
    // Called only for its refusal: deleting a status that is not there answers 400. The submitTime
    // stays as it was.
    existing(todayOf(employee).working);
    todayOf(employee).working = undefined;
    return envelope();
  },
};

const atTheOffice: Backend = {
  'GET /ert/config/radius': () => envelope({ radius: 150, enable: true }),

  'GET /ert/building/:id/location': ({ params }) =>
    existing(offices.find(({ id }) => id === params.id)?.position),

  'POST /ert/wfo/scan': ({ employee, body }: Call<QRScanSubmission>) => {
    const { working } = todayOf(employee);
    // The request carries just the part before the first #. For an office with the id hq, floor 2
    // has a value starting hq-2#2#hq, and hq-2 is what has to match.
    const isKnown = wallCodes.some(({ value }) => value.split('#')[0] === body.qrCode);
    // An unknown code and a missing working status get the same refusal. After it, working is
    // known to exist and can be marked.
    if (!isKnown || !working) refuse(400, 'The code does not belong to an office.');
    working.isScanned = true;
    return envelope({ qrScanned: true });
  },

  'GET /ert/wfo/get-device': () =>
    envelope(
      offices.map(({ beacon: { uuid: deviceId, ...beacon } }) => ({
        deviceId,
        ...beacon,
        status: 'ACTIVE',
      })),
    ),

  'POST /ert/wfo/ai-scan-ble': ({ employee, body }: Call<{ major: number }>) => {
    // Only the major number is compared and the first match wins, so each office needs a major of
    // its own.
    const office = offices.find(({ beacon }) => beacon.major === body.major);
    if (!office) refuse(400, 'No office has this beacon.');
    // This replaces whatever status the day had, so unlike the wall code it needs no earlier
    // declaration.
    todayOf(employee).working = { ...newStatus('WFO'), isScanned: true };
    return envelope({ building: office.name, floor: '1' });
  },

  'GET /ert/wfo/dashboard': ({ employee }) =>
    envelope({ wfo: sureDaysOfMonth(employee).length, wfoObligation: FEWEST_IN_A_MONTH }),
};

const inAnEmergency: Backend = {
  'GET /ert/emergency/status': ({ employee }) => envelope(String(employee.city === FLOODED)),

  'GET /ert/emergency/myemergency': ({ employee }) => existing(todayOf(employee).hasReported),

  'POST /ert/emergency': ({ employee }) => {
    todayOf(employee).hasReported = true;
    return envelope();
  },
};

/**
 * Makes the mood routes around a map of their own. Both answer through show, so the reply to a new
 * mood has the same shape as a later read.
 */
function moods(): Backend {
  const told = new Map<string, UserMood>();
  const show = ({ id }: Employee) => {
    const mandatory = HAS_TO_TELL_MOOD.includes(id);
    const seed = {
      moodType: oneOf(['EXCITED', 'UNMOOD', 'SAD'] as const, id),
      submitDate: day(-3).format('YYYY-MM-DD HH:mm:ss'),
    };
    // What the employee has told comes first. Without it, nadia gets no moodType and no
    // submitDate, while somebody outside the mandatory list gets the seed from three days ago. The
    // mandatory flag itself stays true after she has answered.
    const mood = told.get(id) ?? (mandatory ? {} : seed);
    return envelope({ ...mood, mandatory, contactInformation: counsellor });
  };
  return {
    'GET /cms/mood/mymood': ({ employee }) => show(employee),

    'POST /cms/mood/mymood': ({ employee, body }: Call<UserMoodSubmission>) => {
      // The submitDate comes after the spread, so the backend's clock wins over a date in the
      // body.
      told.set(employee.id, { ...body, submitDate: now().format('YYYY-MM-DD HH:mm:ss') });
      return show(employee);
    },
  };
}

const information: Backend = {
  'GET /appvalue/:code': (call) => {
    const { code: listed } = call.params;
    const list = values[listed] ?? refuse(400);
    // True for ERT_WORKPLACE and also for ERT_WORKING_STATUS, which is the same array. For the
    // other lists the icon stays undefined.
    const hasIcons = list === values.ERT_WORKPLACE;
    return envelope(
      list.map(([code, descriptionEN, descriptionID]) => ({
        ...{ code, descriptionEN, descriptionID },
        icon: hasIcons ? `${baseOf(call)}/pictures/sample/workplaces/${code}.png` : undefined,
      })),
    );
  },

  'GET /ert/covidtest/mytest': ({ employee: { id } }) =>
    existing(between(0, 2, id) > 0 && { validDate: day(20).format('YYYY-MM-DD') }),

  'GET /family/myFamily/vaccine-status': ({ employee }) =>
    envelope({ allowed: hasToldVaccines(familyOf(employee)) }),

  'GET /config': (call) =>
    envelope([
      { code: 'CovidInfo', value: `${baseOf(call)}/portal/en/page/covid-19` },
      { code: 'EmergencyNo2', value: '+62811555112' },
      { code: 'EmergencyNo1', value: '+622155500112' },
      { code: 'EmergencyNo3', value: '' },
    ]),

  'GET /config/Tips': () =>
    envelope({
      TipsEN: 'Drink a glass of water every hour, and take a short walk after lunch.',
      TipsID: 'Minum segelas air setiap jam, dan jalan kaki sebentar setelah makan siang.',
    }),
};

/**
 * Builds four routes for one group of people. The inner count takes a test and gives back a
 * handler, which looks up the team and its day records at each call, so the numbers follow new
 * declarations. The first two counts add up to the size of the team, since one test is the
 * opposite of the other.
 */
function counts(name: string, teamFor: (employee: Employee) => Colleague[]): Backend {
  const count = (isCounted: (today: Today) => boolean) => (call: Call) =>
    envelope(teamFor(call.employee).filter((member) => isCounted(todayOf(member))).length);
  return {
    [`GET /dashboard/${name}HealthSubCount`]: count(hasSubmitted),
    [`GET /dashboard/${name}HealthNotSubCount`]: count((today) => !hasSubmitted(today)),
    [`GET /dashboard/${name}HealthyCount`]: count((today) => isIn('GOOD', today)),
    [`GET /dashboard/${name}UnwellCount`]: count((today) => isIn('UNWELL', today)),
  };
}
