export { getLatestMarketData, requestDolphinData } from './actions';
export { reportUse } from './report-use';
