export { getLatestMarketData, requestDolphinData } from './actions';
