export { getSelfAssessmentSubmittedData } from './actions';
export * from './routes';
