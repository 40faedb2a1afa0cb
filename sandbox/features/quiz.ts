import { readFile } from 'node:fs/promises';
import { posix } from 'node:path';

import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import type {
  QuizDetails,
  QuizLeaderboard,
  QuizParticipant,
  QuizResult,
  QuizState,
} from '../../app/features/quiz/types';
import {
  envelope,
  Refusal,
  withoutSignIn,
  type Backend,
  type Call,
  type PanelEntries,
} from '../backend';
import { earnedPoints } from '../earned-points';
import { employees, type Employee } from '../employees';
import { quizzes, type Question, type Quiz } from '../quizzes';
import { between, day, paged } from '../seeds';

const [ENDED, GONE, FULL] = [100002, 100010, 100011];
const POINTS = 20;
/** How many questions the quizzes had that can no longer be played. */
const USUAL_QUESTIONS = 5;

interface Attempt extends QuizParticipant {
  myStatus: 'started' | 'ended' | 'giveup';
}

const idOf = (question: Question) => `q-${question.answers[0].answer.length}-${question.question}`;

/** The answers in the order that the players see: the right one has no place of its own. */
const asked = (question: Question, at: number) => ({
  id: idOf(question),
  question: question.question,
  imageID: question.imageID,
  orderNo: at + 1,
  answers: question.answers.map(({ answer, imageID }) => ({
    id: answer,
    answer,
    imageID,
    orderNo: between(1, 1000, answer + question.question),
  })),
});

const secondsOf = ({ duration }: Quiz) => {
  const [hours, minutes, seconds] = duration.split(':').map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
};

const runsOut = (quiz: Quiz, start: dayjs.Dayjs) =>
  secondsOf(quiz) > 0 ? start.add(secondsOf(quiz), 'second').format() : undefined;

const playedFor = ({ startTime, endTime }: Attempt) => dayjs(endTime).diff(startTime);

