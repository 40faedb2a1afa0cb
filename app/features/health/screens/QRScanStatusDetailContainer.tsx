import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { BottomBar } from '@/components/layout/BottomBar';
import { Button } from '@/components/buttons/Button';
import { Loaded } from '@/components/loading/Loaded';
import { Screen } from '@/components/layout/Screen';
import { SubHeading } from '@/components/text/Typography';
import { navigateToHealthDashboard } from '@/core/destinations';
import { useLoading } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getWorkingStatus } from '../actions';
import { ChangeStatusButton } from '../components/ChangeStatusButton';
import { WorkingStatusDetails } from '../components/WorkingStatusDetails';
import { workingStatusSelector } from '../selectors';
import { isAtOffice } from '../working-status';

export default function QRScanStatusDetailContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const record = useSelector(workingStatusSelector);
  const progress = useProgress(getWorkingStatus);
  const hasToScan = isAtOffice(record?.status) && !record?.isScanned;
  const load = useCallback(() => dispatch(getWorkingStatus()), [dispatch]);
  useLoading(load);

  return (
    <Screen
      title={t('health_dashboard.hybrid_assessment.title')}
      onBack={() => navigateToHealthDashboard()}
    >
      <Loaded value={record} progress={progress} onRetry={load}>
        {(loaded) => (
          <ScrollView contentContainerStyle={styles.content}>
            <SubHeading weight="bold" role="heading" style={styles.heading}>
              {t('self_assessment.working_status')}
            </SubHeading>
            <WorkingStatusDetails record={loaded} />
          </ScrollView>
        )}
      </Loaded>
      <BottomBar>
        <View style={styles.pair}>
          {record?.status && <ChangeStatusButton style={styles.half} />}
          <Button
            filled={!hasToScan}
            style={styles.half}
            onPress={() => navigateToHealthDashboard()}
          >
            {t('health_dashboard.hybrid_assessment.wfo.dashboard_button')}
          </Button>
        </View>
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, paddingHorizontal: 8 },
  heading: { color: Colors.PRIMARY_COLOR },
});
