import { useSelector } from '@/core/store/state';

/** The profile may still be on its way; the sign-in has told both. */
export function useOwnIdentity() {
  const id = useSelector(({ appReducer: { profile, tokens } }) => profile?.id ?? tokens.id ?? '');
  const name = useSelector(
    ({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name ?? '',
  );
  return { id, name };
}
