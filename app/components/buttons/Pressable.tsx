import { Pressable as PlainPressable, type PressableProps } from 'react-native';

import { isTooEarly } from '@/core/navigation/settling';

/**
 * React Native's, except that it ignores a tap that was meant for what has just closed. In browsers, `tap-guard` does
 * this for the whole page. On phones, that would keep lists from scrolling.
 */
export function Pressable({ onPress, ...props }: PressableProps) {
  const press: PressableProps['onPress'] = (event) => {
    // Screen readers press without a touch, and so without its time.
    const timeStamp = Object(event).nativeEvent?.timestamp ?? Infinity;
    if (!isTooEarly({ timeStamp })) onPress?.(event);
  };
  // By `aria-hidden` alone, an iPhone hides what is inside a view, but not the view itself.
  return (
    <PlainPressable accessible={!props['aria-hidden']} {...props} onPress={onPress && press} />
  );
}
