import { useNavigation } from '@react-navigation/native';

import { Screen } from '@/components/layout/Screen';
import { Loader } from '@/components/loading/Loader';
import { useLate } from '@/components/loading/use-late';

/** Shown while the code of a screen loads, which may take long in a browser with a slow connection. */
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
