export interface BeaconCheckIn {
  deviceId: string;
  major: number;
  minor: number;
  status: 'WFO';
}

export interface SeenAt {
  building?: string;
  floor?: string;
}
