import { now } from '../../app/core/clock';
import type {
  DailyHealthSubmission,
  EmergencyReport,
  QRScanSubmission,
  UserMood,
  UserMoodSubmission,
  WorkingStatusCode,
} from '../../app/features/health/types';
import { envelope, Refusal, type Backend, type Call, type PanelEntries } from '../backend';
import { employees, type Employee } from '../employees';
import { families, hasToldVaccines } from '../families';
import {
  HAS_TO_TELL_MOOD,
  hasSubmitted,
  healthDays,
  isCallTree,
  isIn,
  newStatus,
  type Today,
} from '../health-days';
import { dateOf, officeAccess } from '../office-access';
import { FEWEST_IN_A_MONTH, officeDays } from '../office-days';
import { offices } from '../offices';
import { between, day, oneOf } from '../seeds';
import { everybody, peopleOf, type Colleague } from '../staff';

/** Whoever lives there is asked about the flood. */
const FLOODED = 'Jakarta Timur';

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
values.ERT_WORKING_STATUS = values.ERT_WORKPLACE;

/** The codes on the walls: which one, its floor, the building and a name. */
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

export default (): Backend => {
  const todayOf = healthDays();
  const familyOf = families();
  const moods = new Map<Employee, UserMood>(
    employees
      .filter(({ id }) => !HAS_TO_TELL_MOOD.includes(id))
      .map((employee) => [
        employee,
        {
          moodType: oneOf(['EXCITED', 'UNMOOD', 'SAD'], employee.id),
          submitDate: day(-3).format('YYYY-MM-DD HH:mm:ss'),
        },
      ]),
  );

  const existing = <Record>(record: Record | undefined) => {
    if (!record) throw new Refusal(400, undefined, 'There is none yet.');
    return envelope(record);
  };

  const count = (team: Colleague[], isCounted: (today: Today) => unknown) =>
    envelope(team.filter((employee) => isCounted(todayOf(employee))).length);

  const counts = (name: string, teamFor: (employee: Employee) => Colleague[]): Backend => {
    const counted = {
      HealthSub: hasSubmitted,
      HealthNotSub: (today: Today) => !hasSubmitted(today),
      Healthy: (today: Today) => isIn('GOOD', today),
      Unwell: (today: Today) => isIn('UNWELL', today),
    };
    return Object.fromEntries(
      Object.entries(counted).map(([what, isCounted]) => [
        `GET /dashboard/${name}${what}Count`,
        ({ employee }: Call) => count(teamFor(employee), isCounted),
      ]),
    );
  };

  const showMood = (employee: Employee) =>
    envelope({
      ...moods.get(employee),
      mandatory: HAS_TO_TELL_MOOD.includes(employee.id),
      contactInformation: counsellor,
    });

  return {
    'GET /ert/config': ({ employee }) => envelope({ healthAssessment: isCallTree(employee) }),

    'GET /appvalue/:code': ({ params, headers }) => {
      const list = values[params.code];
      if (!list) throw new Refusal(400);
      const pictures = `http://${headers.host}/prod/pictures/sample/workplaces`;
      return envelope(
        list.map(([code, descriptionEN, descriptionID]) => ({
          code,
          descriptionEN,
          descriptionID,
          icon: list === values.ERT_WORKPLACE ? `${pictures}/${code}.png` : undefined,
        })),
      );
    },

    'GET /ert/health/myhealth': ({ employee }) => existing(todayOf(employee).health),

    'POST /ert/health': ({ employee, body }: Call<DailyHealthSubmission>) => {
      const known = [...values.ERT_WORKPLACE.map(([code]) => code), 'SICK'];
      if (!known.includes(body.workplace))
        throw new Refusal(400, undefined, 'This working place does not exist.');
      Object.assign(todayOf(employee), { health: body, submitTime: now().format() });
      // Who is unwell does not come to the office today.
      const isUnwell = body.healthStatus === 'UNWELL';
      return envelope({
        ...body,
        ...(isUnwell && officeAccess().withdraw(employee, dateOf('today'))),
      });
    },

    'POST /ert/health/ghsummary': () => envelope(),

    'GET /ert/working-status': ({ employee }) => existing(todayOf(employee).working),

    'POST /ert/working-status': ({ employee, body }: Call<{ status: WorkingStatusCode }>) => {
      const working = newStatus(body.status);
      Object.assign(todayOf(employee), { working, submitTime: now().format() });
      return existing(todayOf(employee).working);
    },

    'DELETE /ert/working-status': ({ employee }) => {
      existing(todayOf(employee).working);
      todayOf(employee).working = undefined;
      return envelope();
    },

    'GET /ert/config/radius': () => envelope({ radius: 150, enable: true }),

    'GET /ert/building/:id/location': ({ params }) =>
      existing(offices.find(({ id }) => id === params.id)?.position),

    'POST /ert/wfo/scan': ({ employee, body }: Call<QRScanSubmission>) => {
      const { working } = todayOf(employee);
      const isKnown = wallCodes.some(({ value }) => value.split('#')[0] === body.qrCode);
      if (!isKnown || !working)
        throw new Refusal(400, undefined, 'The code does not belong to an office.');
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
      const office = offices.find(({ beacon }) => beacon.major === body.major);
      if (!office) throw new Refusal(400, undefined, 'No office has this beacon.');
      todayOf(employee).working = { ...newStatus('WFO'), isScanned: true };
      return envelope({ building: office.name, floor: '1' });
    },

    'GET /ert/emergency/status': ({ employee }) => envelope(String(employee.city === FLOODED)),

    'GET /ert/emergency/myemergency': ({ employee }) => existing(todayOf(employee).hasReported),

    'POST /ert/emergency': ({ employee }: Call<EmergencyReport>) => {
      todayOf(employee).hasReported = true;
      return envelope();
    },

    ...counts('All', () => everybody),
    ...counts('MyTeam', ({ id }) => peopleOf(id)),

    'GET /ert/wfo/dashboard': ({ employee }) =>
      envelope({ wfo: officeDays().ofMonth(employee).length, wfoObligation: FEWEST_IN_A_MONTH }),

    'GET /ert/covidtest/mytest': ({ employee: { id } }) =>
      existing(between(0, 2, id) > 0 && { validDate: day(20).format('YYYY-MM-DD') }),

    'GET /cms/mood/mymood': ({ employee }) => showMood(employee),

    'POST /cms/mood/mymood': ({ employee, body }: Call<UserMoodSubmission>) => {
      moods.set(employee, { ...body, submitDate: now().format('YYYY-MM-DD HH:mm:ss') });
      return showMood(employee);
    },

    'GET /family/myFamily/vaccine-status': ({ employee }) =>
      envelope({ allowed: hasToldVaccines(familyOf(employee)) }),

    'GET /config': ({ headers }) =>
      envelope([
        { code: 'CovidInfo', value: `http://${headers.host}/prod/portal/en/page/covid-19` },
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
};

export const panel = (): PanelEntries => ({
  code: [...wallCodes, { name: 'A code from elsewhere', value: 'cafe#1#elsewhere#Menu' }],
});
