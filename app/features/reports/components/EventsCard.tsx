/*
 * Draws the summary card of the mandatory events from the record of `requestEventSummary`.
 * `LoadedSummary` keeps the title on screen until there is a value, and then calls the function
 * below with it. Each tile shows its share of the total, and pressing it opens the events report
 * for its card type.
 */
import { useRecord } from '@/core/loading/loaded';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestEventSummary } from '../actions';
import { cardDay } from '../card-day';
import { navigateToHealthWorkingStatusReport } from '../routes';
import { LoadedSummary, ReportSummaryCard } from './ReportSummaryCard';

/**
 * In the same order as the tiles below, because a pressed tile is known only by its index: 1 gives
 * `NOT_JOINED`.
 */
const cards = ['JOINED', 'NOT_JOINED'] as const;

export function EventsCard() {
  const t = useTexts();
  const title = t('reports.productivity_reports.mandatory_corp.title');
  // Figures that are left out count as 0, so a summary without them reads "0/0".
  return (
    <LoadedSummary title={title} {...useRecord(requestEventSummary)}>
      {({ startDate, endDate, joined = 0, notJoined = 0, total = 0 }) => (
        <ReportSummaryCard
          title={title}
          subTitle={t('reports.productivity_reports.mandatory_corp.sub_title')}
          footerText={t('reports.productivity_reports.mandatory_corp.footer')}
          fromDate={cardDay(startDate)}
          toDate={cardDay(endDate)}
          tiles={[
            {
              icon: Images.icons.reports.ic_declared,
              name: 'Joined',
              value: `${joined}/${total}`,
              disabled: false,
            },
            {
              icon: Images.icons.reports.ic_undeclared,
              name: 'Not Joined',
              value: `${notJoined}/${total}`,
              color: Colors.TEXT_RED_COLOR,
              disabled: false,
            },
          ]}
          onPressTile={(at) =>
            navigateToHealthWorkingStatusReport({ reportType: 'EVENTS', cardType: cards[at] })
          }
        />
      )}
    </LoadedSummary>
  );
}
