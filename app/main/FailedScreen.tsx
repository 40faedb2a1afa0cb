import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Failed } from '@/components/loading/Failed';
import { requestProfile } from '@/core/session/session-actions';
import { forgetPersisted } from '@/core/store/root-reducer';
import { useTexts } from '@/i18n';

interface Props {
  onReload: () => void;
}

/** Shown when the code of a screen could not be loaded. Leads back to the screen below. */
export function MissingScreen({ onReload }: Props) {
  const t = useTexts();
  const { canGoBack } = useNavigation();
  return (
    <Screen title={t('general.oops')} hideBackIcon={!canGoBack()}>
      <Failed onReload={onReload} />
    </Screen>
  );
}

/** The same for a screen that has crashed. */
export function FailedScreen({ onReload }: Props) {
  const dispatch = useDispatch();
  const startAnew = () => {
    // The reason may be data that an earlier version of the app has stored.
    dispatch(forgetPersisted());
    dispatch(requestProfile());
    onReload();
  };
  return <MissingScreen onReload={startAnew} />;
}
