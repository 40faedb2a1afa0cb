/*
 * Puts a list under tabs while the caller decides which list it is: `children` is a function that
 * gets the filter with the tab's contract added.
 */
import { useState, type ReactNode } from 'react';

import { Tabs } from '@/components/layout/Tabs';
import { useTexts } from '@/i18n';

import type { MemberFilter } from '../types';

/**
 * These values are the tab keys and also become `soe`, replacing any `soe` in `paramsData`.
 */
type Contract = 'PERMANENT' | 'MR';

interface Props {
  paramsData: MemberFilter;
  children: (params: MemberFilter) => ReactNode;
}

/** Shows the same list in two tabs, one for each kind of contract. */
export function ContractTabs({ paramsData, children }: Props) {
  const t = useTexts();
  const [selected, setSelected] = useState<Contract>('PERMANENT');
  return (
    <Tabs
      tabs={[
        { key: 'PERMANENT', title: t('general.permanent') },
        { key: 'MR', title: t('general.mr') },
      ]}
      selected={selected}
      onSelect={setSelected}
    >
      {(soe) => children({ ...paramsData, soe })}
    </Tabs>
  );
}
