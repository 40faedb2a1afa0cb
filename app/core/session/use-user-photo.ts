import { useRemotePicture } from '@/platform/remote-picture';

import { EnvConfig } from '../settings';
import { useSelector } from '../store/state';
import { token } from './app-selectors';

/** Undefined while it loads, and without an id. Photos need a sign-in. */
export const useUserPhoto = (id?: string) =>
  useRemotePicture(
    id && `${EnvConfig.BASE_URL}/user/${encodeURIComponent(id)}/photo`,
    useSelector(token) ?? '',
  );
