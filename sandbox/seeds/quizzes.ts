/*
 * Makes the sample quizzes with their questions, their times and the attempts of colleagues. The
 * seeds hold only hours relative to now, and `seedQuizzes` turns them into real times at each
 * call. For each seed, `seedQuiz` sets the start and the end and has `seedAttempt` invent the
 * attempts. Scores and durations come from `between`, with keys made of quiz and employee ids, so
 * they stay the same from call to call while the dates move along with the clock.
 */
import type { Dayjs } from 'dayjs';

import { now } from '../../app/core/clock';
import type { QuizParticipant, QuizState } from '../../app/features/quiz/types';
import { employees, type Employee } from './employees';
import { between, day } from './values';

interface Answer {
  answer: string;
  /** The name of a file in `pictures/sample/answers`. */
  imageID?: string;
}

/** The right answer stands first; players see them in another order. */
export interface Question {
  question: string;
  /** The name of a file in `pictures/sample/quizzes`. */
  imageID?: string;
  answers: Answer[];
}

interface Seed {
  id: string;
  name: string;
  /** The name of a file in `pictures/sample/quizzes`. */
  imageID: string;
  description: string;
  /** Without a limit it is "00:00:00". */
  duration: string;
  /** Hours until it ends, negative when it is over. Without them it has no schedule. */
  endsIn?: number;
  /**
   * Set for the quizzes from `past` only. It is independent of `endsIn`: 'new-year' has been over
   * for 26 hours and still leaves this unset.
   */
  hasEnded?: boolean;
  quota: number;
  /** How many colleagues have played it. */
  players: number;
  /** The first employees have done this with it already. */
  mine?: 'ended' | 'giveup';
  questions: Question[];
}

export interface Attempt extends QuizParticipant {
  myStatus: 'started' | 'ended' | 'giveup';
  totalPoint: number;
}

/**
 * What a seed becomes. `mine` is gone because it has been turned into attempts, and both times are
 * filled in even for a quiz without a schedule.
 */
export interface Quiz
  extends Omit<Seed, 'mine'>, Required<Pick<QuizState, 'startTime' | 'endTime'>> {
  /** Attempts stand under the ids of employees. */
  attempts: Map<string, Attempt>;
}

/**
 * Points for one right answer. The rule 'Right answer in a quiz' in the points seeds has its own
 * 20, which does not follow a change here.
 */
export const POINTS = 20;
/** Quizzes that can no longer be played had so many questions. */
const USUAL_QUESTIONS = 5;

/**
 * The first answer passed must be the right one. Answers with pictures cannot be given this way,
 * so 'recycling-bins' writes such a question out in full.
 */
const ask = (question: string, ...answers: string[]): Question => ({
  question,
  answers: answers.map((answer) => ({ answer })),
});

