import type { Part, Upload } from './types';

/** On a phone `fetch` sends parts that hand out their bytes, and no file addresses as React Native's own did. */
async function partOf({ path, mime, name }: Upload) {
  const content = new Uint8Array(await (await fetch(path)).arrayBuffer());
  const part: object = { name, type: mime, bytes: async () => content };
  return part as Blob;
}

export async function formOfParts(parts: Part[]) {
  const form = new FormData();
  for (const [name, content] of parts)
    form.append(name, typeof content === 'string' ? content : await partOf(content));
  return form;
}
