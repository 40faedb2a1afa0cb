/*
 * Keeps popups in a queue and shows the next one when no alert is open. Adding a popup, returning
 * to home and closing an alert each give the queue another try.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { showCustomAlert, type Alert } from '@/core/overlay-actions';
import { useSelector, type RootState } from '@/core/store/state';

interface Popup {
  alert: Partial<Alert>;
  onShown?: () => void;
}

/** Shows popups one after the other, and only over home, so that they do not interrupt the user elsewhere. */
export function usePopupQueue() {
  const { getState, dispatch } = useStore<RootState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isFree = useSelector((state) => !state.appReducer.alert.show);
  const waiting = useRef<Popup[]>([]);
  const showNext = useCallback(() => {
    // Asks the store itself, since the value of the last render may be older than an alert that
    // was just shown.
    if (getState().appReducer.alert.show) return;
    // News may be shown over other screens and can therefore overtake older popups that wait for
    // home.
    const next = waiting.current.find(({ alert }) => alert.isNews || navigation.isFocused());
    if (!next) return;
    // Removed before it is shown, so that a further call cannot show it twice.
    waiting.current = waiting.current.filter((each) => each !== next);
    dispatch(showCustomAlert(next.alert));
    next.onShown?.();
  }, [getState, dispatch, navigation]);
  // The last two values are not used by showNext; they are listed to run it again when they
  // change.
  useEffect(showNext, [showNext, isFocused, isFree]);
  return useCallback(
    (popup: Popup) => {
      waiting.current.push(popup);
      showNext();
    },
    [showNext],
  );
}
