export { LABEL_TYPES } from './labels';
export { navigateToAuction, navigateToAuctionList } from './routes';
