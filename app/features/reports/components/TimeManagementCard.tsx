/*
 * Shows the working time a user has declared, in a form that depends on the shift type in the
 * loaded `TimeSummary`. With `SHIFT` there is one tile with days and hours, otherwise one for
 * declared and one for undeclared days. Only the undeclared tile can be pressed, and only if the
 * type is `NON_SHIFT`. The type also picks the footer, and if it is missing, a message from the
 * backend takes the footer's place.
 */
import { useRecord } from '@/core/loading/loaded';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestClockifySummaryReport } from '../actions';
import { cardDay } from '../card-day';
import { navigateToHealthWorkingStatusReport } from '../routes';
import type { TimeSummary } from '../types';
import { LoadedSummary, ReportSummaryCard } from './ReportSummaryCard';
import type { Tile } from './ReportTile';

export function TimeManagementCard() {
  const t = useTexts();
  const title = t('reports.productivity_reports.clockify.title');
  const { ic_declared, ic_undeclared } = Images.icons.reports;

  const tilesOf = (summary: TimeSummary): Tile[] => {
    // Figures that are left out count as 0. For a shift, 20 days and 160 hours read "20 Days - 160
    // Hours", the last word being the category.
    const { employeeShiftType, declaredDates = 0, notDeclaredDates = 0, totalHours = 0 } = summary;
    if (employeeShiftType === 'SHIFT')
      return [
        {
          icon: ic_declared,
          name: 'Declared & Total Working Hour',
          value: `${declaredDates} Days - ${totalHours}`,
          category: 'Hours',
        },
      ];
    // With another type or none, both tiles read "0 Days", even if the summary holds figures.
    const isKnown = employeeShiftType === 'NON_SHIFT';
    return [
      {
        icon: ic_declared,
        name: 'Declared',
        value: `${isKnown ? declaredDates : 0}`,
        category: 'Days',
      },
      {
        icon: ic_undeclared,
        name: 'Undeclared',
        value: `${isKnown ? notDeclaredDates : 0}`,
        category: 'Days',
        color: Colors.TEXT_RED_COLOR,
        disabled: !isKnown,
      },
    ];
  };

  return (
    <LoadedSummary title={title} {...useRecord(requestClockifySummaryReport)}>
      {(summary) => (
        <ReportSummaryCard
          title={title}
          subTitle={t('reports.productivity_reports.clockify.sub_title')}
          fromDate={cardDay(summary.fromDate)}
          toDate={cardDay(summary.toDate)}
          footerText={
            summary.employeeShiftType === 'SHIFT'
              ? t('reports.productivity_reports.clockify.shift.footer')
              : t('reports.productivity_reports.clockify.footer')
          }
          errorMessage={summary.employeeShiftType ? undefined : summary.message}
          tiles={tilesOf(summary)}
          onPressTile={() => navigateToHealthWorkingStatusReport({ reportType: 'CLOCKIFY' })}
        />
      )}
    </LoadedSummary>
  );
}
