/*
 * Serves challenges in which employees log distances, with their posts, photos and leaderboard.
 * Two groups of routes work on one seeded array, so a post made in one shows at once in the
 * ranking of the other. No ranking is stored: it is summed from the posts at each call. Joining,
 * quitting and posting change the challenge objects in place, and a challenge that is over accepts
 * none of them.
 */
import { now } from '../../app/core/clock';
import type {
  Challenge as Listed,
  ChallengeDetails,
  ChallengeLeaderboardEntry,
  ChallengePost,
  NewPost,
} from '../../app/features/challenges/types';
import {
  baseOf,
  envelope,
  paged,
  refuse,
  withoutSignIn,
  type Backend,
  type Call,
  type PanelEntries,
} from '../backend';
import { addPoints } from '../records/earned-points';
import { seedChallenges, type Challenge, type Post } from '../seeds/challenges';
import { employeeWith } from '../seeds/employees';
import { createUploads, type Form } from '../uploads';

/**
 * The same for each accepted post, whatever its distance.
 */
const POINTS_FOR_A_POST = 15;

export default (): Backend => {
  const challenges = seedChallenges();
  return { ...takingPart(challenges), ...posting(challenges) };
};

export const panel = (): PanelEntries => ({
  link: [{ name: 'A challenge', value: '/prod/portal/en?challengeID=steps' }],
});

const takingPart = (challenges: Challenge[]): Backend => ({
  'GET /challenge': (call) =>
    paged(
      challenges.map((challenge) => summaryOf(challenge, call)),
      call.query,
    ),
  'GET /challenge/mychallenge/:id': (call) => {
    const challenge = find(challenges, call.params.id);
    // Someone without posts has no row in the ranking, so the total falls back to 0 and the rank
    // stays undefined.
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
    envelope({ pageNo: 1, data: rankingOf(find(challenges, params.id)) }),
  'POST /challenge/join/:id': ({ params, employee }) => {
    const challenge = find(challenges, params.id);
    if (isOver(challenge)) refuse(403, 'This challenge is over.');
    const isIn = challenge.participants.has(employee.id);
    // The quota only stops newcomers. A participant who joins again passes even when the challenge
    // is full, and the set holds them once.
    if (!isIn && quotaOf(challenge) === 'FULL') refuse(403, 'All places are taken.');
    challenge.participants.add(employee.id);
    return envelope();
  },
  'PUT /challenge/quit/:id': ({ params, employee }) => {
    const challenge = findOwn(challenges, params.id, employee.id);
    challenge.participants.delete(employee.id);
    // The ranking is made from posts alone, so someone who quit would stay on the leaderboard if
    // their posts were kept.
    challenge.posts = challenge.posts.filter(({ userId }) => userId !== employee.id);
    return envelope();
  },
});

function posting(challenges: Challenge[]): Backend {
  const photos = createUploads({ types: ['image/jpeg', 'image/png'] });
  let posted = 0;

  // Here the id in the address is that of a post, so its challenge has to be searched for. Someone
  // else's post gets the same answer as a missing one, and findOwn then requires a running
  // challenge. The returned post is the stored object itself.
  function findPost({ params, employee }: Call) {
    const challenge = challenges.find(({ posts }) => posts.some(({ id }) => id === params.id));
    const post = challenge?.posts.find(({ id }) => id === params.id);
    if (!challenge || post?.userId !== employee.id) refuse(404, 'This post is no longer here.');
    return { post, challenge: findOwn(challenges, challenge.id, employee.id) };
  }
  // Accepts only ids of uploaded photos. The picture names that seeded posts carry are not among
  // them.
  const checkPhoto = (id: string) => (photos.has(id) ? id : refuse(400, 'A post needs a photo.'));

  return {
    'GET /challenge/post/:id': (call) => {
      // The id is that of the challenge here, and the query names the user whose posts are wanted.
      const shown = find(challenges, call.params.id)
        .posts.filter(({ userId }) => userId === call.query.userId)
        .map(({ id, photo, description, createAt, total, location, duration }): ChallengePost => ({
          ...{ id, description, total, location, duration },
          imageUrl: photos.has(photo)
            ? `${baseOf(call)}/challenge/image/${photo}`
            : sampleOf(photo, call),
          createAt: createAt.format('YYYY-MM-DDTHH:mm:ss'),
        }));
      return envelope(shown, { pageNo: 1 });
    },
    'POST /challenge/post/:id': ({ params, employee, body }: Call<NewPost>) => {
      const challenge = findOwn(challenges, params.id, employee.id);
      const { imageId, subTotal: metres = 0, total, description, location, duration } = body;
      // Written as a negated comparison so that a missing total is refused too: undefined + 0 is
      // NaN, and NaN > 0 is false. Only the sign matters here, so adding two different units does
      // no harm.
      if (!description?.trim() || !location?.trim() || !(total + metres > 0))
        refuse(400, 'This post is not complete.');
      // Counted before the photo is checked, so a refused photo leaves a gap in the numbers but
      // never a double id. The refusal comes before the post is stored and before points are
      // added.
      posted += 1;
      challenge.posts.unshift({
        ...{ description, location, duration, total, metres },
        id: `posted-${posted}`,
        userId: employee.id,
        photo: checkPhoto(imageId),
        createAt: now(),
      });
      addPoints(employee.id, `Challenge: ${challenge.title}`, POINTS_FOR_A_POST);
      return envelope();
    },
    'POST /challenge/post/image': ({ body }: Call<Form>) => envelope(photos.keep(body).id),
    'PUT /challenge/post/:id/changePhoto': (call: Call<{ imageId: string }>) => {
      // The post is looked up first, so a missing post is reported before a missing photo.
      findPost(call).post.photo = checkPhoto(call.body.imageId);
      return envelope();
    },
    'DELETE /challenge/post/:id': (call) => {
      const { post, challenge } = findPost(call);
      challenge.posts.splice(challenge.posts.indexOf(post), 1);
      return envelope();
    },
    'GET /challenge/image/:id': withoutSignIn(({ params, reply }) => photos.send(params.id, reply)),
  };
}

const find = (challenges: Challenge[], id: string) =>
  challenges.find((each) => each.id === id) ?? refuse(404, 'This challenge is no longer here.');

/** Finds a running challenge that the user takes part in: no other can be changed. */
function findOwn(challenges: Challenge[], id: string, userId: string) {
  const challenge = find(challenges, id);
  // Being over and not taking part get the same answer. An unknown id has already ended in a 404
  // above.
  if (isOver(challenge) || !challenge.participants.has(userId))
    refuse(403, 'You take no part in this challenge.');
  return challenge;
}

const sampleOf = (picture: string, call: Call) =>
  `${baseOf(call)}/pictures/sample/challenges/${picture}.png`;

/**
 * Remaining days count from the start of today, so the hour doesn't matter: on the 10th at 15:00,
 * an end on the 12th at 00:00 gives 2, where counting from the present moment would give 1. Past
 * ends give 0.
 */
const summaryOf = (challenge: Challenge, call: Call): Listed => ({
  id: challenge.id,
  title: challenge.title,
  type: challenge.type,
  banner: sampleOf(challenge.picture, call),
  status: isOver(challenge) ? 'over' : 'live',
  joined: challenge.participants.has(call.employee.id),
  quotaStatus: quotaOf(challenge),
  remainingDays: Math.max(0, challenge.end.diff(now().startOf('day'), 'day')),
  challengeDuration: challenge.end.diff(challenge.start, 'day'),
  startDate: challenge.start.format('YYYY-MM-DDTHH:mm:ss'),
  endDate: challenge.end.format('YYYY-MM-DDTHH:mm:ss'),
});

/**
 * The end itself no longer belongs to the challenge: at that very moment it is over.
 */
const isOver = ({ end }: Challenge) => !now().isBefore(end);

/**
 * A quota of 0 counts as no quota. With a quota of 10, nine participants leave it available and
 * ten make it full.
 */
const quotaOf = ({ quota, participants }: Challenge) =>
  !quota ? 'NON QUOTA CHALLENGE' : participants.size < quota ? 'AVAILABLE' : 'FULL';

/**
 * Each part moves the sum up by a factor of 60: "01:02:03" goes 1, 62, 3723. A text with only
 * minutes and seconds works as well.
 */
const secondsOf = ({ duration }: Post) =>
  duration.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0);

