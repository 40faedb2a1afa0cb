import { StyleSheet } from 'react-native';

import { BottomBar } from '@/components/layout/BottomBar';
import { Button, ButtonRow } from '@/components/buttons/Button';
import { Loaded } from '@/components/loading/Loaded';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { SubHeading } from '@/components/text/Typography';
import { navigateToHealthDashboard } from '@/core/destinations';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { getWorkingStatus } from '@/today/actions';
import { workingStatusSelector } from '@/today/selectors';
import { useKept } from '@/core/use-kept';

import { ChangeStatusButton } from '../components/ChangeStatusButton';
import { WorkingStatusDetails } from '../components/WorkingStatusDetails';
import { isAtOffice } from '../working-status';

export default function QRScanStatusDetailContainer() {
  const t = useTexts();
  const record = useKept(getWorkingStatus, workingStatusSelector);
  const { status, isScanned } = record.value ?? {};
  const hasToScan = isAtOffice(status) && !isScanned;

  return (
    <Screen
      title={t('health_dashboard.hybrid_assessment.title')}
      onBack={() => navigateToHealthDashboard()}
    >
      <Loaded shape="page" {...record}>
        {(loaded) => (
          <ScrollPage>
            <SubHeading weight="bold" role="heading" style={styles.heading}>
              {t('self_assessment.working_status')}
            </SubHeading>
            <WorkingStatusDetails record={loaded} />
          </ScrollPage>
        )}
      </Loaded>
      <BottomBar>
        <ButtonRow>
          {status && <ChangeStatusButton />}
          <Button filled={!hasToScan} onPress={() => navigateToHealthDashboard()}>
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
