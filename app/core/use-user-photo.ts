import { useRemotePicture } from '@/platform/remote-picture';

import { token } from './app-selectors';
import { EnvConfig } from './settings';
import { useSelector } from './state';

/** Undefined while it loads, and for nobody. Only who is signed in may see it. */
export const useUserPhoto = (id?: string) =>
  useRemotePicture(
    id && `${EnvConfig.BASE_URL}/user/${encodeURIComponent(id)}/photo`,
    useSelector(token) ?? '',
  );
