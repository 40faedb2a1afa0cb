export { getScheduleRODetail } from './actions';
