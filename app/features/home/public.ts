export { getUserMenu, requestDolphinData, setDrawerOpen } from './actions';
