/*
 * Runs quizzes from the list to the final ranking, with the attempts of the players kept in a map
 * inside each quiz. The showing routes read that state and the playing routes change it; both get
 * the same quizzes array. An attempt is started once, and then either answered, which scores it
 * and books the points, or given up. After that it cannot be started again.
 */
import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import type {
  QuizDetails,
  QuizLeaderboard,
  QuizResult,
  QuizSummary,
} from '../../app/features/quiz/types';
import {
  envelope,
  paged,
  refuse,
  withoutSignIn,
  type Backend,
  type Call,
  type PanelEntries,
} from '../backend';
import { addPoints } from '../records/earned-points';
import {
  POINTS,
  runsOut,
  seedQuizzes,
  type Attempt,
  type Question,
  type Quiz,
} from '../seeds/quizzes';
import { between } from '../seeds/values';
import { sendPicture } from '../send-picture';

/**
 * Error codes passed to refuse: the quiz is over for this player, it cannot be found or is not
 * being played, or its places are taken.
 */
const [ENDED, GONE, FULL] = [100002, 100010, 100011];

export default (): Backend => {
  const quizzes = seedQuizzes();
  return { ...showing(quizzes), ...playing(quizzes) };
};

export const panel = (): PanelEntries => ({
  link: [{ name: 'A quiz', value: '/prod/portal/en/quiz/join?quizID=safety' }],
});

const showing = (quizzes: Quiz[]): Backend => ({
  'GET /cms/quiz/count-status': () => {
    // What has not ended counts as ongoing, so the two values add up to the number of quizzes.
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
        .map((quiz) => summaryOf(quiz, employee.id)),
      query,
    ),
  'GET /cms/quiz/:id': (call) => {
    const { quiz } = find(quizzes, call);
    const { description, duration, questions } = quiz;
    // Questions go out through asked, never as stored, because the stored order has the right
    // answer first.
    const details = { description, duration, questions: questions.map(asked) };
    return envelope<QuizDetails>({ ...summaryOf(quiz, call.employee.id), ...details });
  },
  'GET /cms/quiz/:id/leaderboard': (call) => {
    const { quiz, mine } = find(quizzes, call);
    // Takes id, name and imageID out, so that state holds only what the leaderboard passes on.
    const { id, name, imageID, ...state } = summaryOf(quiz, call.employee.id);
    // Only finished attempts are ranked, by points and then by the shorter playing time. The map's
    // values are spread into a new array, as sort needs one.
    const users = [...quiz.attempts.values()]
      .filter(({ myStatus }) => myStatus === 'ended')
      .sort((a, b) => b.totalPoint - a.totalPoint || playedFor(a) - playedFor(b));
    return envelope<QuizLeaderboard>({
      ...state,
      users: users.map(({ myStatus, ...participant }) => participant),
      myTotalPoint: mine?.totalPoint,
      myRank: users.findIndex(({ userId }) => userId === call.employee.id) + 1,
      myStartTime: mine?.startTime,
      myEndTime: mine?.endTime,
      myExpiredTime: mine?.expiredTime,
    });
  },
  'GET /cms/quiz/image/:id': withoutSignIn(({ params: { id }, reply }) => {
    // Quiz and answer pictures share one address; an id that belongs to no quiz is looked up among
    // the answers.
    const isQuiz = quizzes.some(({ imageID }) => imageID === id);
    return sendPicture(reply, `sample/${isQuiz ? 'quizzes' : 'answers'}/${id}.png`);
  }),
});

const playing = (quizzes: Quiz[]): Backend => ({
  'POST /cms/quiz/:id/start': (call) => {
    const { quiz, mine } = find(quizzes, call);
    const { hasEnded, quota, attempts } = quiz;
    const { id: userId, name } = call.employee;
    // A player who comes back continues with the same time limit.
    if (mine?.myStatus === 'started') return envelope({ expiredTime: mine.expiredTime });
    // An attempt that is still here was finished or given up, so a second try gets the same code
    // as a quiz that has ended. This must follow the check for a started attempt, or a returning
    // player would be refused.
    if (hasEnded || mine) refuse(400, ENDED);
    // A quota of 0 means no limit. Attempts that were given up still take a place.
    if (quota > 0 && attempts.size >= quota) refuse(400, FULL);
    const startTime = now().format();
    const expiredTime = runsOut(quiz, now());
    const attempt = { userId, name, totalPoint: 0, startTime, endTime: '', expiredTime };
    attempts.set(userId, { ...attempt, myStatus: 'started' });
    return envelope({ expiredTime });
  },
  'POST /cms/quiz/:id/answer': (
    call: Call<{ answers: { questionId: string; answerId: string }[] }>,
  ) => {
    const { quiz, mine } = findRunning(quizzes, call);
    // The first stored answer is the right one. The answer text serves as its id, as in asked, so
    // comparing texts is enough.
    const isRight = (question: Question) =>
      call.body.answers.some(
        ({ questionId, answerId }) =>
          questionId === idOf(question) && answerId === question.answers[0].answer,
      );
    // Counts questions, not submitted answers, so sending the same right answer twice scores once.
    const correctAnswer = quiz.questions.filter(isRight).length;
    const totalPoint = correctAnswer * POINTS;
    // Changes the attempt inside the map. The status is no longer "started", so a second
    // submission is refused and the points below are not booked again.
    Object.assign(mine, { myStatus: 'ended', totalPoint, endTime: now().format() });
    addPoints(call.employee.id, `Quiz: ${quiz.name}`, totalPoint);
    return envelope<QuizResult>({ correctAnswer, totalPoint });
  },
  'POST /cms/quiz/:id/giveup': (call) => {
    const { mine } = findRunning(quizzes, call);
    Object.assign(mine, { myStatus: 'giveup', endTime: now().format() });
    return envelope();
  },
});

function find(quizzes: Quiz[], { params, employee }: Call) {
  const quiz = quizzes.find(({ id }) => id === params.id) ?? refuse(400, GONE);
  return { quiz, mine: quiz.attempts.get(employee.id) };
}

/** Finds the running attempt, or refuses with the reason. */
function findRunning(quizzes: Quiz[], call: Call) {
  const { quiz, mine } = find(quizzes, call);
  // Covers a player without an attempt as well as one whose attempt is over.
  if (mine?.myStatus !== 'started') refuse(400, quiz.hasEnded ? ENDED : GONE);
  return { quiz, mine };
}

/**
 * The status is about the quiz, and myStatus about this employee, with "none" when there is no
 * attempt. Everybody who has started counts as taken.
 */
function summaryOf(quiz: Quiz, userId: string): QuizSummary {
  const { id, name, imageID, quota, startTime, endTime, attempts } = quiz;
  return {
    ...{ id, name, imageID },
    status: quiz.hasEnded ? 'end' : 'live',
    myStatus: attempts.get(userId)?.myStatus ?? 'none',
    ...{ quota, taken: attempts.size, startTime, endTime },
  };
}

/**
 * Milliseconds between start and end. It needs a finished attempt, since endTime is empty until
 * then.
 */
const playedFor = ({ startTime, endTime }: Attempt) => dayjs(endTime).diff(startTime);

/**
 * Built from the content alone, so the id sent with a question can be computed again when the
 * answers arrive. "Where?" with the first answer "Here" becomes q-4-Where?.
 */
const idOf = (question: Question) => `q-${question.answers[0].answer.length}-${question.question}`;

/** Mixes the answers, so that the place of the right one does not give it away. */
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
