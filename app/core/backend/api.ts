import type { TextKey } from '@/i18n';
import { downloads } from '@/platform/downloads';

import { markStale } from '../loading/data-version';
import { EnvConfig } from '../settings';

/** The body of nearly every reply. `Data` is what the endpoint answers with. */
export interface Envelope<Data = unknown> {
  status?: number;
  message?: string;
  errorCode?: number;
  data?: Data;
  pageNo?: number;
  pageTotal?: number;
  totalRecord?: number;
}

/** The access token that a call is made with; null before signing in. */
export type Token = string | null;

export type Result<Reply> =
  /** `date` is the backend's time as it answers, where it can be read. */
  | { success: true; data: Reply; date?: string }
  | { success: false; data: Envelope; isLost?: boolean };

type Fields = Record<string, unknown>;

interface FailureParts {
  status?: number;
  message?: string;
  /** The refused reply; absent when the answer was not JSON or none came. */
  reply?: Envelope;
  /** The access token that the call was made with. */
  token?: Token;
  /** Something was sent, and nobody knows whether it has arrived: the answer is lost. */
  isLost?: boolean;
}

export class Failure extends Error implements FailureParts {
  readonly status?: number;
  readonly reply?: Envelope;
  isLost: boolean;
  /** The next try looks first whether it is there. */
  isRecoverable = false;
  /** Where the user can see whether it has arrived. */
  seenIn?: TextKey;
  /**
   * What was there before something was sent has not come anew, and says so by itself. An alert would seem to
   * speak of what was sent, and people would send it again.
   */
  isSilent = false;
  /** This field is private, so that no log of the failure shows it. */
  readonly #token?: Token;

  constructor({ status, message, reply, token, isLost = false }: FailureParts, cause?: unknown) {
    // Never the words of a reply: crash logs keep this, and a reply may hold tokens and personal data.
    super(message ?? `Refused with ${status ?? reply?.status}, ${reply?.errorCode}`, { cause });
    this.status = status;
    this.reply = reply;
    this.isLost = isLost;
    this.#token = token;
  }

  get token() {
    return this.#token;
  }

  get errorCode() {
    return this.reply?.errorCode;
  }
}

const isGood = (status = 0) => status >= 200 && status <= 299;

const addParamsToURL = (url: string, query: Fields | null) => {
  const given = Object.entries(query ?? {}).filter(([, value]) => value != null);
  const pairs = given.map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `${url}?${pairs.join('&')}` : url;
};

/** Null and missing are one thing: no field is null, and no row. */
function withoutNulls(_: string, value: unknown) {
  if (!Array.isArray(value)) return value ?? undefined;
  // Numbers stand for days or weeks one after the other: the others keep their places.
  const isSeries = value.some((each) => typeof each === 'number');
  return isSeries ? Array.from(value, (each) => each ?? 0) : value.filter((each) => each != null);
}

const parse = (text: string): Envelope | undefined => {
  try {
    return JSON.parse(text, withoutNulls);
  } catch {
    return undefined;
  }
};

/** Writes a backend path: path`/cms/quiz/${id}/start`. No value can change which path is called. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  // A missing id would be written as one that is named "undefined".
  const safe = values.map((value) => encodeURIComponent(value ?? ''));
  const written = String.raw({ raw: texts }, ...safe);
  // Browsers follow dots up the path, and an empty id would ask for the whole list.
  if (/\/(\.{0,2})(\/|$)/.test(written)) throw new Failure({ message: 'No such id' });
  return written;
}

const TIME_LIMIT = 30_000;

/** Two minutes, and one more for each megabyte: nobody can leave the overlay that covers an upload. */
function timeLimitOf(form: FormData | null) {
  let bytes = 0;
  form?.forEach((part) => (bytes += typeof part === 'string' ? 0 : part.size));
  return 120_000 + 60_000 * Math.ceil(bytes / 1_000_000);
}

/**
 * Fails with 600 when it takes too long, 601 when no answer comes and 602 when one breaks off, and when what
 * was sent is not answered by the backend: a gateway that waits no longer tells nothing of it.
 */
async function send(address: string, token: Token, timeLimit: number, init: RequestInit) {
  const signal = AbortSignal.timeout(timeLimit);
  const call = new AbortController();
  signal.addEventListener('abort', () => call.abort());
  const isLost = init.method !== 'GET';
  const failWith = (status: number) => (error: Error) => {
    const { message } = error;
    throw new Failure({ status: signal.aborted ? 600 : status, message, token, isLost }, error);
  };
  const headers = { ...init.headers, Authorization: token ? `Bearer ${token}` : '' };
  const answer = await fetch(address, { ...init, headers, signal: call.signal }).catch(
    failWith(601),
  );
  const { status } = answer;
  // A picture only tells that it is there: on a slow line all of it would take minutes. Phones load
  // what nobody reads all the same, unless the call itself ends.
  const isPicture = answer.headers.get('Content-Type')?.startsWith('image/');
  if (isPicture) call.abort();
  const text = isPicture ? '' : await answer.text().catch(failWith(602));
  const reply = parse(text);
  const isOfGateway = status >= 502 && status <= 504;
  const isRefusal = status >= 400 && status < 500;
  const isAnswer = !isOfGateway && (isRefusal || (reply && (answer.ok || reply.status)));
  if (isLost && !isAnswer)
    throw new Failure({ status, message: 'The backend has not answered', token, isLost });
  return { httpStatus: status, reply, date: answer.headers.get('Date') ?? undefined };
}

/** The app sends this by itself, and no screen shows it. */
const PUSH_TOKEN = '/user/firebasetoken';

export async function Api<Reply>(
  path: string,
  method: string,
  token: Token,
  query: Fields | null = null,
  body: unknown = null,
  baseAddress = EnvConfig.BASE_URL,
): Promise<Result<Reply>> {
  const address = addParamsToURL(baseAddress + path, query);
  const isChange = method !== 'GET' && path !== PUSH_TOKEN && baseAddress === EnvConfig.BASE_URL;
  const { httpStatus, reply, date } = await send(address, token, TIME_LIMIT, {
    method,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: body === null ? undefined : JSON.stringify(body),
  })
    // Also without an answer: the backend may have done what it was asked for.
    .finally(() => isChange && markStale());
  if (!reply) throw new Failure({ status: httpStatus, message: 'The reply is no JSON', token });
  // The backend tells the outcome in the reply; what stands before it, a gateway say, only by HTTP.
  const { status = httpStatus } = reply;
  if (!isGood(status)) throw new Failure({ status, reply, token });
  return { success: true, data: reply as Reply, date };
}

/** Sends a file, and never fails: `success` alone says whether it arrived. */
export async function imageUploadApi<Data>(
  path: string,
  method: string,
  token: Token,
  formData: FormData | null = null,
): Promise<Result<Envelope<Data>>> {
  try {
    const address = EnvConfig.BASE_URL + path;
    const init = { method, body: formData };
    const { reply } = await send(address, token, timeLimitOf(formData), init).finally(markStale);
    const success = isGood(reply?.status);
    return success ? { success, data: reply as Envelope<Data> } : { success, data: reply ?? {} };
  } catch (error) {
    const { status, message, isLost } = error as Failure;
    return { success: false, data: { status, message }, isLost };
  }
}

/** Saves a file into the phone's download folder. No headers are sent: the query carries the token. */
export const backgroundFilesDownload = (path: string, query: Fields, fileName: string) =>
  downloads.save(addParamsToURL(EnvConfig.BASE_URL + path, query), fileName);
