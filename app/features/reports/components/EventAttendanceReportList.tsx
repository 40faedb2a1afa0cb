/*
 * Lists the mandatory events that the user has joined or missed, one page at a time.
 * `usePageTurning` loads the pages, `useReportFilter` works on that same list and supplies the
 * filter button, and both results are spread over `PagedList` and its header. The card type
 * decides what is loaded as well as the title and the colour of the rows.
 */
import { useCallback } from 'react';

import { usePageTurning } from '@/components/lists/use-page-turning';
import { shownDay } from '@/components/text/dates';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

import { requestEventsReport } from '../actions';
import { unfiltered } from '../filter';
import type { CompanyEvent } from '../types';
import { useReportFilter } from '../use-report-filter';
import { PagedList } from './PagedList';
import { ReportHeader } from './ReportHeader';
import { ReportRow } from './ReportRow';

export function EventAttendanceReportList({ cardType }: { cardType: 'JOINED' | 'NOT_JOINED' }) {
  const t = useTexts();
  // The card type has to be among the parameters, or the request could not tell joined events from
  // missed ones.
  const list = usePageTurning(requestEventsReport, { ...unfiltered, cardType });
  const bar = useReportFilter(list, { maxDate: today() });
  const hasMissed = cardType === 'NOT_JOINED';
  const color = hasMissed ? Colors.TEXT_ERROR_RED_COLOR : Colors.PRIMARY_BLUE_COLOR;
  // Stays the same function until the colour changes.
  const renderRow = useCallback(
    ({ event, date }: CompanyEvent) => (
      <ReportRow title={event} text={shownDay(date)} color={color} />
    ),
    [color],
  );
  const title = hasMissed ? 'title_not_attendance' : 'title_attendance';
  return (
    <PagedList
      {...list}
      renderRow={renderRow}
      emptyText={t('reports.productivity_reports.health_workplace.list_empty')}
      header={
        <ReportHeader
          {...bar}
          title={t(`reports.productivity_reports.mandatory_corp.event.${title}`)}
        />
      }
    />
  );
}
