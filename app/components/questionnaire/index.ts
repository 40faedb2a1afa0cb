import { lazyComponent } from '../loading/lazy-component';

export { noAnswers } from './types';
export type { Answers, Question, QuestionnaireQuestion } from './types';

// Several features use this: without lazy loading it would be part of every start.
export const Questionnaire = lazyComponent(() => import('./Questionnaire'));
