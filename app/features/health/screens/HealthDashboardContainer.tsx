/*
 * Draws the health dashboard: a heading, today's card, further cards by role, and the tab bar
 * below. useDashboard supplies the mode, today's answer, the reservations and the role flags, and
 * the page derives its header and its cards from them. Company users see the cards under today's
 * card only when it is known which ones apply; for other users they are drawn at once.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Scroll } from '@/components/layout/Scroll';
import { SubHeading } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import {
  navigateToWFOReservation,
  navigateToWFOReservationReport,
} from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { EmployeeCards } from '../components/EmployeeCards';
import HealthDashboardTabBar from '../components/HealthDashboardTabBar';
import { HelpCards } from '../components/HelpCards';
import { TeamFigures } from '../components/TeamFigures';
import { TodayCard } from '../components/TodayCard';
import { WFOReservationSummaryCard } from '../components/WFOReservationSummaryCard';
import { useDashboard } from '../use-dashboard';
import { useLocationAtOpening } from '../use-location';
import { useTabBarRoom } from '../use-tab-bar-room';
import { todayOf, useAreCardsKnown } from '../use-today';

export default function HealthDashboardContainer() {
  const t = useTexts();
  const tabBarRoom = useTabBarRoom();
  const page = useRef<ScrollView>(null);
  const dashboard = useDashboard();
  const { isCompanyUser, isSupervisor, watchesOthers, reservations } = dashboard;
  // Has three states: undefined while the mode is unknown, true for the call tree, false for the
  // hybrid assessment.
  const isCallTree = dashboard.mode.value;
  // Compared with false on purpose: undefined means that today's answer is not loaded, which must
  // not be shown as "nothing submitted".
  const hasToldNothing = dashboard.health.value === false;
  // Other users have no card for today, so their heading never waits for it.
  const isTodayComing = isCompanyUser && todayOf(dashboard).isComing;
  const areCardsKnown = useAreCardsKnown(dashboard);
  useLocationAtOpening();
  useScreenTag('Call Tree Dashboard');

  // While today's state is still coming, the heading is a single space. It holds the place of the
  // line without showing a text that might change a moment later.
  const callTree = {
    title: t('general.call_tree'),
    heading: isTodayComing ? ' ' : t(`health_dashboard.${hasToldNothing ? 'title' : 'heading'}`),
    rightButtonImage: Images.icons.general.ic_calendar_plus,
    rightButtonText: t('reservation.title'),
    onPressRightButton: () => navigateToWFOReservation(),
  };
  const hybrid = {
    title: t('health_dashboard.hybrid_assessment.title'),
    heading: t('self_assessment.working_status'),
  };
  // Serves until the mode is known: a neutral title, a blank heading and no button on the right.
  const unknown = { title: t('general.work_status'), heading: ' ' };
  // The test for undefined has to come first, or an unknown mode would pass for the hybrid one.
  // The heading is split off because it is drawn inside the scrolling page, while the rest goes to
  // Screen as props.
  const { heading, ...header } =
    isCallTree === undefined ? unknown : isCallTree ? callTree : hybrid;
  // A blank heading gets no heading role, so that screen readers do not meet an empty one. The
  // employee cards receive a function that scrolls the page to a height, as the ref stays here.
  // Reservations that are not loaded are passed on as -1.
  return (
    <Screen {...header}>
      <Scroll
        ref={page}
        // VoiceOver presses a button by a touch at its middle: beneath the tab bar, that would change the tab.
        style={{ marginBottom: tabBarRoom }}
        contentContainerStyle={styles.content}
      >
        <SubHeading
          weight="bold"
          role={heading === ' ' ? undefined : 'heading'}
          style={styles.heading}
        >
          {heading}
        </SubHeading>
        {isCompanyUser && <TodayCard dashboard={dashboard} />}
        {(areCardsKnown || !isCompanyUser) && (
          <>
            {isCompanyUser && (
              <EmployeeCards
                dashboard={dashboard}
                scrollTo={(y) => page.current?.scrollTo({ y })}
              />
            )}
            {isCallTree && isSupervisor && (
              <WFOReservationSummaryCard
                count={reservations.value ?? -1}
                onPress={() => navigateToWFOReservationReport()}
              />
            )}
            <HelpCards dashboard={dashboard} />
            {watchesOthers && <TeamFigures dashboard={dashboard} />}
          </>
        )}
      </Scroll>
      <HealthDashboardTabBar currentTab="CALLTREE" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The round corners of the tab bar cover the end.
  content: { gap: 12, padding: 20, paddingBottom: 32 },
  heading: { color: Colors.PRIMARY_COLOR },
});
