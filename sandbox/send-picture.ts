import { readFile } from 'node:fs/promises';
import { join, posix } from 'node:path';

import type { FastifyReply } from 'fastify';

/** Answers with a file of `sandbox/pictures`, or with 404. */
export async function sendPicture(reply: FastifyReply, path: string) {
  // Resolved from the root, ".." cannot lead out of the folder.
  const file = join('sandbox/pictures', posix.resolve('/', path));
  const picture = await readFile(file).catch(() => undefined);
  const type = path.endsWith('.jpg') ? 'image/jpeg' : 'image/png';
  return picture ? reply.type(type).send(picture) : reply.code(404).send();
}
