import { now } from '../../app/core/clock';
import type {
  Challenge as Listed,
  ChallengeDetails,
  ChallengeLeaderboardEntry,
  ChallengePost,
  NewPost,
} from '../../app/features/challenges/types';
import {
  envelope,
  Refusal,
  withoutSignIn,
  type Backend,
  type Call,
  type PanelEntries,
} from '../backend';
import { createChallenges, type Challenge, type Post } from '../challenges';
import { earnedPoints } from '../earned-points';
import { employees } from '../employees';
import { paged } from '../seeds';
import { createUploads, type Form } from '../uploads';

const POINTS_FOR_A_POST = 15;

export default (): Backend => {
  const challenges = createChallenges();
  const uploads = createUploads({ types: ['image/jpeg', 'image/png'] });
  const photos = new Set<string>();
  let posted = 0;

  function find(id: string) {
    const challenge = challenges.find((each) => each.id === id);
    if (!challenge) throw new Refusal(404, undefined, 'This challenge is no longer here.');
    return challenge;
  }
  /** One that runs and that the user takes part in: only there anything can be changed. */
  function findOwn(id: string, userId: string) {
    const challenge = find(id);
    if (isOver(challenge) || !challenge.participants.has(userId))
      throw new Refusal(403, undefined, 'You take no part in this challenge.');
    return challenge;
  }
  function findPost({ params, employee }: Call<never>) {
    const challenge = challenges.find(({ posts }) => posts.some(({ id }) => id === params.id));
    const post = challenge?.posts.find(({ id }) => id === params.id);
    if (!challenge || post?.userId !== employee.id)
      throw new Refusal(404, undefined, 'This post is no longer here.');
    return { post, challenge: findOwn(challenge.id, employee.id) };
  }
  function checkPhoto(imageId: string) {
    if (!photos.has(imageId)) throw new Refusal(400, undefined, 'A post needs a photo.');
    return imageId;
  }
  const addressOf = (photo: string, { headers }: Call<never>) =>
    photos.has(photo)
      ? `http://${headers.host}/prod/challenge/image/${photo}`
      : `http://${headers.host}/prod/pictures/sample/challenges/${photo}.png`;

  const summaryOf = (challenge: Challenge, call: Call<never>): Listed => ({
    id: challenge.id,
    title: challenge.title,
    type: challenge.type,
    banner: addressOf(challenge.picture, call),
    status: isOver(challenge) ? 'over' : 'live',
    joined: challenge.participants.has(call.employee.id),
    quotaStatus: quotaOf(challenge),
    remainingDays: Math.max(0, challenge.end.diff(now().startOf('day'), 'day')),
    challengeDuration: challenge.end.diff(challenge.start, 'day'),
    startDate: challenge.start.format('YYYY-MM-DDTHH:mm:ss'),
    endDate: challenge.end.format('YYYY-MM-DDTHH:mm:ss'),
  });

  return {
    'GET /challenge': (call) =>
      paged(
        challenges.map((challenge) => summaryOf(challenge, call)),
        call.query,
      ),
    'GET /challenge/mychallenge/:id': (call) => {
      const challenge = find(call.params.id);
      const own = rankingOf(challenge).find(({ userId }) => userId === call.employee.id);
      return envelope<ChallengeDetails>({
        ...summaryOf(challenge, call),
        description: challenge.description,
        total: own?.totalPoint ?? 0,
        totalDuration: own?.totalDuration,
        myRank: own?.rank,
      });
    },
    'GET /challenge/leaderboard/:id': ({ params }) =>
      envelope({ pageNo: 1, data: rankingOf(find(params.id)) }),
    'POST /challenge/join/:id': ({ params, employee }) => {
      const challenge = find(params.id);
      if (isOver(challenge)) throw new Refusal(403, undefined, 'This challenge is over.');
      const isIn = challenge.participants.has(employee.id);
      if (!isIn && quotaOf(challenge) === 'FULL')
        throw new Refusal(403, undefined, 'All places are taken.');
      challenge.participants.add(employee.id);
      return envelope();
    },
    'PUT /challenge/quit/:id': ({ params, employee }) => {
      const challenge = findOwn(params.id, employee.id);
      challenge.participants.delete(employee.id);
      challenge.posts = challenge.posts.filter(({ userId }) => userId !== employee.id);
      return envelope();
    },
    'GET /challenge/post/:id': (call) => {
      const { posts } = find(call.params.id);
      const shown = posts
        .filter(({ userId }) => userId === call.query.userId)
        .map(({ id, photo, description, createAt, total, location, duration }): ChallengePost => ({
          ...{ id, description, total, location, duration },
          imageUrl: addressOf(photo, call),
          createAt: createAt.format('YYYY-MM-DDTHH:mm:ss'),
        }));
      return envelope(shown, { pageNo: 1 });
    },
    'POST /challenge/post/:id': ({ params, employee, body }: Call<NewPost>) => {
      const challenge = findOwn(params.id, employee.id);
      const { imageId, subTotal: metres = 0, total, description, location, duration } = body;
      if (!description?.trim() || !location?.trim() || !(total + metres > 0))
        throw new Refusal(400, undefined, 'This post is not complete.');
      posted += 1;
      challenge.posts.unshift({
        ...{ description, location, duration, total, metres },
        id: `posted-${posted}`,
        userId: employee.id,
        photo: checkPhoto(imageId),
        createAt: now(),
      });
      earnedPoints().add(employee.id, `Challenge: ${challenge.title}`, POINTS_FOR_A_POST);
      return envelope();
    },
    'POST /challenge/post/image': ({ body }: Call<Form>) => {
      const { id } = uploads.keep(body);
      photos.add(id);
      return envelope(id);
    },
    'PUT /challenge/post/:id/changePhoto': (call: Call<{ imageId: string }>) => {
      findPost(call as never).post.photo = checkPhoto(call.body.imageId);
      return envelope();
    },
    'DELETE /challenge/post/:id': (call) => {
      const { post, challenge } = findPost(call);
      challenge.posts.splice(challenge.posts.indexOf(post), 1);
      return envelope();
    },
    'GET /challenge/image/:id': withoutSignIn(({ params, reply }) =>
      uploads.send(params.id, reply),
    ),
  };
};

