import { File, type Directory } from 'expo-file-system';

/** Where code is checked for browsers, the library's types leave out what only phones can do. */
interface PhoneFile extends File {
  readonly uri: string;
  /** By which another app may read it, on Android. */
  readonly contentUri: string;
  readonly size: number;
  text(): Promise<string>;
  bytes(): Promise<Uint8Array<ArrayBuffer>>;
  write(content: string, options: { encoding: 'base64' }): void;
  move(to: File, options: { overwrite: boolean }): Promise<void>;
  delete(): void;
}

export const phoneFile = (...place: (string | Directory)[]) => new File(...place) as PhoneFile;

/** Some libraries return plain paths, whose blanks and percent signs have to be encoded in an address. */
export const fileAddress = (path: string) =>
  `file://${encodeURI(path.replace(/^file:\/\//, '')).replace(/[?#]/g, encodeURIComponent)}`;
