import { AppState } from 'react-native';

import type { TextKey } from '@/i18n';
import { downloads } from '@/platform/downloads';
import { inFront } from '@/platform/in-front';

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

/** The access token of a call; null before the sign-in. */
export type Token = string | null;

export type Result<Reply> =
  /** `date` is the backend's clock, if the reply tells it. */
  | { success: true; data: Reply; date?: string }
  | { success: false; data: Envelope; isLost?: boolean };

type Fields = Record<string, unknown>;

interface FailureParts {
  status?: number;
  message?: string;
  /** The reply that refused; absent if it was not JSON, or if none came. */
  reply?: Envelope;
  /** The access token that the call was made with. */
  token?: Token;
  /** Something was sent, but no answer came. It may have arrived. */
  isLost?: boolean;
}

export class Failure extends Error implements FailureParts {
  readonly status?: number;
  readonly reply?: Envelope;
  isLost: boolean;
  /** The next try looks first whether it has arrived. */
  isRecoverable = false;
  /** Where the user can see whether it has arrived. */
  seenIn?: TextKey;
  /**
   * The screen itself says that its data are stale. An alert would seem to be about what the user has just sent,
   * and they would send it again.
   */
  isSilent = false;
  /** Private, so that no log of the failure shows it. */
  readonly #token?: Token;

  constructor({ status, message, reply, token, isLost = false }: FailureParts, cause?: unknown) {
    // Never the text of a reply: crash logs keep this message, and replies hold tokens and personal data.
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

/** Removes every null from records and lists: null means missing. */
function withoutNulls(_: string, value: unknown) {
  if (!Array.isArray(value)) return value ?? undefined;
  // A list of numbers has one for each day or week. Its nulls become 0, so that the others keep their places.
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

/** Builds a backend path: path`/cms/quiz/${id}/start`. No id can change which endpoint is called. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  // A missing id would become the text "undefined".
  const safe = values.map((value) => encodeURIComponent(value ?? ''));
  const written = String.raw({ raw: texts }, ...safe);
  // Browsers resolve ".." in a path, and an empty id would ask for the whole list.
  if (/\/(\.{0,2})(\/|$)/.test(written)) throw new Failure({ message: 'No such id' });
  return written;
}

const TIME_LIMIT = 30_000;

/** Two minutes, and one more for each megabyte: the user cannot leave the screen during an upload. */
function timeLimitOf(form: FormData | null) {
  let bytes = 0;
  form?.forEach((part) => (bytes += typeof part === 'string' ? 0 : part.size));
  return 120_000 + 60_000 * Math.ceil(bytes / 1_000_000);
}

/**
 * Fails with 600 after the time limit, with 601 if no answer comes, and with 602 if it breaks off. It also fails if
 * something was sent and only a gateway answers: the backend may still have done it.
 */
async function send(address: string, token: Token, timeLimit: number, init: RequestInit) {
  const signal = AbortSignal.timeout(timeLimit);
  const call = new AbortController();
  signal.addEventListener('abort', () => call.abort());
  const mayHaveArrived = init.method !== 'GET';
  const failWith = (status: number) => (error: Error) => {
    const { message } = error;
    const parts = { status: signal.aborted ? 600 : status, message, token };
    throw new Failure({ ...parts, isLost: mayHaveArrived }, error);
  };
  const headers = { ...init.headers, Authorization: token ? `Bearer ${token}` : '' };
  const answer = await fetch(address, { ...init, headers, signal: call.signal }).catch(
    failWith(601),
  );
  const { status } = answer;
  // The status already tells that a picture exists. Phones would load all of it, unless the call is aborted.
  const isPicture = answer.headers.get('Content-Type')?.startsWith('image/');
  if (isPicture) call.abort();
  const text = isPicture ? '' : await answer.text().catch(failWith(602));
  const reply = parse(text);
  const isFromGateway = status >= 502 && status <= 504;
  const isRefusal = status >= 400 && status < 500;
  // After an HTTP error, only a `status` in the reply shows that the backend has written it.
  const isFromBackend = reply && (answer.ok || reply.status);
  const hasAnswered = !isFromGateway && (isRefusal || isFromBackend);
  if (mayHaveArrived && !hasAnswered)
    throw new Failure({ status, message: 'The backend has not answered', token, isLost: true });
  return { httpStatus: status, reply, date: answer.headers.get('Date') ?? undefined };
}

/**
 * Phones break off the calls of an app that the user leaves, and those that it makes then. What only reads is asked
 * again when they are back.
 */
async function despiteAbsence<Answer>(ask: () => Promise<Answer>) {
  let hasLeft = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    hasLeft ||= state === 'background';
  });
  try {
    return await ask();
  } catch (error) {
    if (!hasLeft) throw error;
    await inFront();
    return await ask();
  } finally {
    subscription.remove();
  }
}

/** Sending this makes no data stale: the app sends it by itself, and no screen shows it. */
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
  const changesData = method !== 'GET' && path !== PUSH_TOKEN && baseAddress === EnvConfig.BASE_URL;
  const ask = async () => {
    const { httpStatus, reply, date } = await send(address, token, TIME_LIMIT, {
      method,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: body === null ? undefined : JSON.stringify(body),
    });
    // Android also hands over the beginning of a reply that has broken off.
    if (!reply) throw new Failure({ status: httpStatus, message: 'The reply is no JSON', token });
    return { httpStatus, reply, date };
  };
  const { httpStatus, reply, date } = await (method === 'GET' ? despiteAbsence(ask) : ask())
    // Also if no answer has come: the backend may have done it.
    .finally(() => changesData && markStale());
  // The backend puts the outcome into the reply. A gateway in front of it has only the HTTP status.
  const { status = httpStatus } = reply;
  if (!isGood(status)) throw new Failure({ status, reply, token });
  return { success: true, data: reply as Reply, date };
}

/** Sends a form with files, or takes such a file back. It never throws: `success` says whether it arrived. */
export async function formDataApi<Data>(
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
