/** Provinces, their cities, districts and sub-districts. */
const indonesia = {
  'DKI Jakarta': {
    'Jakarta Pusat': {
      Gambir: ['Cideng', 'Gambir', 'Petojo Utara'],
      Menteng: ['Cikini', 'Gondangdia', 'Menteng'],
      'Tanah Abang': ['Bendungan Hilir', 'Gelora', 'Karet Tengsin'],
    },
    'Jakarta Selatan': {
      'Kebayoran Baru': ['Gandaria Utara', 'Melawai', 'Senayan'],
      'Mampang Prapatan': ['Bangka', 'Kuningan Barat', 'Tegal Parang'],
      Setiabudi: ['Guntur', 'Karet Kuningan', 'Setiabudi'],
    },
    'Jakarta Barat': {
      'Grogol Petamburan': ['Tanjung Duren Selatan', 'Tomang', 'Wijaya Kusuma'],
      Kembangan: ['Kembangan Selatan', 'Meruya Utara', 'Srengseng'],
    },
    'Jakarta Timur': {
      Matraman: ['Kayu Manis', 'Pisangan Baru', 'Utan Kayu Selatan'],
      'Pulo Gadung': ['Kayu Putih', 'Pisangan Timur', 'Rawamangun'],
    },
    'Jakarta Utara': {
      'Kelapa Gading': ['Kelapa Gading Barat', 'Kelapa Gading Timur', 'Pegangsaan Dua'],
      Penjaringan: ['Pejagalan', 'Pluit', 'Penjaringan'],
    },
  },
  Banten: {
    'Kota Tangerang': {
      Cipondoh: ['Cipondoh', 'Gondrong', 'Poris Plawad'],
      Karawaci: ['Bojong Jaya', 'Cimone', 'Karawaci'],
    },
    'Kota Tangerang Selatan': {
      Ciputat: ['Cipayung', 'Ciputat', 'Sawah Baru'],
      Serpong: ['Buaran', 'Lengkong Gudang', 'Rawa Buntu'],
    },
  },
  'Jawa Barat': {
    'Kota Bandung': {
      Coblong: ['Cipaganti', 'Dago', 'Lebak Gede'],
      'Sumur Bandung': ['Babakan Ciamis', 'Braga', 'Merdeka'],
    },
    'Kota Bekasi': {
      'Bekasi Selatan': ['Jakasetia', 'Kayuringin Jaya', 'Pekayon Jaya'],
      'Bekasi Timur': ['Aren Jaya', 'Bekasi Jaya', 'Margahayu'],
    },
    'Kota Depok': {
      Beji: ['Beji', 'Kemiri Muka', 'Pondok Cina'],
      'Pancoran Mas': ['Depok', 'Mampang', 'Rangkapan Jaya'],
    },
  },
  'Jawa Timur': {
    'Kota Surabaya': {
      Gubeng: ['Airlangga', 'Gubeng', 'Mojo'],
      Tegalsari: ['Dr. Sutomo', 'Kedungdoro', 'Tegalsari'],
    },
    'Kota Malang': {
      Klojen: ['Kauman', 'Klojen', 'Oro-Oro Dowo'],
      Lowokwaru: ['Dinoyo', 'Jatimulyo', 'Lowokwaru'],
    },
  },
  Bali: {
    'Kota Denpasar': {
      'Denpasar Barat': ['Dauh Puri', 'Padangsambian', 'Pemecutan'],
      'Denpasar Selatan': ['Renon', 'Sanur', 'Sesetan'],
    },
  },
};

/**
 * One shape serves all four levels. At the lowest, the sub-districts, `parts` is an empty list,
 * which also ends the recursion in `placesIn`.
 */
export interface Place {
  id: string;
  name: string;
  parts: Place[];
}

/** The id of a place begins with that of the place around it: "3", "302", "30201". */
const placesIn = (parts: object, around = ''): Place[] =>
  (Array.isArray(parts) ? parts.map((name) => [name, []]) : Object.entries(parts)).map(
    ([name, inner], at) => {
      // Only the first level goes without padding, so there may be at most nine provinces: "10"
      // would also begin with "1", and `findPlace` would look in the wrong one. Each level below
      // has two digits, enough for 99 parts. Jakasetia, first in Bekasi Selatan, becomes
      // "3020101".
      const id = around ? `${around}${String(at + 1).padStart(2, '0')}` : `${at + 1}`;
      return { id, name, parts: placesIn(inner, id) };
    },
  );

/**
 * Ids come from positions alone, so moving or inserting a place in `indonesia` changes the ids of
 * its later neighbours and of everything inside them.
 */
export const provinces = placesIn(indonesia);

/**
 * Walks down one level per call, following the place whose id begins the wanted one: "30201" leads
 * through "3" and "302" to Bekasi Selatan.
 */
export const findPlace = (id?: string, places = provinces): Place | undefined => {
  const place = places.find((each) => id?.startsWith(each.id));
  // Ends on an exact match or when no part fits, so "309" gives undefined and not the province
  // "3". A missing id matches nothing at the first level already.
  return place && place.id !== id ? findPlace(id, place.parts) : place;
};
