import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts when a value of the store changes, but not on the value from before home was opened. */
export function useChange<Value>(value: Value, handle: (before: Value) => void) {
  const known = useRef(value);
  const tell = useEffectEvent(handle);
  useEffect(() => {
    const before = known.current;
    known.current = value;
    if (value !== before) tell(before);
  }, [value]);
}
