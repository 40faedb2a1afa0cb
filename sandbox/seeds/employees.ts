/*
 * Defines the staff that the other seeds draw on: a short seed for each person is expanded once,
 * when the module loads, into a full `Employee`. Contact data and numbers come from the position
 * in the list, while user type, directorate and supervisor flag follow from other fields of the
 * seeds. The `leader` ids tie the list into one tree, which `teamOf` reads downwards, one level at
 * a time. All importers share the same array and objects, so a change made to one of them is seen
 * everywhere.
 */
import type { Person } from '../../app/core/session/session-actions';

/** Guests have a partner in place of a title. */
type Known = Required<Omit<Person, 'title' | 'partnerName' | 'roles'>>;

/** The id of an employee is also a token that stands for a sign-in. */
export interface Employee extends Known, Pick<Person, 'title' | 'partnerName'> {
  /**
   * Holds "ROLE_USER" first, followed by the extra role of the seed if it has one.
   */
  role: string[];
  address: string;
  city: string;
  /** The id of their leader. */
  leader?: string;
  /**
   * Other seeds depend on this number: past document requests must be younger than it, and a
   * mentor's biography turns it into years.
   */
  daysHere: number;
  /** The name of a file in `pictures/sample/people`. */
  photo: string;
}

/**
 * What has to be written by hand for each person. A seed has either a title or a partner name, and
 * the partner name is what makes somebody an external user.
 */
interface Seed extends Pick<Employee, 'id' | 'name' | 'photo' | 'leader' | 'daysHere'> {
  title?: string;
  partnerName?: string;
  /**
   * Must match a key of `directorates` letter by letter to get a directorate of its own.
   */
  department: string;
  /**
   * Becomes a text such as "Layer 4". Fractions are kept, so 1.5 gives "Layer 1.5".
   */
  layer: number;
  /** A role beside "ROLE_USER", which everybody has. */
  role?: string;
}

// The first ones cover all kinds of users that the app distinguishes.
const seeds: Seed[] = [
  {
    id: 'ayu',
    name: 'Ayu Lestari',
    title: 'Network Planning Engineer',
    department: 'Network Planning',
    layer: 4,
    leader: 'rizky',
    daysHere: 1290,
    photo: 'woman-1',
  },
  {
    id: 'dimas',
    name: 'Dimas Nugroho',
    title: 'Group Head of Network Planning',
    department: 'Network Planning',
    layer: 2,
    leader: 'bambang',
    daysHere: 4105,
    photo: 'man-1',
  },
  {
    id: 'siti',
    name: 'Siti Rahmawati',
    title: 'Safety and Facilities Manager',
    department: 'Corporate Office',
    layer: 3,
    role: 'ERT_TEAM',
    leader: 'indah',
    daysHere: 2870,
    photo: 'woman-6',
  },
  {
    id: 'ratna',
    name: 'Ratna Kusumastuti',
    title: 'Director of People and Culture',
    department: 'People and Culture',
    layer: 1,
    leader: 'hendra',
    daysHere: 7420,
    photo: 'woman-9',
  },
  {
    id: 'rizky',
    name: 'Rizky Maulana',
    title: 'Radio Planning Supervisor',
    department: 'Network Planning',
    layer: 3,
    leader: 'dimas',
    daysHere: 2210,
    photo: 'man-6',
  },
  {
    id: 'fajar',
    name: 'Fajar Ramadhan',
    title: 'Sales Executive, West Jakarta',
    department: 'Retail Sales',
    layer: 4,
    leader: 'yuni',
    daysHere: 640,
    photo: 'man-9',
  },
  {
    id: 'putri',
    name: 'Putri Anggraini',
    title: 'Graduate Trainee',
    department: 'Network Planning',
    layer: 4,
    leader: 'rizky',
    daysHere: 4,
    photo: 'woman-11',
  },
  {
    id: 'yohana',
    name: 'Yohana Sitompul',
    partnerName: 'PT Mitra Menara Timur',
    department: 'Network Operations',
    layer: 4,
    leader: 'dimas',
    daysHere: 190,
    photo: 'woman-7',
  },
  {
    id: 'hendra',
    name: 'Hendra Wijaya',
    title: 'President Director',
    department: 'Board of Directors',
    layer: 0,
    daysHere: 8900,
    photo: 'man-7',
  },
  {
    id: 'bambang',
    name: 'Bambang Sutrisno',
    title: 'Director of Network',
    department: 'Network',
    layer: 1,
    leader: 'hendra',
    daysHere: 6630,
    photo: 'man-10',
  },
  {
    id: 'yosef',
    name: 'Yosef Manurung',
    title: 'Director of Commerce',
    department: 'Commerce',
    layer: 1,
    leader: 'hendra',
    daysHere: 3050,
    photo: 'man-11',
  },
  {
    id: 'indah',
    name: 'Indah Permatasari',
    title: 'Head of Corporate Office',
    department: 'Corporate Office',
    layer: 1.5,
    leader: 'hendra',
    daysHere: 3940,
    photo: 'woman-3',
  },
  {
    id: 'lina',
    name: 'Lina Hartono',
    title: 'Group Head of Retail Sales',
    department: 'Retail Sales',
    layer: 2,
    leader: 'yosef',
    daysHere: 3320,
    photo: 'woman-5',
  },
  {
    id: 'slamet',
    name: 'Slamet Widodo',
    title: 'Group Head of People Services',
    department: 'People and Culture',
    layer: 2,
    leader: 'ratna',
    daysHere: 9210,
    photo: 'man-4',
  },
  {
    id: 'yuni',
    name: 'Yuni Astuti',
    title: 'Area Sales Manager, Jakarta',
    department: 'Retail Sales',
    layer: 3,
    leader: 'lina',
    daysHere: 1980,
    photo: 'woman-10',
  },
  {
    id: 'nadia',
    name: 'Nadia Safitri',
    title: 'People Partner',
    department: 'People and Culture',
    layer: 3,
    leader: 'slamet',
    daysHere: 1505,
    photo: 'woman-8',
  },
  {
    id: 'bayu',
    name: 'Bayu Prasetyo',
    title: 'Site Survey Engineer',
    department: 'Network Planning',
    layer: 4,
    leader: 'rizky',
    daysHere: 870,
    photo: 'man-3',
  },
  {
    id: 'wulan',
    name: 'Wulan Handayani',
    title: 'Coverage Analyst',
    department: 'Network Planning',
    layer: 4,
    leader: 'rizky',
    daysHere: 1730,
    photo: 'woman-2',
  },
  {
    id: 'kevin',
    name: 'Kevin Tanoto',
    title: 'Data Analyst',
    department: 'Network Planning',
    layer: 4,
    leader: 'rizky',
    daysHere: 410,
    photo: 'man-5',
  },
  {
    id: 'made',
    name: 'I Made Suardana',
    title: 'Sales Executive, Central Jakarta',
    department: 'Retail Sales',
    layer: 4,
    leader: 'yuni',
    daysHere: 2560,
    photo: 'man-8',
  },
  {
    id: 'intan',
    name: 'Intan Maharani',
    title: 'Sales Executive, South Jakarta',
    department: 'Retail Sales',
    layer: 4,
    leader: 'yuni',
    daysHere: 300,
    photo: 'woman-13',
  },
  {
    id: 'aditya',
    name: 'Aditya Saputra',
    title: 'Building Engineer',
    department: 'Corporate Office',
    layer: 4,
    role: 'ERT_TEAM',
    leader: 'siti',
    daysHere: 1120,
    photo: 'man-2',
  },
  {
    id: 'dewi',
    name: 'Dewi Kartika',
    title: 'Benefits Specialist',
    department: 'People and Culture',
    layer: 4,
    leader: 'nadia',
    daysHere: 2015,
    photo: 'woman-4',
  },
  {
    id: 'nurul',
    name: 'Nurul Hidayah',
    title: 'Learning Specialist',
    department: 'People and Culture',
    layer: 4,
    leader: 'nadia',
    daysHere: 760,
    photo: 'woman-12',
  },
];

