/*
 * Generates phone shops for each sub-district of the regions, and a salesman's visits to some of
 * them. The outlets are built once, when the module loads, with details drawn by keys made from
 * their ids. The visits are dated from today on each call of seedVisits and refer to those same
 * outlet objects.
 */
import { provinces, type Place } from './regions';
import { between, day, oneOf } from './values';

export interface Outlet {
  id: string;
  roName: string;
  ownerName: string;
  ownerNumber: string;
  territorySalesName: string;
  territorySalesNumber: string;
  address: string;
  /** Its region, city, district and sub-district. */
  places: Place[];
  latitude: string;
  longitude: string;
  /** For how many days the outlet cannot be visited. */
  closedFor: number;
}

export interface Visit {
  id: string;
  outlet: Outlet;
  employeeId: string;
  /** Written as "YYYY-MM-DD". */
  date: string;
  /**
   * Missing while the visit is neither canceled nor fulfilled, even if its date has passed.
   */
  ended?: 'canceled' | 'fulfilled';
}

const shops = [
  'Toko Sinar',
  'Berkah',
  'Maju Jaya',
  'Toko Abadi',
  'Cahaya',
  'Sumber Rezeki',
  'Mitra',
];
const kinds = ['Cell', 'Ponsel', 'Phone Shop', 'Gadget', 'Pulsa'];
const owners = ['Agus Setiawan', 'Sri Mulyati', 'Joko Purnomo', 'Maya Sari', 'Tono Gunawan'];
const streets = ['Jl. Mawar', 'Jl. Kenanga', 'Jl. Raya Pasar', 'Jl. Merdeka', 'Jl. Cendana'];
/** Latitude and longitude of a town in each province. */
const centres = [
  [-6.1767, 106.7903],
  [-6.2146, 106.6452],
  [-6.9147, 107.6098],
  [-7.2575, 112.7521],
  [-8.6705, 115.2126],
];

/**
 * Expects places from region down to sub-district, as subDistricts lists them. The id is the
 * sub-district's id and the number in two digits.
 */
function outletAt(places: Place[], number: number): Outlet {
  const id = `${places[3].id}${String(number).padStart(2, '0')}`;
  // Region ids count from 1, so region 2 takes the second pair. A region without a pair in centres
  // would throw here.
  const [latitude, longitude] = centres[Number(places[0].id) - 1];
  // Moves the outlet by up to 0.04 degrees: a draw of 250 turns -6.1767 into "-6.15170". The axis
  // in the key separates the two draws.
  const near = (centre: number, axis: string) =>
    (centre + between(-400, 400, id + axis) / 10_000).toFixed(5);
  return {
    id,
    roName: `${oneOf(shops, id)} ${oneOf(kinds, `${id} kind`)} ${number}`,
    ownerName: oneOf(owners, `${id} owner`),
    ownerNumber: `0813${between(10_000_000, 99_999_999, `${id} phone`)}`,
    territorySalesName: 'Yuni Astuti',
    territorySalesNumber: '+6281255500115',
    address: `${oneOf(streets, id)} No. ${between(1, 90, id)}`,
    places,
    latitude: near(latitude, 'latitude'),
    longitude: near(longitude, 'longitude'),
    // The third one in each sub-district is being rebuilt.
    closedFor: number === 3 ? 45 : 0,
  };
}

/**
 * The innermost step is map, not flatMap, so that each path of four places stays together.
 */
const subDistricts = provinces.flatMap((region) =>
  region.parts.flatMap((city) =>
    city.parts.flatMap((district) =>
      district.parts.map((subDistrict) => [region, city, district, subDistrict]),
    ),
  ),
);

/** Each sub-district has three, and Tomang a market full of them. */
export const outlets = subDistricts.flatMap((places) =>
  Array.from({ length: places[3].name === 'Tomang' ? 24 : 3 }, (_, at) => outletAt(places, at + 1)),
);

/** The visits of a salesman, in every state and around today. */
export function seedVisits(): Visit[] {
  const market = outlets.filter(({ places }) => places[3].name === 'Tomang');
  const days = [0, 0, 1, 2, 5, 8, 12, -1, -1, -2, -3, -6, -7, -9, -13, -14, -20, -21, -27, -34];
  // Keyed by position in days, so inserting a day there shifts these too. Positions 7 and 9 are
  // past visits left open.
  const endings: Record<number, Visit['ended']> = { 4: 'canceled', 8: 'fulfilled', 10: 'canceled' };
  // Steps of five through 24 outlets give the 20 visits different ones; position 5 takes 25 % 24,
  // the second outlet.
  return days.map((distance, at) => ({
    id: `visit-${at + 1}`,
    outlet: market[(at * 5) % market.length],
    employeeId: 'fajar',
    date: day(distance).format('YYYY-MM-DD'),
    ended: at > 10 ? 'fulfilled' : endings[at],
  }));
}

export const visitGuidelines = `
  <h1>User Guidelines</h1>
  <h2>Before the visit</h2><p>Make a schedule, and call the owner a day ahead.</p>
  <h2>In the shop</h2><p>Start the visit, fill in the RO feedback with the owner, then ask at least one customer.</p>
  <h2>Afterwards</h2><p>Press Finish. The results stay with the visit.</p>`;
