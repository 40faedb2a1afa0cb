import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveLowerEdge } from '@/components/layout/lower-edge';
import { Screen } from '@/components/layout/Screen';
import { HealthDashboardTabBar, useTabBarRoom } from '@/features/health/public';
import { useMode } from '@/today/use-mode';

interface Props {
  title: string;
  currentTab: ComponentProps<typeof HealthDashboardTabBar>['currentTab'];
  children: ReactNode;
}

/** A page with the tab bar, whose round corners cover the end of the content. */
export function ReportScreen({ title, currentTab, children }: Props) {
  const tabBarRoom = useTabBarRoom();
  // The content depends on the mode.
  useMode();
  return (
    <Screen title={title}>
      <View style={[styles.content, { marginBottom: tabBarRoom }]}>
        <AboveLowerEdge>{children}</AboveLowerEdge>
      </View>
      <HealthDashboardTabBar currentTab={currentTab} />
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
