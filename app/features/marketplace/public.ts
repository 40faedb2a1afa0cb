export { navigateToMarketplace, navigateToMarketplaceProduct } from './routes';