/**
 * Given out in turn by position, so the sixth employee has the same home as the first.
 */
const homes = [
  { address: 'Jl. Kemang Raya No. 12', city: 'Jakarta Selatan' },
  { address: 'Jl. Cempaka Putih Tengah No. 45', city: 'Jakarta Pusat' },
  { address: 'Jl. Margonda Raya No. 208', city: 'Depok' },
  { address: 'Jl. Kayu Putih Selatan No. 7', city: 'Jakarta Timur' },
  { address: 'Jl. Meruya Ilir No. 31', city: 'Jakarta Barat' },
];

/**
 * Departments that are not listed belong to "Corporate". "Network Planning" is found here, but
 * plain "Network" is not.
 */
const directorates: Record<string, string> = {
  'Network Planning': 'Technology',
  'Retail Sales': 'Commercial',
};

/**
 * `layer` and `role` are taken out of the seed because the employee has them in another form, a
 * text and an array. The position in the list counts: a person inserted in the middle moves
 * everybody below to another number and home, so add new ones at the end.
 */
export const employees: Employee[] = seeds.map(({ layer, role, ...seed }, at) => {
  // Two digits keep the numbers equally long for up to 99 employees: the first gets "01" and the
  // employee id "100201".
  const number = String(at + 1).padStart(2, '0');
  // The derived fields come after the spread seed. Whether somebody is a supervisor is looked up
  // in all seeds, so naming a person as `leader` is enough to set the flag, and it cannot disagree
  // with `teamOf`.
  return {
    ...seed,
    ...homes[at % homes.length],
    directorate: directorates[seed.department] ?? 'Corporate',
    userType: seed.partnerName ? 'ExternalUser' : 'AzureUser',
    email: `${seed.id}@example.com`,
    employeeId: `1002${number}`,
    nik: `31740512059000${number}`,
    mobilePhone: `+62812555001${number}`,
    layer: `Layer ${layer}`,
    role: ['ROLE_USER', ...(role ? [role] : [])],
    isSupervisor: seeds.some(({ leader }) => leader === seed.id),
  };
});

/**
 * Gives undefined for an unknown id and also without an id, since every employee has one. Callers
 * that use `!` on the result rely on the id being in the list.
 */
export const employeeWith = (id?: string) => employees.find((employee) => employee.id === id);

/** A leader's direct reports. */
export const teamOf = (id: string) => employees.filter(({ leader }) => leader === id);
