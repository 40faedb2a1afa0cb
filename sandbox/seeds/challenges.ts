/*
 * Builds the sample challenges, with their participants and posts, from a fixed list of seeds.
 * `seedChallenges` picks employees for each seed and then has `seedPosts` write posts for every
 * one picked, so the author of a post is also a participant. Days are plain numbers counted from
 * today; they become dates when `seedChallenges` is called, and each call makes its own sets and
 * arrays. The picks go through `between` and `oneOf` with keys made of the challenge id and the
 * user id.
 */
import type { Dayjs } from 'dayjs';

import type { ChallengeType } from '../../app/features/challenges/types';
import { employees } from './employees';
import { between, day, oneOf } from './values';

export interface Post {
  id: string;
  userId: string;
  /** The name of a file in `pictures/sample/challenges`, or the id of an upload. */
  photo: string;
  description: string;
  createAt: Dayjs;
  /** Kilometres, or how often something was done. */
  total: number;
  /**
   * Comes on top of the kilometres in `total`. Seeds use multiples of 100 from 0 to 900, and 0
   * where a challenge counts amounts.
   */
  metres: number;
  location: string;
  /** Written as "1:05:00". */
  duration: string;
}

export interface Challenge {
  id: string;
  /** The name of a file in `pictures/sample/challenges`. */
  picture: string;
  title: string;
  description: string;
  type: ChallengeType;
  start: Dayjs;
  end: Dayjs;
  /** How many may take part. Without a quota, everybody may. */
  quota?: number;
  participants: Set<string>;
  posts: Post[];
}

interface Seed {
  id: string;
  /**
   * Falls back to the id, so a seed without it needs a sample picture that is named like the id.
   */
  picture?: string;
  title: string;
  about: string;
  type: ChallengeType;
  /** It runs from one day to another, both counted from today. */
  from: number;
  to: number;
  quota?: number;
  /**
   * Counts the employees picked, without the one that `withAyu` adds: 14 and the flag give 15
   * participants. The quota is not applied here, so keep the sum within it by hand.
   */
  people: number;
  withAyu?: boolean;
}

/**
 * The six runs at the end are generated and go back in steps of 31 days: January lasts from day
 * -90 to -62, February from -121 to -93. They share one picture, and among them just February sets
 * `withAyu`.
 */
const seeds: Seed[] = [
  {
    id: 'steps',
    title: '10,000 Steps a Day',
    about:
      'Walk to the office, take the stairs, or go round the park after lunch. Post a photo of your counter for every day on which you have made it.',
    type: 'amount',
    from: -6,
    to: 24,
    people: 18,
  },
  {
    id: 'cycling',
    title: 'Bike to Work',
    about:
      'Leave the car at home and come by bicycle. Every kilometre counts, also the way back. Helmets on!',
    type: 'distance',
    from: -20,
    to: 10,
    people: 14,
    withAyu: true,
  },
  {
    id: 'reading',
    title: 'One Chapter Before Bed',
    about: 'Put the phone away and read. Post the cover of the book and how many chapters it were.',
    type: 'amount',
    from: -1,
    to: 29,
    people: 0,
  },
  {
    id: 'badminton',
    title: 'Badminton Doubles Ladder',
    about:
      'Meet on Tuesdays in the sports hall. There are four courts, so that places are limited.',
    type: 'amount',
    from: -9,
    to: 21,
    quota: 8,
    people: 8,
  },
  {
    id: 'water',
    title: 'Eight Glasses of Water',
    about: 'Small, simple, and good for you: drink eight glasses a day for two weeks.',
    type: 'amount',
    from: -12,
    to: 2,
    quota: 30,
    people: 11,
  },
  {
    id: 'planting',
    title: 'Plant a Tree for the City',
    about: 'Together with the city forest office we plant along the river.',
    type: 'amount',
    from: -60,
    to: -20,
    people: 12,
    withAyu: true,
  },
  ...['January', 'February', 'March', 'April', 'May', 'June'].map((month, at): Seed => ({
    id: `run-${month.toLowerCase()}`,
    picture: 'steps',
    title: `${month} Morning Run`,
    about: 'Run before work, alone or in a group, as far as you like.',
    type: 'distance',
    from: -90 - 31 * at,
    to: -62 - 31 * at,
    people: 6 + at,
    withAyu: at === 1,
  })),
];

const captions = [
  'Better than yesterday!',
  'Early, and the air was still fresh.',
  'With the whole team today',
  'Rain could not stop us',
  'Slow, but done',
];
const places = ['Kivo Belora Tower', 'Senayan', 'Bandung', 'Home', 'City Forest'];

/**
 * Posts are numbered before they are sorted, so the number in an id says nothing about its date.
 * The result has the newest post first.
 */
function seedPosts({ id, type, from, to, picture = id }: Seed, userId: string) {
  const count = between(1, 4, `posts of ${userId} in ${id}`);
  return Array.from({ length: count }, (_, at): Post => {
    const key = `${id} ${userId} ${at}`;
    const minutes = between(15, 95, `time ${key}`);
    // The day is drawn from the start up to yesterday, or up to the day before an end that has
    // passed: -20 to 10 becomes -20 to -1, and -60 to -20 becomes -60 to -21. A seed with people
    // must therefore start before today.
    return {
      id: `${id}-${userId}-${at}`,
      userId,
      photo: picture,
      description: oneOf(captions, key),
      createAt: day(between(from, Math.min(to, 0) - 1, `day ${key}`), between(6, 20, key)),
      total: type === 'distance' ? between(2, 14, key) : between(1, 5, key),
      metres: type === 'distance' ? 100 * between(0, 9, `metres ${key}`) : 0,
      location: oneOf(places, `place ${key}`),
      duration: `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}:00`,
    };
  }).sort((one, other) => other.createAt.diff(one.createAt));
}

export const seedChallenges = () =>
  seeds.map((seed): Challenge => {
    const { id, picture = id, title, about: description, type, from, to, quota } = seed;
    // The key holds both ids, so that each challenge shuffles the employees in its own way.
    const order = (userId: string) => between(0, 9999, `${userId} in ${id}`);
    // `ayu` is left out of the draw and joins through `withAyu` alone; external users do not take
    // part.
    const others = employees.filter((each) => each.id !== 'ayu' && each.userType === 'AzureUser');
    // `map` has made a new array, so sorting it leaves `employees` in order. `slice` simply
    // returns fewer when the seed asks for more people than there are.
    const people = others
      .map((each) => each.id)
      .sort((one, other) => order(one) - order(other))
      .slice(0, seed.people);
    if (seed.withAyu) people.push('ayu');
    return {
      ...{ id, picture, title, description, type, quota },
      start: day(from, 0),
      end: day(to, 0),
      participants: new Set(people),
      posts: people.flatMap((userId) => seedPosts(seed, userId)),
    };
  });
