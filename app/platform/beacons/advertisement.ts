import type { Beacon } from './types';

/** What a beacon sends under the number of Apple begins with these two bytes. */
export const beaconMark = { company: 0x004c, bytes: [0x02, 0x15] };

/** After the mark follow a UUID of 16 bytes and two numbers of two bytes each. */
export function readAdvertisement(bytes: number[]): Beacon | undefined {
  if (bytes.length < 22 || beaconMark.bytes.some((byte, index) => bytes[index] !== byte)) return;
  const digits = bytes.slice(2, 18).map((byte) => byte.toString(16).padStart(2, '0'));
  const uuid = digits.join('').replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  const [major, minor] = [18, 20].map((start) => bytes[start] * 256 + bytes[start + 1]);
  return { uuid, major, minor };
}