/**
 * The reverse of secondsOf: 3723 becomes "01:02:03". Hours don't wrap at 24, so 90000 becomes
 * "25:00:00".
 */
const clockOf = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

/** The best result comes first, and of two equal ones the faster. */
function rankingOf({ posts }: Challenge): ChallengeLeaderboardEntry[] {
  const sums = [...new Set(posts.map(({ userId }) => userId))].map((userId) => {
    const own = posts.filter((post) => post.userId === userId);
    // A post holds whole kilometres in total and the rest in metres: 5 and 200 make 5200.
    const metres = own.reduce((sum, post) => sum + post.total * 1000 + post.metres, 0);
    return { userId, metres, seconds: own.reduce((sum, post) => sum + secondsOf(post), 0) };
  });
  // A sort comparison, not a yes or no: negative puts the first one ahead, and 0 means equal in
  // both distance and time.
  const isBetter = (one: (typeof sums)[0], other: (typeof sums)[0]) =>
    other.metres - one.metres || one.seconds - other.seconds;
  // Sorting happens in place, so the search for the rank below sees the sorted list. It stops at
  // the first equal entry, which lets ties share a rank: 1, 2, 2, 4.
  return sums.sort(isBetter).map((each) => ({
    userId: each.userId,
    userName: employeeWith(each.userId)?.name ?? '',
    rank: sums.findIndex((other) => isBetter(each, other) === 0) + 1,
    totalPoint: each.metres / 1000,
    totalDuration: clockOf(each.seconds),
  }));
}
