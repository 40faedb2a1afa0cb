import type { GestureResponderEvent } from 'react-native';

/** Whether a drag begins in a text field, where it marks or scrolls the text. Browsers and Android would hand it on. */
export const isInField = ({ target }: GestureResponderEvent) =>
  /^(INPUT|TEXTAREA|RN:TextInput)$/.test(Object(target).tagName);
