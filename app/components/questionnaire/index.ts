import { lazyComponent } from '../loading/lazy-component';

export { noAnswers } from './types';
export type { Answers, Question, QuestionnaireQuestion } from './types';

// Several features ask questions: without this, every start would read how.
export const Questionnaire = lazyComponent(() => import('./Questionnaire'));
