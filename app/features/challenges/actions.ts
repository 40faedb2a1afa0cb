import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { PickedFile } from '@/platform/files/types';

import type {
  Challenge,
  ChallengeDetails,
  ChallengeLeaderboardEntry,
  ChallengePost,
  NewPost,
} from './types';

export const requestChallengeList = createLoadAction<Challenge[]>(
  'CHALLENGE/REQUEST_CHALLENGE_LIST',
);
export const requestChallengeDetails = createLoadAction<ChallengeDetails, { id: string }>(
  'CHALLENGE/REQUEST_CHALLENGE_DETAILS',
);
export const getChallengeLeaderboard = createLoadAction<
  ChallengeLeaderboardEntry[],
  { challengeID: string }
>('CHALLENGE/GET_LEADERBOARD');
/** Loads the posts of one participant; `id` is that of the challenge. */
export const requestMyPostList = createLoadAction<ChallengePost[], { id: string; userId: string }>(
  'CHALLENGE/REQUEST_MY_POST_LIST',
);

interface Change {
  id: string;
  callback: () => void;
}

export const requestToStartChallenge = createAction<Change>('CHALLENGE/REQUEST_TO_START_CHALLENGE');
export const quitChallenge = createAction<string>('CHALLENGE/QUIT_CHALLENGE');
/** Adds a post to the challenge with this `id`. */
export const requestToAddPost = createAction<Change & { data: NewPost }>(
  'CHALLENGE/REQUEST_ADD_MY_POST',
);
export const requestToChangeImage = createAction<Change & { data: { imageId: string } }>(
  'CHALLENGE/REQUEST_CHANGE_IMAGE',
);
export const removeMyPostList = createAction<Change>('CHALLENGE/REMOVE_MY_POST_LIST');
export const uploadImage = createAction<{
  file: PickedFile;
  /** Covers the screen during the upload. Forms leave it out: they show the progress themselves. */
  isAwaited?: true;
  /** Called without an id when the upload has failed. */
  callback: (imageId?: string) => void;
}>('CHALLENGE/UPLOAD_IMAGE');
