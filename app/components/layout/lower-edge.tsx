import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboard } from '@/core/use-keyboard';

const Room = createContext<number | undefined>(undefined);
const Taking = createContext<(bars: 1 | -1) => void>(() => undefined);

/**
 * The phone's own bar covers the lower edge of the screen. Content that reaches the edge leaves room for it
 * by `useRoomBelow`. Where a bar of the app does so, by `useLowerEdge`, the content above needs no room.
 */
export function LowerEdge({ children }: { children: ReactNode }) {
  const room = useRoomBelow();
  const [bars, setBars] = useState(0);
  const take = useCallback((more: 1 | -1) => setBars((count) => count + more), []);
  return (
    <Taking value={take}>
      <Room value={bars > 0 ? 0 : room}>{children}</Room>
    </Taking>
  );
}

/** Goes around content that ends above the phone's bar. */
export const AboveLowerEdge = ({ children }: { children: ReactNode }) => (
  <Room value={0}>{children}</Room>
);

/** The height of the phone's bar, for content that scrolls beneath it, and for web pages, which end above it. */
export function useRoomBelow() {
  const { bottom } = useSafeAreaInsets();
  return useContext(Room) ?? bottom;
}

/** The height of the phone's bar, or 0 while the keyboard covers it: for what moves up with the keyboard. */
export function usePhoneBar() {
  const { bottom } = useSafeAreaInsets();
  return useKeyboard() ? 0 : bottom;
}

/** The height of the phone's bar, for a bar of the app at the lower edge. */
export function useLowerEdge() {
  const bottom = usePhoneBar();
  const take = useContext(Taking);
  useLayoutEffect(() => {
    take(1);
    return () => take(-1);
  }, [take]);
  return bottom;
}
