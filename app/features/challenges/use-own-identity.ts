import { useSelector } from '@/core/store/state';

/** The user's id and name, from the token while the profile is still loading. */
export function useOwnIdentity() {
  const id = useSelector(({ appReducer: { profile, tokens } }) => profile?.id ?? tokens.id ?? '');
  const name = useSelector(
    ({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name ?? '',
  );
  return { id, name };
}
