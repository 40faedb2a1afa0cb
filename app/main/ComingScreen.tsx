import { useNavigation } from '@react-navigation/native';

import { Screen } from '@/components/layout/Screen';
import { Loader } from '@/components/loading/Loader';
import { useLate } from '@/components/loading/use-late';

/** Takes the place of a screen whose code takes its time, as it may in a browser on a bad line. */
export function ComingScreen() {
  const { canGoBack } = useNavigation();
  const isLate = useLate(true);
  return (
    isLate && (
      <Screen hideBackIcon={!canGoBack()}>
        <Loader />
      </Screen>
    )
  );
}
