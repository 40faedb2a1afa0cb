import type { PickedFile } from './types';

/** On a phone `fetch` sends parts that hand out their bytes, and no file addresses as React Native's own did. */
export async function formOf({ path, mime, name }: Omit<PickedFile, 'size'>) {
  const content = new Uint8Array(await (await fetch(path)).arrayBuffer());
  const part: object = { name, type: mime, bytes: async () => content };
  const form = new FormData();
  form.append('file', part as Blob);
  return form;
}