const running: Seed[] = [
  {
    id: 'office',
    name: 'Know Your Office',
    imageID: 'office',
    description:
      'Five questions about the place where we work. Whoever has been on every floor is at an advantage.',
    duration: '00:10:00',
    endsIn: 78,
    quota: 0,
    players: 9,
    questions: [
      ask(
        'On which floor of the tower is the clinic?',
        'Floor 3',
        'Floor 8',
        'Floor 12',
        'Floor 21',
      ),
      ask(
        'What do you need to enter the building as a guest?',
        'An invitation with a QR code',
        'A business card',
        'Nothing at all',
        'The host’s password',
      ),
      ask('When does the last shuttle car leave?', '20:30', '17:00', '18:15', 'At midnight'),
      ask(
        'Where do you report a broken air conditioner?',
        'In the app, under Forms',
        'At the canteen',
        'To the colleague beside you',
        'On a note at the door',
      ),
      ask('How many people fit into the meeting room Danau Toba?', '24', '6', '12', '60'),
    ],
  },
  {
    id: 'safety',
    name: 'Safety First in 60 Seconds',
    imageID: 'safety',
    description: 'One minute, four questions. In an emergency there is not more time either.',
    duration: '00:01:00',
    endsIn: 30,
    quota: 100,
    players: 14,
    questions: [
      ask(
        'The fire alarm rings. What do you take with you?',
        'Only what I wear',
        'My laptop and its charger',
        'All my belongings',
        'The plant on my desk',
      ),
      ask(
        'Which way out do you take?',
        'The stairs',
        'The lift',
        'The window',
        'The car park ramp',
      ),
      ask(
        'Where do we meet outside?',
        'At the assembly point',
        'In the nearest café',
        'At the bus stop',
        'At home',
      ),
      ask(
        'Who may go back inside first?',
        'Nobody before the all-clear',
        'Whoever forgot a phone',
        'The tallest',
        'Leaders',
      ),
    ],
  },
  {
    id: 'archipelago',
    name: 'Tebak Kota di Nusantara',
    imageID: 'archipelago',
    description:
      'Seberapa jauh Anda mengenal kota-kota tempat rekan kita bekerja? Tanpa batas waktu.',
    duration: '00:00:00',
    endsIn: 200,
    quota: 0,
    players: 11,
    questions: [
      ask('Kota mana yang dijuluki Kota Kembang?', 'Bandung', 'Malang', 'Surabaya', 'Medan'),
      ask('Jembatan Ampera ada di kota…', 'Palembang', 'Pontianak', 'Banjarmasin', 'Jambi'),
      ask('Di kota mana Benteng Rotterdam berada?', 'Makassar', 'Ambon', 'Manado', 'Bengkulu'),
      ask('Danau Toba paling dekat dengan kota…', 'Parapat', 'Padang', 'Pekanbaru', 'Palu'),
      ask('Tugu Khatulistiwa berdiri di…', 'Pontianak', 'Samarinda', 'Ternate', 'Sorong'),
    ],
  },
  {
    id: 'recycling-bins',
    name: 'Green Office: What Goes Where?',
    imageID: 'recycling',
    description: 'Three bins, many doubts. Show that you know them.',
    duration: '00:03:00',
    endsIn: 6,
    quota: 0,
    players: 7,
    questions: [
      {
        question: 'Which of these belongs into the blue bin?',
        imageID: 'recycling',
        answers: [
          { answer: 'A newspaper', imageID: 'newspaper' },
          { answer: 'A battery', imageID: 'battery' },
          { answer: 'A banana peel', imageID: 'banana' },
          { answer: 'A glass of milk', imageID: 'milk' },
        ],
      },
      ask(
        'Where do empty batteries go?',
        'Into the box at the reception',
        'Into the blue bin',
        'Into the green bin',
        'Into a drawer',
      ),
    ],
  },
  {
    id: 'phishing',
    name: 'Can You Spot the Phishing Mail?',
    imageID: 'phishing',
    description: 'Ten mails, one of them false.',
    duration: '00:05:00',
    endsIn: 52,
    quota: 0,
    players: 12,
    mine: 'giveup',
    questions: [],
  },
  {
    id: 'ramadan',
    name: 'Tradisi Ramadan di Berbagai Daerah',
    imageID: 'ramadan',
    description: 'Dari meugang hingga padusan.',
    duration: '00:08:00',
    endsIn: 120,
    quota: 0,
    players: 17,
    mine: 'ended',
    questions: [],
  },
  {
    id: 'early-birds',
    name: 'For the First Ten: Coffee with the Directors',
    imageID: 'music',
    description: 'The ten fastest have a coffee with our directors.',
    duration: '00:05:00',
    endsIn: 20,
    quota: 10,
    players: 10,
    questions: [],
  },
  {
    id: 'new-year',
    name: 'New Year Warm-up',
    imageID: 'space',
    description: 'A few questions to begin the year.',
    duration: '00:05:00',
    endsIn: -26,
    quota: 0,
    players: 13,
    questions: [],
  },
  {
    id: 'welcome',
    name: 'Welcome to New Vireon',
    imageID: 'welcome',
    description:
      'Find out what the app can do for you. It runs as long as there are new colleagues.',
    duration: '00:00:00',
    quota: 0,
    players: 16,
    questions: [
      ask(
        'Where do you see which colleagues are in the office today?',
        'In the health dashboard',
        'In the auction',
        'In the settings',
        'Nowhere',
      ),
      ask(
        'How do you unlock the app?',
        'With my PIN or fingerprint',
        'With my employee number',
        'With a phone call',
        'By shaking the phone',
      ),
    ],
  },
  {
    id: 'network',
    name: 'How a Call Finds Its Way',
    imageID: 'network',
    description: 'From one phone to the other in less than a second: do you know the stations?',
    duration: '00:05:00',
    endsIn: 96,
    quota: 50,
    players: 5,
    questions: [
      ask(
        'What does a phone talk to first?',
        'The nearest base station',
        'A satellite',
        'The other phone',
        'The billing system',
      ),
      ask(
        'What carries most of our traffic?',
        'Optical fibre',
        'Copper',
        'Radio links',
        'Satellites',
      ),
      ask('What does the 5 in 5G stand for?', 'The generation', 'Gigabits', 'Antennas', 'Cities'),
    ],
  },
  {
    id: 'food',
    name: 'Masakan Nusantara',
    imageID: 'food',
    description: 'Jangan dimainkan saat lapar.',
    duration: '00:04:00',
    endsIn: 144,
    quota: 0,
    players: 8,
    questions: [
      ask('Rendang berasal dari…', 'Sumatra Barat', 'Bali', 'Jawa Timur', 'Papua'),
      ask('Bahan utama papeda adalah…', 'Sagu', 'Beras', 'Jagung', 'Singkong'),
      ask('Coto adalah hidangan khas…', 'Makassar', 'Solo', 'Aceh', 'Banten'),
    ],
  },
  {
    id: 'sports',
    name: 'Sports Day Trivia',
    imageID: 'sports',
    description: 'Warm up for the sports day.',
    duration: '00:03:00',
    endsIn: 168,
    quota: 0,
    players: 4,
    questions: [
      ask('How many points win a game of badminton?', '21', '11', '15', '25'),
      ask('How many players has a futsal team on the court?', '5', '7', '9', '11'),
    ],
  },
];

