import { randomUUID } from 'node:crypto';

import type { FastifyReply } from 'fastify';

import { refuse } from './backend';

const MEGABYTE = 2 ** 20;

/** A file that came with a form. Its content stays out of the record of what the app has sent. */
export class Upload {
  readonly name: string;
  readonly type: string;
  readonly size: number;
  readonly #content: Buffer;

  constructor({ name, type }: File, content: Buffer) {
    this.name = name;
    this.type = type || 'application/octet-stream';
    this.size = content.length;
    this.#content = content;
  }

  send(reply: FastifyReply) {
    // Without this a browser would run the scripts of an uploaded page.
    return reply
      .header('Content-Security-Policy', 'sandbox')
      .header('X-Content-Type-Options', 'nosniff')
      .type(this.type)
      .send(this.#content);
  }
}

/** What is posted as multipart reaches its handler as such a record. Entries of the same name become a list. */
export type Form = Record<string, Entry | Entry[]>;

type Entry = string | Upload;

export async function readForm(body: Buffer, type: string): Promise<Form> {
  const reader = new Response(new Uint8Array(body), { headers: { 'Content-Type': type } });
  const parts = await reader.formData().catch(() => refuse(400, 'The form cannot be read'));
  const form: Form = {};
  // React Native's type of `FormData`, which applies everywhere, has no iterator.
  for (const [name, value] of parts as unknown as Iterable<[string, string | File]>) {
    const isText = typeof value === 'string';
    const entry = isText ? value : new Upload(value, Buffer.from(await value.arrayBuffer()));
    form[name] = name in form ? [form[name], entry].flat() : entry;
  }
  return form;
}

interface Limits {
  megabytes?: number;
  /** How the accepted kinds begin, like "image/". */
  types?: string[];
}

/** Keeps uploaded files for as long as the feature's backend lives, and gives them back by their id. */
export function createUploads({ megabytes = 10, types = [''] }: Limits = {}) {
  const kept = new Map<string, Upload>();
  return {
    keep(form: Form, field = 'file') {
      return this.keepFile([form?.[field]].flat()[0]);
    },
    /** Keeps several files of one name. */
    keepAll(form: Form, field: string) {
      return [form?.[field] ?? []].flat().map((file) => this.keepFile(file));
    },
    keepFile(file?: Entry) {
      if (!(file instanceof Upload) || file.size === 0) refuse(400, 'No file');
      if (file.size > megabytes * MEGABYTE) refuse(413, `The file is larger than ${megabytes} MB`);
      if (!types.some((type) => file.type.startsWith(type)))
        refuse(415, `Files of type ${file.type} are not accepted`);
      const id = randomUUID();
      kept.set(id, file);
      return { id, name: file.name, type: file.type, size: file.size };
    },
    send(id: string, reply: FastifyReply) {
      return kept.get(id)?.send(reply) ?? reply.code(404).send('No such file');
    },
    has: (id: string) => kept.has(id),
    remove: (id: string) => kept.delete(id),
  };
}
