export { getSelfAssessmentSubmittedData } from './actions';
export { SELF_ASSESSMENT_STEPS } from './steps';