/**
 * The position of an entry decides its id, its end, its number of players and whether the first
 * employees have played it. Add new ones at the end, since an insertion further up shifts all of
 * these for the entries below.
 */
const past = [
  ['Hari Batik: Kenali Motifnya', 'music'],
  ['Data Privacy in Daily Work', 'phishing'],
  ['Animals of Indonesia', 'animals'],
  ['Digital Skills: Spreadsheets', 'digital'],
  ['Quarterly Results for Everyone', 'office'],
  ['Keselamatan di Lapangan', 'safety'],
  ['The History of Our Network', 'network'],
  ['Space and Satellites', 'space'],
  ['Kuis Hari Kemerdekaan', 'archipelago'],
  ['Office Ergonomics', 'digital'],
  ['Resep Kantin Favorit', 'food'],
  ['Thomas Cup Special', 'sports'],
  ['Plant a Tree: The Quiz', 'recycling'],
] as const;

/**
 * Past quizzes ended 11 days apart, the first 9 days ago and the thirteenth 9 + 11 * 12 = 141 days
 * ago. The two special player counts stand at odd positions, where `mine` is unset; at an even
 * one, six more attempts could join them.
 */
const seeds: Seed[] = [
  ...running,
  ...past.map(([name, imageID], at): Seed => ({
    id: `past-${at + 1}`,
    name,
    imageID,
    description: name,
    duration: '00:05:00',
    endsIn: -24 * (9 + 11 * at),
    hasEnded: true,
    quota: 0,
    // One quiz has fewer players than a podium holds, and one has none.
    players: { 3: 2, 5: 0 }[at] ?? between(6, 18, name),
    // The first employees have missed every other quiz.
    mine: at % 2 === 0 ? 'ended' : undefined,
    questions: [],
  })),
];

