export { getUserMenu, requestDolphinData, setDrawerOpen } from './actions';
export { useMenuName } from './menu';
export { useMenuTarget } from './use-menu-target';
