import { useCallback, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Screen } from '@/components/layout/Screen';
import { useLoading } from '@/core/navigation';
import { useSelector } from '@/core/state';
import { getErtType, HealthDashboardTabBar, isCallTreeSelector } from '@/features/health/public';

interface Props {
  title: string;
  currentTab: ComponentProps<typeof HealthDashboardTabBar>['currentTab'];
  children: ReactNode;
}

/** Its content ends a little below the round corners of the tab bar. */
export function ReportScreen({ title, currentTab, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  // What there is to see depends on it. The dashboard has asked already, unless that failed.
  const isModeKnown = useSelector(isCallTreeSelector) !== undefined;
  useLoading(
    useCallback(() => {
      if (!isModeKnown) dispatch(getErtType());
    }, [dispatch, isModeKnown]),
  );
  return (
    <Screen title={title}>
      <View style={[styles.content, { marginBottom: 56 + Math.max(bottom, 8) }]}>{children}</View>
      <HealthDashboardTabBar currentTab={currentTab} />
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