/**
 * Expects "hours:minutes:seconds", so '00:10:00' gives (0 * 60 + 10) * 60 + 0 = 600. The result 0
 * means no limit, and callers test for it.
 */
const secondsOf = ({ duration }: Pick<Seed, 'duration'>) => {
  const [hours, minutes, seconds] = duration.split(':').map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
};

/** When the time of an attempt is up, if the quiz has a limit. */
export const runsOut = (quiz: Pick<Seed, 'duration'>, start: Dayjs) =>
  secondsOf(quiz) > 0 ? start.add(secondsOf(quiz), 'second').format() : undefined;

function seedAttempt(quiz: Seed, { id: userId, name }: Employee, myStatus: 'ended' | 'giveup') {
  const key = `${quiz.id} ${userId}`;
  // Picks a day on which the quiz was surely open. For an open quiz this is -1, so attempts fall
  // on yesterday or the day before. With `endsIn` -26 it is floor(-26 / 24) - 1 = -3, so they fall
  // three or four days back, after the start and before the end.
  const lastDay = Math.floor(Math.min(quiz.endsIn ?? 0, 0) / 24) - 1;
  // Each value has its own word in its key. With one key for all, the hash would be the same, and
  // the minute would always equal the second.
  const start = day(lastDay - between(0, 1, `day ${key}`), between(8, 16, `hour ${key}`))
    .minute(between(0, 59, `minute ${key}`))
    .second(between(0, 59, `second ${key}`));
  // Keeps the score within reach: a quiz with three questions gives 20, 40 or 60 points. An empty
  // list counts as five questions, so up to 100.
  const most = quiz.questions.length || USUAL_QUESTIONS;
  // Nobody takes longer than the limit: in 'safety' an attempt lasts 20 to 60 seconds. Without a
  // limit `secondsOf` gives 0, so 400 seconds is the most, and `expiredTime` stays undefined. The
  // limit must not be under 20 seconds, the least that is drawn.
  const attempt: Attempt = {
    userId,
    name,
    myStatus,
    totalPoint: POINTS * between(1, most, `score ${key}`),
    startTime: start.format(),
    endTime: start.add(between(20, secondsOf(quiz) || 400, `time ${key}`), 'second').format(),
    expiredTime: runsOut(quiz, start),
  };
  return attempt;
}

function seedQuiz({ mine, ...seed }: Seed): Quiz {
  const { players, endsIn } = seed;
  // A quiz that is over began four days before its end, any other four days before now.
  // `seedAttempt` relies on this span when it picks a day.
  const start = now()
    .subtract(4, 'day')
    .add(Math.min(endsIn ?? 0, 0), 'hour');
  // A quiz without a schedule gets an end one day before its start, an order that no real schedule
  // has. Zero hours would still count as a schedule, hence the comparison with undefined.
  const end = endsIn === undefined ? start.subtract(1, 'day') : now().add(endsIn, 'hour');
  // The players are taken from the end of the list of employees. For 0 players, `-players` is
  // falsy and the slice starts at the length, which gives nobody; `slice(-0)` would give
  // everybody. The six attempts for `mine` come from the front of the list.
  const attempts = [
    ...employees
      .slice(-players || employees.length)
      .map((each) => seedAttempt(seed, each, 'ended')),
    ...(mine ? employees.slice(0, 6).map((each) => seedAttempt(seed, each, mine)) : []),
  ];
  // The order of `attempts` matters here. If an employee is in both groups, the later entry wins
  // in the map, so the status from `mine` replaces 'ended'. Score and times are equal in both, as
  // their keys leave out the status.
  return {
    ...seed,
    startTime: start.format(),
    endTime: end.format(),
    attempts: new Map(attempts.map((attempt) => [attempt.userId, attempt])),
  };
}

export const seedQuizzes = () => seeds.map(seedQuiz);
