/*
 * Lists the days for which the user has not declared their working time. `usePageTurning` loads
 * the pages, and `useReportFilter` works on that list and supplies the button in the header. No
 * sections of chips are passed to the filter, only today as the latest day.
 */
import { usePageTurning } from '@/components/lists/use-page-turning';
import { dateText } from '@/components/text/dates';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

import { requestClockifyReport } from '../actions';
import { unfiltered } from '../filter';
import type { UndeclaredDay } from '../types';
import { useReportFilter } from '../use-report-filter';
import { PagedList } from './PagedList';
import { ReportHeader } from './ReportHeader';
import { ReportRow } from './ReportRow';

/**
 * Needs nothing from the component, so it stands outside and is the same function on each render.
 */
const renderDay = ({ date, category }: UndeclaredDay) => (
  <ReportRow
    title={dateText(date, 'D MMM YYYY')}
    text={category}
    color={Colors.TEXT_ERROR_RED_COLOR}
  />
);

export function TimeManagementReportList() {
  const t = useTexts();
  // Starts on page 1, in the order `DESC` and without a period.
  const list = usePageTurning(requestClockifyReport, unfiltered);
  const bar = useReportFilter(list, { maxDate: today() });
  return (
    <PagedList
      {...list}
      renderRow={renderDay}
      emptyText={t('reports.productivity_reports.health_workplace.list_empty')}
      header={
        <ReportHeader {...bar} title={t('reports.productivity_reports.clockify.detail_sub_title')}>
          <Caption>{t('reports.productivity_reports.clockify.detail_sub_text')}</Caption>
        </ReportHeader>
      }
    />
  );
}
