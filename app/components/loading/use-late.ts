import { useEffect, useState } from 'react';

/** True when something has lasted for so long that the user should see it. */
export function useLate(isOn: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setIsLate(true), 500);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isOn]);
  return isLate;
}
