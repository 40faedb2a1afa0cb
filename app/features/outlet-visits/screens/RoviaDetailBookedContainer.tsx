/*
 * Leads through one visit in three steps kept in local state: details, the visit at the outlet,
 * and the closing screen. The visit itself comes from the reducer and must have been put there
 * before, as nothing is loaded here. The visit can be started only on its planned day, while a
 * report can be written from the details on any day.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { dayOf } from '@/components/text/dates';
import { useSelector } from '@/core/store/state';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { ScheduleDetailView } from '../components/ScheduleDetailView';
import { VisitButtons } from '../components/VisitButtons';
import { VisitCompletedView } from '../components/VisitCompletedView';
import { VisitRetailOutletView } from '../components/VisitRetailOutletView';
import { useReport } from '../use-report';

export default function RoviaDetailBookedContainer() {
  const t = useTexts();
  // Has the same form as the result of dayOf, so the button below can compare two strings. On 5
  // March 2026, "2026-03-05 23:30:00" matches, but "2026-03-04" and "2026-03-06" do not.
  const today = useTime('day').format('YYYY-MM-DD');
  const schedule = useSelector(({ roviaReducer }) => roviaReducer.schedule);
  const [state, setState] = useState<'Detail' | 'VisitRetailOutlet' | 'Completed'>('Detail');
  // Stands before the early returns, because hooks must run in the same order on every render. The
  // visit may still be absent here.
  const report = useReport(schedule?.id);

  if (state === 'Completed')
    return (
      <Screen hideBackIcon title={t('general.finish')}>
        <VisitCompletedView />
      </Screen>
    );
  // If the visit is absent, this step falls through to the details, which then show only the
  // title.
  if (state === 'VisitRetailOutlet' && schedule)
    return (
      <Screen
        backKeyLeaves
        title={t('rovia.detail_schedule.title_visit_retail_outlet')}
        onBack={() => setState('Detail')}
      >
        <VisitRetailOutletView schedule={schedule} />
        <VisitButtons schedule={schedule} onFinished={() => setState('Completed')} />
      </Screen>
    );
  return (
    <Screen title={t('rovia.detail_schedule.title')}>
      {schedule && (
        <>
          <ScheduleDetailView schedule={schedule} />
          <BottomBar>
            <Button
              filled
              disabled={dayOf(schedule.scheduleDate ?? '') !== today}
              onPress={() => setState('VisitRetailOutlet')}
            >
              {t('rovia.detail_schedule.buttons.start_visit_ro')}
            </Button>
            <Button disabled={report.isSending} onPress={report.write}>
              {t('rovia.detail_schedule.buttons.report_ro')}
            </Button>
          </BottomBar>
        </>
      )}
    </Screen>
  );
}
