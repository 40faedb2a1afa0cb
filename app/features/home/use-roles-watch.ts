import { useDispatch } from 'react-redux';

import { resetAndNavigateAuth } from '@/core/navigation/navigation';
import { resetToken } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';

import { useChange } from './use-change';

/** Whoever has other roles than at the last start has to sign in again. */
export function useRolesWatch() {
  const dispatch = useDispatch();
  const profile = useSelector((state) => state.appReducer.profile);
  useChange(profile, (before) => {
    if (!before?.roles || !profile?.roles || before.id !== profile.id) return;
    if (before.roles.join() === profile.roles.join()) return;
    // Somebody else may sign in next, and a restart must not lead around it.
    dispatch(resetToken());
    resetAndNavigateAuth();
  });
}
