import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Failed } from '@/components/loading/Failed';
import { requestProfile } from '@/core/session/session-actions';
import { forgetKept } from '@/core/store/root-reducer';
import { useTexts } from '@/i18n';

interface Props {
  onReload: () => void;
}

/** Takes the place of a screen whose code has not come, and leads back to the one below. */
export function MissingScreen({ onReload }: Props) {
  const t = useTexts();
  const { canGoBack } = useNavigation();
  return (
    <Screen title={t('general.oops')} hideBackIcon={!canGoBack()}>
      <Failed onReload={onReload} />
    </Screen>
  );
}

/** The same for one that could not be drawn. */
export function FailedScreen({ onReload }: Props) {
  const dispatch = useDispatch();
  const startAnew = () => {
    // The screen may have failed on what an earlier version of the app has kept.
    dispatch(forgetKept());
    dispatch(requestProfile());
    onReload();
  };
  return <MissingScreen onReload={startAnew} />;
}
