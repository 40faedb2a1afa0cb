export { requestDolphinData, requestDolphinToken } from './actions';
export { reportUse } from './report-use';
export * from './routes';
