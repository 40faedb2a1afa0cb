/*
 * Exposes the dashboard's tab bar, imported lazily, and its hook.
 */
import { lazyComponent } from '@/components/loading/lazy-component';

export const HealthDashboardTabBar = lazyComponent(
  () => import('./components/HealthDashboardTabBar'),
);
export { useTabBarRoom } from './use-tab-bar-room';
