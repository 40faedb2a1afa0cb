import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts when a value of the store changes, and not on what an earlier home has left there. */
export function useChange<Value>(value: Value, handle: (before: Value) => void) {
  const known = useRef(value);
  const tell = useEffectEvent(handle);
  useEffect(() => {
    const before = known.current;
    known.current = value;
    if (value !== before) tell(before);
  }, [value]);
}
