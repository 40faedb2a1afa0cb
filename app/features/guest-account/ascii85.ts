/** The backend expects passwords in this encoding. It is no encryption: the connection is encrypted. */
export function encode(text: string) {
  const bytes = new TextEncoder().encode(text);
  const missing = (4 - (bytes.length % 4)) % 4;
  const filled = new DataView(new ArrayBuffer(bytes.length + missing));
  bytes.forEach((byte, at) => filled.setUint8(at, byte));
  let written = '';
  for (let at = 0; at < filled.byteLength; at += 4) written += groupOf(filled.getUint32(at));
  return written.slice(0, written.length - missing);
}

function groupOf(number: number) {
  if (number === 0) return 'z';
  const digits = [4, 3, 2, 1, 0].map((power) => Math.floor(number / 85 ** power) % 85);
  return String.fromCharCode(...digits.map((digit) => digit + 33));
}
