export { getScheduleRODetail, noteSurvey } from './actions';
