/*
 * Binds each backend call about the user, the app configuration and the regions to its path,
 * method and reply type. The functions take the token as an argument and do not read the store, so
 * `request` can repeat a call with a renewed token.
 */
import type { Language } from '@/i18n';

import type { Region } from '../session/region-actions';
import type { BirthdayInfo, Person, Tokens } from '../session/session-actions';
import { Api, type Envelope, type Token } from './api';

/**
 * `GET_REGION` is only a prefix: `getRegions` appends the level, as in `/region/city`.
 */
const ApiEndpoint = {
  MY_INFO: '/user/myInfo',
  GET_BIRTHDAY: '/user/myBirthday',
  GET_APP_CONFIGS: '/appmgt/configs',
  LOGOUT_BY_TOKEN: '/user/logout',
  REFRESH_TOKEN: '/user/refreshToken',
  SET_PUSH_TOKEN: '/user/firebasetoken',
  USER_LANGUAGE: '/user/myLanguage',
  GET_REGION: '/region',
};

interface AppConfigEntry {
  configNameKey: string;
  configValue: string;
}

export const requestUserProfile = (token: Token) =>
  Api<Envelope<Person>>(ApiEndpoint.MY_INFO, 'GET', token);

export const requestBirthdayInfo = (token: Token) =>
  Api<Envelope<BirthdayInfo>>(ApiEndpoint.GET_BIRTHDAY, 'GET', token);

/** The reply is the bare list. */
export const requestAppVersion = (token: Token) =>
  Api<AppConfigEntry[]>(ApiEndpoint.GET_APP_CONFIGS, 'GET', token);

/**
 * The body comes before the token, so this does not fit `request`, which passes the token first.
 * `renew` calls it directly: inside `request`, a 401 could make the renewal wait for itself.
 */
export const refreshUserToken = (
  body: Pick<Tokens, 'accessToken' | 'refreshToken'>,
  token: Token,
) => Api<Envelope<Tokens>>(ApiEndpoint.REFRESH_TOKEN, 'POST', token, null, body);

export const logoutUserByToken = (token: Token) =>
  Api<Envelope>(ApiEndpoint.LOGOUT_BY_TOKEN, 'POST', token);

/**
 * The first token authorises the call; the one in `body` is its content.
 */
export const setPushToken = (token: Token, body: { token: string }) =>
  Api<Envelope>(ApiEndpoint.SET_PUSH_TOKEN, 'POST', token, null, body);

export const sendLanguageChange = (token: Token, body: { lang: Language }) =>
  Api<Envelope>(ApiEndpoint.USER_LANGUAGE, 'PUT', token, null, body);

/** The parts of the region that the query names; without one, the provinces. */
export const getRegions = (
  token: Token,
  level: 'province' | 'city' | 'district' | 'sub-district',
  query: Record<string, string> | null = null,
) => Api<Envelope<Region[]>>(`${ApiEndpoint.GET_REGION}/${level}`, 'GET', token, query);
