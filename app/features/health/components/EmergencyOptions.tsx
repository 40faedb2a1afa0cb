import type { ReactNode } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useList } from '@/core/loading/loaded';
import type { AppValue } from '@/today/types';

import { getEmergencyData } from '../actions';
import type { EmergencyList } from '../types';

export const useEmergencyList = (code: EmergencyList, isWanted = true) =>
  useList(getEmergencyData, isWanted && { code }, { reload: 'never' });

interface Props {
  code: EmergencyList;
  children: (options: AppValue[]) => ReactNode;
}

/** Offers one of the server's lists about an emergency to choose from. */
export function EmergencyOptions({ code, children }: Props) {
  const { rows, progress, onReload } = useEmergencyList(code);
  return (
    <Loaded small value={rows} progress={progress} onReload={onReload} placeholder={<Loader />}>
      {children}
    </Loaded>
  );
}
