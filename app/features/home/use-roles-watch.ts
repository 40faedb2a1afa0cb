import { useDispatch } from 'react-redux';

import { resetAndNavigateAuth } from '@/core/navigation/navigation';
import { resetToken } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';

import { useChange } from './use-change';

/** Users whose roles have changed since the last start have to sign in again. */
export function useRolesWatch() {
  const dispatch = useDispatch();
  const profile = useSelector((state) => state.appReducer.profile);
  useChange(profile, (before) => {
    if (!before?.roles || !profile?.roles || before.id !== profile.id) return;
    if (before.roles.join() === profile.roles.join()) return;
    // Signs out completely: another user may sign in next, and a restart must not skip the sign-in.
    dispatch(resetToken());
    resetAndNavigateAuth();
  });
}
