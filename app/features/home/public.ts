export { getUserMenu, requestDolphinData } from './actions';
