/** The state of a quiz, and of the user's attempt. */
export interface QuizState {
  status?: 'live' | 'end';
  /** Anything else means that it has not been played yet. */
  myStatus?: 'started' | 'ended' | 'giveup' | (string & {});
  /** The most participants; 0 for any number. */
  quota?: number;
  taken?: number;
  startTime?: string;
  /** Earlier than the start if the quiz has no schedule. */
  endTime?: string;
}

export interface QuizSummary extends QuizState {
  id: string;
  name: string;
  imageID?: string;
}

export interface QuizDetails extends QuizSummary {
  description?: string;
  /** "HH:mm:ss"; "00:00:00" is no limit. */
  duration?: string;
  questions?: QuizQuestion[];
}

export interface QuizQuestion {
  id: string;
  question?: string;
  imageID?: string;
  orderNo: number;
  answers: QuizAnswer[];
}

interface QuizAnswer {
  id: string;
  answer: string;
  imageID?: string;
  orderNo: number;
}

/** A tab of the list. */
export interface QuizCategory {
  status: string;
  /** How many quizzes it holds. */
  value: number;
}

export interface QuizTimeInfo {
  /** Absent when there is no time limit. */
  expiredTime?: string;
}

export interface AskedQuestion extends QuizQuestion {
  hasAnswered: boolean;
  answers: (QuizAnswer & { isSelected: boolean })[];
}

/** An attempt, with what the user has answered so far. */
export interface QuizProgressEntry {
  /** The quiz's id. */
  id: string;
  /** The user who plays. */
  playerId?: string;
  name: string;
  quizQuestions: AskedQuestion[];
  timeInfo: QuizTimeInfo;
}

export interface QuizResult {
  correctAnswer: number;
  totalPoint: number;
}

export interface QuizParticipant {
  userId: string;
  name: string;
  totalPoint?: number;
  startTime: string;
  endTime: string;
  /** When the time was up. */
  expiredTime?: string;
}

export interface QuizLeaderboard extends QuizState {
  /** The best first. */
  users?: QuizParticipant[];
  myTotalPoint?: number;
  myRank?: number;
  myStartTime?: string;
  myEndTime?: string;
  myExpiredTime?: string;
}