export const panel = (): PanelEntries => ({
  link: [{ name: 'A challenge', value: '/prod/portal/en?challengeID=steps' }],
});

const isOver = ({ end }: Challenge) => !now().isBefore(end);

const quotaOf = ({ quota, participants }: Challenge) =>
  !quota ? 'NON QUOTA CHALLENGE' : participants.size < quota ? 'AVAILABLE' : 'FULL';

const secondsOf = ({ duration }: Post) =>
  duration.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0);

const clockOf = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

/** Whoever has done more stands first, and of two equal ones the faster. */
function rankingOf({ posts }: Challenge): ChallengeLeaderboardEntry[] {
  const sums = [...new Set(posts.map(({ userId }) => userId))].map((userId) => {
    const own = posts.filter((post) => post.userId === userId);
    const metres = own.reduce((sum, post) => sum + post.total * 1000 + post.metres, 0);
    return { userId, metres, seconds: own.reduce((sum, post) => sum + secondsOf(post), 0) };
  });
  const isBetter = (one: (typeof sums)[0], other: (typeof sums)[0]) =>
    other.metres - one.metres || one.seconds - other.seconds;
  return sums.sort(isBetter).map((each) => ({
    userId: each.userId,
    userName: employees.find(({ id }) => id === each.userId)?.name ?? '',
    rank: sums.findIndex((other) => isBetter(each, other) === 0) + 1,
    totalPoint: each.metres / 1000,
    totalDuration: clockOf(each.seconds),
  }));
}
