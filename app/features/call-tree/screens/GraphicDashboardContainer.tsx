/*
 * Shows the health charts of the day on one scrolling page. Each chart has its own record, which
 * is spread into a LoadedChart; that shows a placeholder or a retry until the value arrives, and
 * then calls its child function with it. Three of the charts appear only in call tree mode, while
 * the working places are shown in either mode.
 */
import { DonutChartCard } from '@/components/charts/DonutChartCard';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

import * as actions from '../actions';
import { LoadedChart } from '../components/LoadedChart';
import { ReportScreen } from '../components/ReportScreen';
import { UnwellMovementChart } from '../components/UnwellMovementChart';
import { WeeklyHealthBarChart } from '../components/WeeklyHealthBarChart';
import { navigateToGraphicsReport } from '../routes';
import { slicesOf, totalOf } from '../series';

export default function GraphicDashboardContainer() {
  const t = useTexts();
  const isCallTree = useSelector(isCallTreeSelector);
  // All four hooks run whatever isCallTree says, because React needs the same hooks in the same
  // order on each render. Only the drawing below depends on the mode.
  const unwell = useRecord(actions.getUnwellMovement);
  // The unwell and weekly charts are marked isOpen because their cards start open: they get the
  // placeholder of height 292, and the two donut charts the flat one of 12.
  const weekly = useRecord(actions.getWeeklyHealthBar);
  // Slices and total are both computed from this one value, so they belong to the same answer.
  const submissions = useRecord(actions.getHealthSubmissionPie);
  const places = useRecord(actions.getWorkPlacesPie);
  useScreenTag('Graphic Chart View');

  // The day has two digits, so the fifth of a month reads 05.
  const today = `${t('general.today')}, ${useTime('day').format('DD MMMM YYYY')}`;
  // Needed twice: LoadedChart shows it while there is no value, and afterwards the donut card
  // shows it itself. Sharing the text keeps the heading the same when the chart appears.
  const submissionHeading = t('graphic_dashboard.health_submission.heading');
  // This card is the only one here with onPressBtn, which leads to the list of working places.
  const placesHeading = t('graphic_dashboard.working_location.heading');
  return (
    <ReportScreen title={t('graphic_dashboard.heading')} currentTab="GRAPHIC">
      <ScrollPage>
        <SubHeading weight="bold" align="center" role="heading" color={Colors.PRIMARY_COLOR}>
          {t('graphic_dashboard.title')}
        </SubHeading>
        {isCallTree && (
          <>
            <LoadedChart
              {...unwell}
              isOpen
              heading={t('graphic_dashboard.unwell_movement.heading')}
            >
              {(data) => <UnwellMovementChart data={data} />}
            </LoadedChart>
            <LoadedChart {...weekly} isOpen heading={t('graphic_dashboard.weekly_health.heading')}>
              {(data) => <WeeklyHealthBarChart data={data} />}
            </LoadedChart>
            <LoadedChart {...submissions} heading={submissionHeading}>
              {(data) => (
                <DonutChartCard
                  title={submissionHeading}
                  subTitle={today}
                  values={slicesOf(data)}
                  total={totalOf(data)}
                  showCount={false}
                />
              )}
            </LoadedChart>
          </>
        )}
        <LoadedChart {...places} heading={placesHeading}>
          {(data) => (
            <DonutChartCard
              title={placesHeading}
              subTitle={today}
              values={slicesOf(data)}
              total={totalOf(data)}
              showCount={false}
              innerRadius="0%"
              extraSize={40}
              onPressBtn={() => navigateToGraphicsReport()}
            />
          )}
        </LoadedChart>
      </ScrollPage>
    </ReportScreen>
  );
}
