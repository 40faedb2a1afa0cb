/*
 * Joins permissions, position and camera on one screen. Mounting asks for the radius and, unless
 * the user has turned it off, opens the explanation; once the location is allowed, the permission
 * hook starts the first position search. A text from the scanner goes to the code handler, which
 * uses the same locator and so profits from that search.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { useSelector, type RootState } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { translate, useTexts } from '@/i18n';
import { QrScanner } from '@/platform/qr-scanner';

import { getBuildingRadius } from '../actions';
import { ScanFrame } from '../components/ScanFrame';
import { ScanIntro } from '../components/ScanIntro';
import { useLocator } from '../use-locator';
import { missing, usePermissions } from '../use-permissions';
import { useScannedCode } from '../use-scanned-code';

export default function ScanQRContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const locator = useLocator();
  // While this is undefined no scanner is rendered; false still renders one, marked as not
  // allowed.
  const maySee = usePermissions(locator.look);
  const isFocused = useIsFocused();
  const handleCode = useScannedCode(locator);
  // Reset during rendering rather than in an effect, so React renders again before a stale torch
  // value reaches the scanner.
  const [isFlashOn, setIsFlashOn] = useState(false);
  // It stays off when the user comes back from the next screen.
  if (isFlashOn && !isFocused) setIsFlashOn(false);
  // The toast is recognised by its title, so the text shown and the text compared must be the
  // same.
  const unclear = t('health_dashboard.hybrid_assessment.scan_qr.qr_reflected');
  // Reads no new code until the last one is done and its message is closed.
  const isWaiting = useSelector(
    ({ appReducer: { alert, toast, isLoading } }) =>
      alert.show || isLoading || toast.title === unclear,
  );

  // Has to stay the same function between renders: the effect below depends on it and would
  // otherwise ask for the radius again and reopen the alert.
  const explain = useCallback(
    () =>
      dispatch(
        showCustomAlert({
          type: 'GENERAL_CLOSABLE',
          icon: Images.illustration.health_dashboard.working_status_qr_scan,
          customBody: <ScanIntro />,
          primaryButtonTitle: translate('general.close'),
        }),
      ),
    [dispatch],
  );
  useEffect(() => {
    dispatch(getBuildingRadius());
    // Read once through getState, not subscribed to, so that unticking the box in the explanation
    // does not run the effect again.
    if (!getState().scanQRReducer.isRememberIntro) explain();
  }, [dispatch, getState, explain]);

  return (
    <Screen title={t('health_dashboard.hybrid_assessment.title')}>
      <View style={styles.scanner}>
        {maySee !== undefined && isFocused && (
          <QrScanner
            // A camera that was opened before it was allowed stays dark.
            key={String(maySee)}
            isAllowed={maySee}
            active={!isWaiting}
            torch={isFlashOn}
            onRead={(text) => {
              // An empty text stands for a code that was seen but not readable.
              if (text) handleCode(text);
              else dispatch(setToaster({ type: 'WARNING', title: unclear }));
            }}
            onProblem={(problem) => problem === 'refused' && dispatch(missing('camera'))}
          />
        )}
        <ScanFrame
          isBlind={maySee === false}
          isFlashOn={isFlashOn}
          onFlash={() => setIsFlashOn(!isFlashOn)}
          onInfo={explain}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The camera picture continues below the round corners of the header.
  scanner: {
    flex: 1,
    zIndex: -1,
    marginTop: -35,
    overflow: 'hidden',
    backgroundColor: Colors.TEXT_EBONY_CLAY_COLOR,
  },
});
