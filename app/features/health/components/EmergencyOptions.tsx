/*
 * Fetches a list of emergency choices by its code and passes the rows to a render function, with a
 * loader as the placeholder. The hook is exported too, so that a caller can request a list without
 * drawing it.
 */
import type { ReactNode } from 'react';

import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useList } from '@/core/loading/loaded';
import type { AppValue } from '@/today/types';

import { getEmergencyData } from '../actions';
import type { EmergencyList } from '../types';

export const useEmergencyList = (code: EmergencyList) =>
  useList(getEmergencyData, { code }, { reload: 'never' });

interface Props {
  code: EmergencyList;
  children: (options: AppValue[]) => ReactNode;
}

/** Loads one of the server's lists of choices about an emergency. */
export function EmergencyOptions({ code, children }: Props) {
  const list = useEmergencyList(code);
  return (
    <Loaded small {...list} value={list.rows} placeholder={<Loader />}>
      {children}
    </Loaded>
  );
}
