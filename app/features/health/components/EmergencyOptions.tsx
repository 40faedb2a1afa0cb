import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';

import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';

import { getEmergencyData } from '../actions';
import { emergencyListSelector } from '../selectors';
import type { AppValue, EmergencyList } from '../types';

interface Props {
  code: EmergencyList;
  children: (options: AppValue[]) => ReactNode;
}

/** One of the lists to choose from, which the server keeps. */
export function EmergencyOptions({ code, children }: Props) {
  const dispatch = useDispatch();
  const options = useSelector(emergencyListSelector(code));
  const progress = useProgress(getEmergencyData, code);
  const load = () => dispatch(getEmergencyData({ code }));
  return (
    <Loaded small value={options} progress={progress} onRetry={load} placeholder={<Loader />}>
      {children}
    </Loaded>
  );
}
