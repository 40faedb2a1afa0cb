/*
 * Shows one of two forms, depending on the `id` in the route. With an id the visit is loaded first
 * and given to the form for changes; without one the form for a new visit appears at once.
 */
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { getScheduleToChange } from '../actions';
import { ChangeScheduleForm } from '../components/ChangeScheduleForm';
import { NewScheduleForm } from '../components/NewScheduleForm';

export default function CreateAndChangeScheduleContainer({
  route,
}: ScreenProps<'CreateAndChangeScheduleContainer'>) {
  const { id } = route.params;
  const t = useTexts();
  // The hook must run on every render, also for a new visit. Without an id it gets `false` in
  // place of a query.
  const schedule = useRecord(getScheduleToChange, !!id && { id });
  useScreenTag('Rovia Create Schdule');
  return (
    <Screen title={t(id ? 'rovia.change_schedule.title' : 'rovia.create_schedule.title')}>
      {id ? (
        <Loaded isForm {...schedule}>
          {(loaded) => <ChangeScheduleForm schedule={loaded} />}
        </Loaded>
      ) : (
        <NewScheduleForm />
      )}
    </Screen>
  );
}
