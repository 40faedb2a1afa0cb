/*
 * Shows the current insurance plan with news of a change to it, and a button that leads to the
 * other plans. The plan and the available options load separately: the page waits for the plan
 * alone, and the options only help to decide what the button does.
 */
import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Failed } from '@/components/loading/Failed';
import { Loaded } from '@/components/loading/Loaded';
import { useList, useRecord } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getAvailableInsurancePlanDetails, getInsurancePlanDetails } from '../actions';
import { InsurancePlanCard } from '../components/InsurancePlanCard';
import { LatestUpdateCard, PlanChangeInProgressCard } from '../components/PlanNews';
import { wayToChange } from '../insurance';
import { navigateToBenovaUpdatePlan } from '../routes';

export default function MedicalBenefitContainer() {
  const t = useTexts();
  const current = useRecord(getInsurancePlanDetails, {}, { reload: 'always' });
  const options = useList(getAvailableInsurancePlanDetails, {}, { reload: 'always' });
  return (
    <Screen title={t('medical_benefits.title')}>
      <Loaded shape="facts" {...current}>
        {(plan) => {
          // `options.rows` is undefined until the options arrive, so the plan can be shown before
          // them. The result "none" removes the whole bar and "closed" leaves the button visible
          // but disabled.
          const way = wayToChange(plan, options.rows);
          // The retry appears only if the options failed with no earlier list to fall back on. A
          // stale plan disables the button, because a change may have begun since it was loaded.
          return (
            <>
              <ScrollPage>
                {plan.status === 'IN-PROGRESS' && <PlanChangeInProgressCard />}
                {plan.status === 'APPROVED' && !!plan.updatedDateTime && (
                  <LatestUpdateCard updatedDateTime={plan.updatedDateTime} />
                )}
                <InsurancePlanCard {...plan} />
              </ScrollPage>
              {way !== 'none' && (
                <BottomBar>
                  {!options.rows && options.progress === 'failed' && (
                    <Failed small onReload={options.onReload} />
                  )}
                  <Button
                    filled
                    disabled={way === 'closed' || current.isStale}
                    onPress={() => navigateToBenovaUpdatePlan()}
                  >
                    {t('medical_benefits.update_btn')}
                  </Button>
                </BottomBar>
              )}
            </>
          );
        }}
      </Loaded>
    </Screen>
  );
}
