/** The company's buildings, as every feature knows them. */
export const offices = [
  {
    id: 'tower',
    name: 'Kivo Belora Tower',
    position: { latitude: -6.22466, longitude: 106.80938 },
    beacon: { uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e', major: 100, minor: 1 },
  },
  {
    id: 'bandung',
    name: 'Bandung Office',
    position: { latitude: -6.90389, longitude: 107.61861 },
    beacon: { uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e', major: 200, minor: 1 },
  },
  {
    id: 'surabaya',
    name: 'Surabaya Office',
    position: { latitude: -7.26556, longitude: 112.74278 },
    beacon: { uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e', major: 300, minor: 1 },
  },
];
