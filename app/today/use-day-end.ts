import { useNewDay } from '@/core/loading/use-new-day';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';

import { today } from './days';

/** Closes a screen about this day when the day is over. A user who sees it comes to the dashboard. */
export function useDayEnd(date: string) {
  const { close, isOnTop } = useThisScreen();
  useNewDay(() => {
    if (date >= today()) return;
    if (isOnTop()) navigateToHealthDashboard();
    close();
  });
}
