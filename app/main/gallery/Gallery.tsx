import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Column } from '@/components/layout/Column';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { lazyComponent } from '@/components/loading/lazy-component';
import { navigationRef } from '@/core/navigation/navigation';
import { Colors } from '@/core/theme';

import { createStackNavigator } from '../stack';

/** One file a group of the kit, each showing its components in all their states. */
const groups = {
  Buttons: lazyComponent(() => import('./Buttons')),
  Inputs: lazyComponent(() => import('./Inputs')),
  Choices: lazyComponent(() => import('./Choices')),
  Cards: lazyComponent(() => import('./Cards')),
  Lists: lazyComponent(() => import('./Lists')),
  Pictures: lazyComponent(() => import('./Pictures')),
  Charts: lazyComponent(() => import('./Charts')),
  Overlays: lazyComponent(() => import('./Overlays')),
  Pickers: lazyComponent(() => import('./Pickers')),
};

const Stack = createStackNavigator();

/**
 * Every component of the kit, for its developers: `/?gallery=Buttons` at the sandbox. It has a
 * navigator of its own, so that the app has no route to it.
 */
export default function Gallery({ group }: { group: string }) {
  const Group = groups[group as keyof typeof groups] ?? Contents;
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        screenOptions={{ headerShown: false, cardStyle: styles.page }}
        screenLayout={({ children }) => <Column>{children}</Column>}
      >
        <Stack.Screen name="Gallery" component={Group} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const Contents = () => (
  <ScrollPage>
    {Object.keys(groups).map((name) => (
      <Button key={name} onPress={() => globalThis.location.assign(`?gallery=${name}`)}>
        {name}
      </Button>
    ))}
  </ScrollPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
});
