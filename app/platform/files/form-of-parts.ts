import { phoneFile } from '../phone-file';
import type { Part } from './types';

/** Writes a name as browsers do in a form. */
const quoted = (name: string) => name.replace(/["\r\n]/g, encodeURIComponent);

/** On a phone `fetch` sends parts that hand out their bytes, and no file addresses as React Native's own did. */
export async function formOfParts(parts: Part[]) {
  const form = new FormData();
  for (const [name, content] of parts) {
    if (typeof content === 'string') {
      form.append(name, content);
      continue;
    }
    const bytes = await phoneFile(content.path).bytes();
    const part: object = { type: content.mime, size: bytes.length, bytes: async () => bytes };
    // A part with a name of its own would arrive as "Surat%20Dokter.pdf": `fetch` encodes that, but not this one.
    form.append(`${name}"; filename="${quoted(content.name)}`, part as Blob);
  }
  return form;
}
