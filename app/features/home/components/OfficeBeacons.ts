import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';

import { useList } from '@/core/loading/loaded';
import {
  navigateToHealthDashboard,
  navigateToHealthSubmission,
} from '@/core/navigation/destinations';
import { useSelector, type RootState } from '@/core/store/state';
import { requestReservationBeacon } from '@/features/office-reservation/public';
import { getSubmittedUnwellData } from '@/features/unwell-questionnaire/public';
import type { Beacon } from '@/platform/beacons/types';
import { bluetooth } from '@/platform/bluetooth';
import { foregroundService } from '@/platform/foreground-service';
import { permissions } from '@/platform/permissions';
import { getWorkingStatus, submitWorkingStatus } from '@/today/actions';
import { today } from '@/today/days';
import { isCallTreeSelector } from '@/today/selectors';
import { askToChangeStatus } from '@/today/status-question';

import { getBeaconList, setCheckInDay } from '../actions';
import { bluetoothAlert, checkedInAlert, locationAlert } from '../beacon-alerts';
import { useFeatureMenu } from '../menu';
import { usePopupQueue } from '../use-popup-queue';
import { watchBeacons } from '../watch-beacons';
import { isCheckInOpenSelector } from '../work-status';

/** In English for every language. */
const reason = {
  title: 'Location Permission',
  message: 'This app needs to access your location in order to use bluetooth beacons.',
  accept: 'OK',
  cancel: 'Cancel',
};

/** Checks the user in at the office when the phone finds one of its beacons, as long as home is mounted. */
export function OfficeBeacons() {
  const { dispatch, getState } = useStore<RootState>();
  const show = usePopupQueue();
  const [isAllowed, setIsAllowed] = useState(false);
  const hasMenu = useFeatureMenu().rows !== undefined;
  const isOpen = useSelector(isCheckInOpenSelector);
  const { rows: offices = none } = useList(getBeaconList);
  const hasAsked = useRef(false);
  /** Each is tried once until the user opens home again: a shop's beacon, too, which the backend refuses. */
  const tried = useRef(new Set<string>());
  const isTrying = useRef(false);

  const ask = useCallback(async () => {
    const isFirst = !hasAsked.current;
    hasAsked.current = true;
    const answer = await (isFirst
      ? permissions.request('beacons', reason)
      : permissions.check('beacons'));
    setIsAllowed(answer === 'granted');
    if (answer === 'granted') return;
    // The user may have refused only Bluetooth.
    const location = await permissions.check('location');
    if (location === 'denied' || location === 'blocked') show({ alert: locationAlert() });
  }, [show]);
  useFocusEffect(
    useCallback(() => {
      tried.current.clear();
      void ask();
    }, [ask]),
  );
  // Home may stay open for days. The user may also have gone to the phone's settings to allow it.
  useEffect(() => {
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', async (state) => {
      hasLeft ||= state === 'background';
      if (state !== 'active') return;
      tried.current.clear();
      // Whoever withdrew the status at home may be at the office by now.
      if (hasLeft) dispatch(setCheckInDay(undefined));
      hasLeft = false;
      if ((await permissions.check('beacons')) === 'granted') setIsAllowed(true);
    });
    return () => subscription.remove();
  }, [dispatch]);

  // The service starts only after the answer: Android refuses a second permission request meanwhile.
  useEffect(() => {
    if (!isAllowed) return;
    const start = foregroundService.start();
    return () => void start.then(foregroundService.stop);
  }, [isAllowed]);

  useEffect(() => {
    if (!isAllowed || !hasMenu) return;
    const switchOn = async () => {
      if (await bluetooth.isOn()) return;
      const { problem } = await bluetooth.switchOn();
      if (problem === 'unavailable') show({ alert: bluetoothAlert() });
    };
    void switchOn();
  }, [isAllowed, hasMenu, show]);

  const withdraw = () => {
    const callBack = () => {
      if (isCallTreeSelector(getState())) dispatch(getSubmittedUnwellData());
      navigateToHealthDashboard();
      navigateToHealthSubmission();
    };
    dispatch(submitWorkingStatus({ method: 'DELETE', callBack }));
  };
  const checkIn = useEffectEvent(({ uuid: deviceId, major, minor }: Beacon) => {
    // The phone reports each beacon every second.
    const name = [today(), deviceId, major, minor].join();
    if (isTrying.current || tried.current.has(name) || !isCheckInOpenSelector(getState())) return;
    tried.current.add(name);
    isTrying.current = true;
    const callback = (reply?: { data?: { building?: string; floor?: string } }) => {
      isTrying.current = false;
      if (!reply) return;
      dispatch(setCheckInDay(today()));
      dispatch(getWorkingStatus());
      const change = () => dispatch(askToChangeStatus(withdraw));
      show({ alert: checkedInAlert(reply.data, change) });
    };
    dispatch(requestReservationBeacon({ deviceId, major, minor, status: 'WFO', callback }));
  });
  useEffect(
    () => (isAllowed && isOpen ? watchBeacons(offices, (beacon) => checkIn(beacon)) : undefined),
    [isAllowed, isOpen, offices],
  );
  return null;
}

const none: never[] = [];
