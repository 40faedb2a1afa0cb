/*
 * Answers the four actions of the member lists: two paged loads, the sending of reminders and the
 * reading of the WhatsApp text. Both loads and the search for recipients go through
 * `requestMembers`, so a reminder to everybody uses the same query as the list on the screen. For
 * lists and reminders, the session's token decides which path is used. Failures of the last two
 * actions go back to the screen through the action's callback.
 */
import { select, type SagaGenerator } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { tokenObject } from '@/core/session/app-selectors';
import { isErtMember } from '@/core/session/layers';
import { isCallTreeSelector } from '@/today/selectors';

import * as actions from './actions';
import * as api from './api';
import type { MemberQuery, Reminded, Reminder } from './types';

type Page = MemberQuery & { pageNo: number };

function* requestMembers({ params, pageNo, filter }: Page, more?: { submit: boolean }) {
  const isErt = isErtMember(yield* select(tokenObject));
  // `more` is spread after `params`, so the reminder list asks for `submit: false` even if the
  // screen's filter says otherwise.
  const query = { ...params, pageNo, pageSize: 20, ...more, filter };
  return yield* request(api.getEmployeeListApi, isErt, query);
}

const requestMembersToRemind = (page: Page) => requestMembers(page, { submit: false });

const getSearchListMembersSaga = loader(actions.requestToGetSearchListMembers, {
  isPaged: true,
  run: (page) => requestMembers(page),
});

const getReminderListMembersSaga = loader(actions.requestToGetReminderListMembers, {
  isPaged: true,
  run: requestMembersToRemind,
});

/** Reads all pages from the first: members who have submitted since then have left the list. */
function* loadEverybody(query: MemberQuery) {
  // The list can shift between two requests and show a member on two pages. The set keeps each
  // `userID` once.
  const users = new Set<string>();
  let known: number;
  let pageNo = 0;
  do {
    // The loop ends with the first page that adds nobody, so it needs no total from the backend.
    // If the pages hold 2, 1 and 0 members, the size goes from 0 to 2, 3 and 3, and the third
    // request is the last.
    known = users.size;
    pageNo += 1;
    // An answer without `data` counts as an empty page and ends the loop.
    const { data = [] } = yield* requestMembersToRemind({ ...query, pageNo });
    data.forEach(({ userID }) => users.add(userID));
  } while (users.size > known);
  return [...users];
}

function* recipientsOf(reminded: Reminded): SagaGenerator<Pick<Reminder, 'type' | 'users'>> {
  if ('users' in reminded) return { type: 'selected', users: reminded.users };
  const { params, filter } = reminded.everybodyIn;
  // "all" ignores filters: it reminds the whole company.
  if (!filter && Object.keys(params).length === 0) return { type: 'all', users: [] };
  return { type: 'selected', users: yield* loadEverybody(reminded.everybodyIn) };
}

/** The list itself shows that nothing was sent. Only an expired session is handled in general. */
function* tellTheList(failure: Failure, { callback }: { callback: (isSent: false) => void }) {
  if (failure.status === 401) yield* handleErrors(failure);
  else yield* answer(callback, false);
}

const sendRemindersSaga = sender(actions.requestToSendReminders, {
  *send({ data }) {
    const adminRequest = isErtMember(yield* select(tokenObject));
    // May read several pages before anything is posted. If one of them fails, no reminder goes
    // out.
    const recipients = yield* recipientsOf(data);
    // The type has to be checked as well, because "all" also comes with an empty `users` but does
    // have recipients.
    if (recipients.type === 'selected' && recipients.users.length === 0)
      throw new Failure({ message: 'Everybody has submitted meanwhile' });
    const body = { ...recipients, adminRequest };
    return yield* request(api.sendRemindersApi, adminRequest, body);
  },
  tells: () => true,
  failed: tellTheList,
});

const getWhatsappMessageSaga = worker(actions.requestToGetWhatsappMessage, {
  once: true,
  busy: true,
  *run({ userID, callback }) {
    const isCallTree = yield* select(isCallTreeSelector);
    const { data } = yield* request(api.getWhatsAppMessageApi, { targetID: userID }, isCallTree);
    // An empty text is answered with false, just like a failure, so the caller has a single case
    // for "no message".
    yield* answer(callback, data || false);
  },
  failed: tellTheList,
});

/**
 * `contents.ts` passes this list on as `workers`, so a new saga has to be added here too.
 */
export const memberListsSagas = [
  getSearchListMembersSaga,
  getReminderListMembersSaga,
  sendRemindersSaga,
  getWhatsappMessageSaga,
];
