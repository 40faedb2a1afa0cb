/*
 * Shows today's working status, or a card to check in when there is none yet. The record is shared
 * through the store and asked for again by this screen; its loading state goes to Loaded along
 * with the value. The bar at the bottom leads back to the dashboard and, once a status exists,
 * offers to change it.
 */
import { StyleSheet } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { shapes } from '@/components/loading/shapes';
import { SubHeading } from '@/components/text/Typography';
import { useShared } from '@/core/loading/use-shared';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { getWorkingStatus } from '@/today/actions';
import { workingStatusSelector } from '@/today/selectors';

import { ChangeStatusButton } from '../components/ChangeStatusButton';
import { WorkingStatusCheckInCard } from '../components/WorkingStatusCheckInCard';
import { WorkingStatusDetails } from '../components/WorkingStatusDetails';
import { useDailyAnswer } from '../use-daily-answer';
import { useLocationCheck } from '../use-location';
import { isAtOffice } from '../working-status';

export default function QRScanStatusDetailContainer() {
  const t = useTexts();
  const record = useShared(getWorkingStatus, workingStatusSelector, { reload: 'always' });
  const answer = useDailyAnswer();
  // The answer is not given directly: it is handed to the location check, which calls it when it
  // is due.
  const checkIn = useLocationCheck(() => answer(true));
  // The empty object allows destructuring before the record has loaded. Status is then undefined
  // just as on a new day, which is why hasToAct also tests the record itself. A loaded record
  // without a status gives true, an office day not yet scanned gives true, and a scanned one gives
  // false.
  const { status, isScanned } = record.value ?? {};
  /** The card has a button of its own, to check in or to scan. */
  const hasToAct = !!record.value && (!status || (isAtOffice(status) && !isScanned));

  // After a failed reload an earlier record may still be shown, marked as stale. The dashboard
  // button is filled only when the card leaves nothing to do, so that it does not compete with the
  // card's own button.
  return (
    <Screen
      title={t('health_dashboard.hybrid_assessment.title')}
      onBack={() => navigateToHealthDashboard()}
    >
      <ScrollPage>
        <SubHeading weight="bold" role="heading" style={styles.heading}>
          {t('self_assessment.working_status')}
        </SubHeading>
        <Loaded {...record} isStale={record.progress === 'failed'} placeholder={shapes.page}>
          {(loaded) =>
            // On a new day there is no status yet.
            loaded.status ? (
              <WorkingStatusDetails record={loaded} />
            ) : (
              <WorkingStatusCheckInCard onCheckIn={checkIn} />
            )
          }
        </Loaded>
      </ScrollPage>
      <BottomBar>
        <ButtonRow>
          {status && <ChangeStatusButton />}
          <Button filled={!hasToAct} onPress={() => navigateToHealthDashboard()}>
            {t('health_dashboard.hybrid_assessment.wfo.dashboard_button')}
          </Button>
        </ButtonRow>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { color: Colors.PRIMARY_COLOR },
});
