import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

// iPhones tell it before the keyboard moves, so that the screen can move with it.
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Whether the phone's keyboard is open, which leaves less room at the end of a screen. */
export function useKeyboard() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOW, () => setIsShown(true)),
      Keyboard.addListener(HIDE, () => setIsShown(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isShown;
}
