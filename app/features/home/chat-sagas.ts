/*
 * Signs in to the chat vendor and later decides whether to ask the user for an opinion. The first
 * worker decrypts the account, exchanges it for a token and stores that. The second takes the
 * token from the home state, finds the user's contact and reads its survey mark. Both can run
 * repeatedly and hand failures to `quietly`.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { request } from '@/core/backend/request';
import { quietly, worker } from '@/core/backend/worker';
import { reportUse } from '@/core/report-use';
import { DolphinAPICredentials } from '@/core/settings';
import { saltedCipher } from '@/platform/salted-cipher';

import * as actions from './actions';
import * as api from './api';
import { surveyMarkOf } from './chat-contact';

const dolphinAPIAuthConfig = worker(actions.requestDolphinToken, {
  repeatable: true,
  *run() {
    const { USERNAME, PASSWORD, keyHS } = DolphinAPICredentials;
    const account = yield* all({
      username: call(saltedCipher.decrypt, USERNAME, keyHS),
      password: call(saltedCipher.decrypt, PASSWORD, keyHS),
    });
    // A reply without a token leaves the stored one as it was.
    const { token } = yield* request(() => api.requestDolphinToken(account));
    if (token) yield* put(actions.saveDolphinToken(token));
  },
  failed: quietly,
});

/** Asks users for an opinion, once, if the vendor has marked their contact. */
const requestDolphinDataSaga = worker(actions.requestDolphinData, {
  repeatable: true,
  *run() {
    const { dolphinToken = null } = yield* select((state) => state.homeReducer);
    const { profile } = yield* select((state) => state.appReducer);
    if (!profile?.employeeId) return;
    const { name = '', mobilePhone: phone = '', employeeId } = profile;
    // A name of one word, such as "Ann", gives an empty last name instead of undefined.
    const [firstName, lastName = ''] = name.split(' ');
    const person = { firstName, lastName, phone };
    const { data = [] } = yield* request(() => api.requestDolphinContacts(dolphinToken, person));
    // Name and phone may match several contacts, so the employee id decides.
    const contact = data.find(({ socialIdWebchat }) => socialIdWebchat?.[0] === employeeId);
    const mark = contact && surveyMarkOf(contact);
    if (!mark) return;
    // Accepts the boolean true as well as the text "true".
    const isWanted = String(mark.value) === 'true';
    // The mark is cleared only after `reportUse` returns something truthy. Otherwise it stays, and
    // a later run can ask again.
    if (isWanted && reportUse('AccessedChatbot', employeeId))
      yield* request(() => api.clearSurveyMark(dolphinToken, contact));
  },
  failed: quietly,
});

export const chatSagas = [dolphinAPIAuthConfig, requestDolphinDataSaga];
