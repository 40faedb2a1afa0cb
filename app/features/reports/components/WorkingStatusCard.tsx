/*
 * Counts the declared and undeclared days of the health and workplace report on a summary card.
 * The record of `requestHealthWorkingSummaryReport` goes through `LoadedSummary`, which calls the
 * function below once there is a value. The declared tile can be pressed if its count is above 0;
 * the other one leaves `disabled` out, which a tile takes as disabled.
 */
import { useRecord } from '@/core/loading/loaded';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestHealthWorkingSummaryReport } from '../actions';
import { cardDay } from '../card-day';
import { navigateToHealthWorkingStatusReport } from '../routes';
import { LoadedSummary, ReportSummaryCard } from './ReportSummaryCard';

/**
 * A missing date is caught before `cardDay` and reads "N/A", because `cardDay` would show today.
 */
export function WorkingStatusCard() {
  const t = useTexts();
  const title = t('reports.productivity_reports.health_workplace.title');
  // Only 1 takes the singular, so 0 is followed by the plural.
  const unit = (days: number) => (days === 1 ? t('general.day') : t('general.days'));
  return (
    <LoadedSummary title={title} {...useRecord(requestHealthWorkingSummaryReport)}>
      {({ Declared = 0, Undeclared = 0, startdate, enddate }) => (
        <ReportSummaryCard
          title={title}
          subTitle={t('reports.productivity_reports.health_workplace.sub_title')}
          footerText={t('reports.productivity_reports.health_workplace.footer')}
          fromDate={startdate ? cardDay(startdate) : 'N/A'}
          toDate={enddate ? cardDay(enddate) : 'N/A'}
          tiles={[
            {
              icon: Images.icons.reports.ic_declared,
              name: t('general.declared'),
              value: `${Declared}`,
              category: unit(Declared),
              disabled: Declared <= 0,
            },
            {
              icon: Images.icons.reports.ic_undeclared,
              name: t('general.undeclared'),
              value: `${Undeclared}`,
              category: unit(Undeclared),
              color: Colors.TEXT_RED_COLOR,
            },
          ]}
          onPressTile={() => navigateToHealthWorkingStatusReport({ reportType: 'WFO' })}
        />
      )}
    </LoadedSummary>
  );
}