/** What somebody has done before the sandbox was started. */
function seedAttempt(quiz: Quiz, { id: userId, name }: Employee, myStatus: 'ended' | 'giveup') {
  const key = `${quiz.id} ${userId}`;
  const lastDay = Math.floor(Math.min(quiz.endsIn ?? 0, 0) / 24) - 1;
  const start = day(lastDay - between(0, 1, `day ${key}`), between(8, 16, `hour ${key}`))
    .minute(between(0, 59, `minute ${key}`))
    .second(between(0, 59, `second ${key}`));
  const most = quiz.questions.length || USUAL_QUESTIONS;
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

/** Those who mostly sign in find the quiz as its seed says; the others have played. */
const seedAttempts = (quiz: Quiz) => [
  ...employees
    .slice(-quiz.players || employees.length)
    .map((each) => seedAttempt(quiz, each, 'ended')),
  ...(quiz.mine
    ? employees.slice(0, 6).map((each) => seedAttempt(quiz, each, quiz.mine ?? 'ended'))
    : []),
];

export default (): Backend => {
  const attempts = new Map(
    quizzes.map((quiz) => [
      quiz.id,
      new Map(seedAttempts(quiz).map((attempt) => [attempt.userId, attempt])),
    ]),
  );
  const opened = now();

  const find = ({ params, employee }: Call<never>) => {
    const quiz = quizzes.find(({ id }) => id === params.id);
    const played = attempts.get(params.id);
    if (!quiz || !played) throw new Refusal(400, GONE);
    return { quiz, played, mine: played.get(employee.id) };
  };

  const stateOf = (quiz: Quiz, { id }: Employee): QuizState => {
    const played = attempts.get(quiz.id);
    const start = opened.subtract(4, 'day').add(Math.min(quiz.endsIn ?? 0, 0), 'hour');
    const end =
      quiz.endsIn === undefined ? start.subtract(1, 'day') : opened.add(quiz.endsIn, 'hour');
    return {
      status: quiz.hasEnded ? 'end' : 'live',
      myStatus: played?.get(id)?.myStatus ?? 'none',
      quota: quiz.quota,
      taken: played?.size,
      startTime: start.format(),
      endTime: end.format(),
    };
  };
  const summaryOf = (quiz: Quiz, employee: Employee) => {
    const { id, name, imageID } = quiz;
    return { id, name, imageID, ...stateOf(quiz, employee) };
  };

  /** The attempt that runs, or the reason why there is none. */
  const running = (call: Call<never>) => {
    const { quiz, mine } = find(call);
    if (mine?.myStatus !== 'started') throw new Refusal(400, quiz.hasEnded ? ENDED : GONE);
    return { quiz, mine };
  };

  return {
    'GET /cms/quiz/count-status': () => {
      const ended = quizzes.filter(({ hasEnded }) => hasEnded).length;
      return envelope([
        { status: 'ONGOING', value: quizzes.length - ended },
        { status: 'COMPLETED', value: ended },
      ]);
    },
    'GET /cms/quiz/myquiz': ({ query, employee }) =>
      paged(
        quizzes
          .filter(({ hasEnded }) => !!hasEnded === (query.status === 'COMPLETED'))
          .map((quiz) => summaryOf(quiz, employee)),
        query,
      ),
    'GET /cms/quiz/:id': (call) => {
      const { quiz } = find(call);
      const { description, duration, questions } = quiz;
      const details = { description, duration, questions: questions.map(asked) };
      return envelope<QuizDetails>({ ...summaryOf(quiz, call.employee), ...details });
    },
    'POST /cms/quiz/:id/start': (call) => {
      const { quiz, played, mine } = find(call);
      const { id: userId, name } = call.employee;
      // Who comes back finds the clock as it was.
      if (mine?.myStatus === 'started') return envelope({ expiredTime: mine.expiredTime });
      if (quiz.hasEnded || mine) throw new Refusal(400, ENDED);
      if (quiz.quota > 0 && played.size >= quiz.quota) throw new Refusal(400, FULL);
      const startTime = now().format();
      const expiredTime = runsOut(quiz, now());
      const attempt = { userId, name, totalPoint: 0, startTime, endTime: '', expiredTime };
      played.set(userId, { ...attempt, myStatus: 'started' });
      return envelope({ expiredTime });
    },
    'POST /cms/quiz/:id/answer': (
      call: Call<{ answers: { questionId: string; answerId: string }[] }>,
    ) => {
      const { quiz, mine } = running(call as Call<never>);
      const isRight = (question: Question) =>
        call.body.answers.some(
          ({ questionId, answerId }) =>
            questionId === idOf(question) && answerId === question.answers[0].answer,
        );
      const correctAnswer = quiz.questions.filter(isRight).length;
      const totalPoint = correctAnswer * POINTS;
      Object.assign(mine, { myStatus: 'ended', totalPoint, endTime: now().format() });
      earnedPoints().add(call.employee.id, `Quiz: ${quiz.name}`, totalPoint);
      return envelope<QuizResult>({ correctAnswer, totalPoint });
    },
    'POST /cms/quiz/:id/giveup': (call) => {
      const { mine } = running(call);
      Object.assign(mine, { myStatus: 'giveup', endTime: now().format() });
      return envelope();
    },
    'GET /cms/quiz/:id/leaderboard': (call) => {
      const { quiz, played, mine } = find(call);
      const users = [...played.values()]
        .filter(({ myStatus }) => myStatus === 'ended')
        .sort((a, b) => b.totalPoint - a.totalPoint || playedFor(a) - playedFor(b));
      return envelope<QuizLeaderboard>({
        ...stateOf(quiz, call.employee),
        users: users.map(({ myStatus, ...participant }) => participant),
        myTotalPoint: mine?.totalPoint,
        myRank: users.findIndex(({ userId }) => userId === call.employee.id) + 1,
        myStartTime: mine?.startTime,
        myEndTime: mine?.endTime,
        myExpiredTime: mine?.expiredTime,
      });
    },
    'GET /cms/quiz/image/:id': withoutSignIn(async ({ params, reply }) => {
      const name = `${posix.basename(params.id)}.png`;
      const read = (folder: string) => readFile(`sandbox/pictures/sample/${folder}/${name}`);
      const picture = await read('quizzes').catch(() => read('answers').catch(() => undefined));
      return picture ? reply.type('image/png').send(picture) : reply.code(404).send();
    }),
  };
};

export const panel = (): PanelEntries => ({
  link: [{ name: 'A quiz', value: '/prod/portal/en/quiz/join?quizID=safety' }],
});
