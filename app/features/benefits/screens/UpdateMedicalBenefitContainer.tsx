/*
 * Lets the user pick one of the offered insurance plans, shows what it costs and starts the
 * change. The selection is kept as an id and looked up in the loaded rows, and the cost and the
 * button both follow from the row found.
 */
import { useCallback, useMemo, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getAvailableInsurancePlanDetails } from '../actions';
import { InsurancePlanOptionCard } from '../components/InsurancePlanOptionCard';
import { PlanCost } from '../components/PlanCost';
import { affordability, offered } from '../insurance';
import type { InsurancePlanOption } from '../types';
import { usePlanChange } from '../use-plan-change';

export default function UpdateMedicalBenefitContainer() {
  const t = useTexts();
  const options = useList(getAvailableInsurancePlanDetails, {}, { reload: 'always' });
  // Filtered again only when the loaded rows change, so selecting a plan does not hand the list a
  // new array.
  const rows = useMemo(() => offered(options.rows), [options.rows]);
  const [selectedId, setSelectedId] = useState<InsurancePlanOption['id']>();
  const change = usePlanChange();

  // Looking up the id gives the amounts of the latest load. If a reload no longer offers the plan,
  // this becomes undefined, the cost disappears and the button is disabled.
  const selected = rows?.find(({ id }) => id === selectedId);
  // Depends on `selectedId`, or the cards would go on comparing themselves with the earlier
  // selection.
  const renderOption = useCallback(
    (option: InsurancePlanOption) => (
      <InsurancePlanOptionCard
        option={option}
        isSelected={option.id === selectedId}
        onPress={() => setSelectedId(option.id)}
      />
    ),
    [selectedId],
  );
  // Any answer from `affordability` other than "sufficient" blocks the change, while the cost
  // stays visible.
  return (
    <Screen title={t('medical_benefits.update_plan.title')}>
      <List
        {...options}
        rows={rows}
        renderRow={renderOption}
        placeholder={<RowsPlaceholder plain count={3} />}
        emptyText={t('medical_benefits.update_plan.no_products_search')}
      />
      <BottomBar>
        {selected && <PlanCost option={selected} />}
        <Button
          filled
          disabled={!selected || affordability(selected) !== 'sufficient'}
          onPress={() => selected && change(selected)}
        >
          {t('medical_benefits.update_plan.button')}
        </Button>
      </BottomBar>
    </Screen>
  );
}
