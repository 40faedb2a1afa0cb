import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the phone's keyboard is open, which leaves less room at the end of a screen. */
export function useKeyboard() {
  // It may be open already: typing can bring a bar of buttons.
  const [isShown, setIsShown] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const show = () => setIsShown(true);
    const hide = () => setIsShown(false);
    const subscriptions = [
      // Only iPhones tell it before the keyboard moves, so that the screen can move with it.
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isShown;
}
