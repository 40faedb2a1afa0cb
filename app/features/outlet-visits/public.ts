export { getScheduleRODetail } from './actions';
export * from './routes';
