import { useEffect, useRef } from 'react';

import { resetAndNavigateAuth } from '@/core/navigation';
import { useSelector } from '@/core/state';

/** Whoever has other roles than at the last start has to sign in again. */
export function useRolesWatch() {
  const profile = useSelector((state) => state.appReducer.profile);
  const known = useRef(profile);
  useEffect(() => {
    const before = known.current;
    known.current = profile;
    if (!before?.roles || !profile?.roles || before.id !== profile.id) return;
    if (before.roles.join() !== profile.roles.join()) resetAndNavigateAuth();
  }, [profile]);
}
