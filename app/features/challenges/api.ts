/*
 * Turns each challenge operation into one HTTP request: a path from a shared table, a method, the
 * sign-in token and, where needed, a query or a body. The wrappers keep no state and handle no
 * failures themselves; they return what `Api` or `formDataApi` gives. A photo is uploaded on its
 * own first, and the id from that upload is what creating a post or changing its image then refers
 * to.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  Challenge,
  ChallengeDetails,
  ChallengeLeaderboardEntry,
  ChallengePost,
  NewPost,
} from './types';

const ApiEndpoint = {
  GET_CHALLENGE_LIST: '/challenge',
  GET_CHALLENGE_DETAILS: (id: string) => path`/challenge/mychallenge/${id}`,
  START_CHALLENGE: (id: string) => path`/challenge/join/${id}`,
  QUIT_CHALLENGE: (id: string) => path`/challenge/quit/${id}`,
  /** The id is that of the challenge, */
  POST_CHALLENGE_MY_POST: (id: string) => path`/challenge/post/${id}`,
  /** and in these that of the post. */
  REMOVE_CHALLENGE_MY_POST: (id: string) => path`/challenge/post/${id}`,
  POST_CHALLENGE_CHANGE_IMAGE: (id: string) => path`/challenge/post/${id}/changePhoto`,
  POST_IMAGE: '/challenge/post/image',
  GET_LEADERBOARD: (id: string) => path`/challenge/leaderboard/${id}`,
};

export const requestChallengeListAPI = (
  token: Token,
  query: { pageNo: number; pageSize: number },
) => Api<Envelope<Challenge[]>>(ApiEndpoint.GET_CHALLENGE_LIST, 'GET', token, query);

export const requestChallengeDetailsAPI = (token: Token, id: string) =>
  Api<Envelope<ChallengeDetails>>(ApiEndpoint.GET_CHALLENGE_DETAILS(id), 'GET', token);

export const requestStartChallengeAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.START_CHALLENGE(id), 'POST', token);

export const requestQuitChallengeAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.QUIT_CHALLENGE(id), 'PUT', token);

/**
 * Shares its path with creating a post, and the method tells them apart. The user goes into the
 * query, as in /challenge/post/ride?userId=ayu, so the same call can list another participant's
 * posts.
 */
export const requestMyPostListAPI = (token: Token, id: string, userId: string) =>
  Api<Envelope<ChallengePost[]>>(ApiEndpoint.POST_CHALLENGE_MY_POST(id), 'GET', token, { userId });

/**
 * The fourth argument is the query, so null holds that place and the body comes fifth.
 */
export const requestCreatePostAPI = (token: Token, id: string, body: NewPost) =>
  Api<Envelope>(ApiEndpoint.POST_CHALLENGE_MY_POST(id), 'POST', token, null, body);

export const requestRemovePostAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.REMOVE_CHALLENGE_MY_POST(id), 'DELETE', token);

export const requestChangeImageAPI = (token: Token, id: string, body: { imageId: string }) =>
  Api<Envelope>(ApiEndpoint.POST_CHALLENGE_CHANGE_IMAGE(id), 'PUT', token, null, body);

/**
 * The payload is an object whose own `data` may be missing, not a bare array as for the other
 * lists.
 */
export const requestLeaderBoardAPI = (token: Token, id: string) =>
  Api<Envelope<{ data?: ChallengeLeaderboardEntry[] }>>(
    ApiEndpoint.GET_LEADERBOARD(id),
    'GET',
    token,
  );

/** Returns only the id. */
export const uploadImageApi = (token: Token, form: FormData) =>
  formDataApi<string>(ApiEndpoint.POST_IMAGE, 'POST', token, form);
