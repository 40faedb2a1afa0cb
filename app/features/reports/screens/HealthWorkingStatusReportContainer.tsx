/*
 * Shows one of three report lists, chosen by the reportType in the route params, under a matching
 * title. The lists load and filter their own data, so the screen passes on nothing but the
 * cardType of an event report.
 */
import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { EventAttendanceReportList } from '../components/EventAttendanceReportList';
import { TimeManagementReportList } from '../components/TimeManagementReportList';
import { WorkingStatusReportList } from '../components/WorkingStatusReportList';

/**
 * Has one key for each reportType, so a new type needs a title here as well as a list below.
 */
const titles = {
  WFO: 'reports.productivity_reports.health_workplace.title',
  CLOCKIFY: 'reports.productivity_reports.clockify.detail_title',
  EVENTS: 'reports.productivity_reports.mandatory_corp.title',
} as const;

export default function HealthWorkingStatusReportContainer({
  route: { params },
}: ScreenProps<'HealthWorkingStatusReportContainer'>) {
  // All three reports share this tag.
  useScreenTag('Health & Working Status Report');
  const t = useTexts();
  return (
    <Screen title={t(titles[params.reportType])}>
      {params.reportType === 'WFO' && <WorkingStatusReportList />}
      {params.reportType === 'CLOCKIFY' && <TimeManagementReportList />}
      {params.reportType === 'EVENTS' && <EventAttendanceReportList cardType={params.cardType} />}
    </Screen>
  );
}
