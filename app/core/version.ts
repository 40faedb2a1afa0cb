const partsOf = (version: string) => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Compares the first two numbers. The third is for fixes, which force no update. */
export function isNewerVersion(version: string, than: string) {
  const [major, minor = 0] = partsOf(version);
  const [knownMajor, knownMinor = 0] = partsOf(than);
  return major > knownMajor || (major === knownMajor && minor > knownMinor);
}
