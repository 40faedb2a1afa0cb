/*
 * Shows the fund entitlement with buttons to the medical benefits and the claims, and passes on a
 * user who came from a message or a link. Both depend on the dashboard record: the effect waits
 * until it has loaded or failed, then clears the route parameters and navigates. For users who
 * have not joined, a notice takes the place of the cards and buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { shapes } from '@/components/loading/shapes';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { Routes, ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { useTexts } from '@/i18n';

import { getBenovaDashboard, NOT_REGISTERED } from '../actions';
import { BenovaMenuButton } from '../components/BenovaMenuButton';
import { BenovaWelcomeCard } from '../components/BenovaWelcomeCard';
import { EntitlementCard } from '../components/EntitlementCard';
import { NotRegistered } from '../components/NotRegistered';
import { navigateToBenovaClaim, navigateToBenovaMedicalBenefits } from '../routes';

type Params = Routes['BenovaDashboardContainer'];

export default function BenovaDashboardContainer({
  route,
}: ScreenProps<'BenovaDashboardContainer'>) {
  const { fromEmail, fromNotification, type } = route.params ?? {};
  const t = useTexts();
  const navigation = useNavigation<{ setParams: (params: Params) => void }>();
  const dashboard = useRecord(getBenovaDashboard, {}, { reload: 'always' });
  const { isOnTop } = useThisScreen();
  const { value, progress, onReload } = dashboard;
  // A failed reload does not count while earlier figures are there: they stay on the screen.
  const hasFailed = !value && progress === 'failed';
  // Undefined means not known, and makes the claims screen look at the dashboard itself. A false
  // here would settle the question and show claims as closed.
  const isEligible = value === NOT_REGISTERED ? undefined : value?.isClaim;
  // The email wins: with `fromEmail` set, a `type` of "INSURANCE" still leads to the claims. A
  // notification without a `type` opens nothing, and a `type` without `fromNotification` is
  // ignored.
  const next = fromEmail ? 'CLAIM' : fromNotification && type;
  useScreenTag('Benova Dashboard');

  // Opens the target of a message or a link once, as soon as the figures have loaded or failed.
  useEffect(() => {
    if (!(value || hasFailed) || !next || !isOnTop()) return;
    // Cleared before navigating, because the effect runs again when the figures change and would
    // open the target a second time. Each key is set to undefined by name, since `setParams`
    // merges and would keep a key that is left out.
    navigation.setParams({ fromEmail: undefined, fromNotification: undefined, type: undefined });
    if (next === 'CLAIM') navigateToBenovaClaim({ isEligible });
    // Users who have not joined have no plan: this screen says so.
    else if (value !== NOT_REGISTERED) navigateToBenovaMedicalBenefits();
  }, [value, hasFailed, next, isEligible, isOnTop, navigation]);

  return (
    <Screen title={t('dashboard.title')}>
      <Loaded
        {...dashboard}
        // Without the figures, everything else is still within reach.
        value={hasFailed ? {} : value}
        placeholder={
          <ScrollPage>
            <BenovaWelcomeCard />
            {shapes.facts}
          </ScrollPage>
        }
      >
        {(loaded) => (
          <ScrollPage>
            {loaded === NOT_REGISTERED ? (
              <NotRegistered />
            ) : (
              <>
                <BenovaWelcomeCard />
                <EntitlementCard {...loaded} onReload={hasFailed ? onReload : undefined} />
                <BenovaMenuButton
                  text={t('dashboard.medical_benefits')}
                  onPress={() => navigateToBenovaMedicalBenefits()}
                />
                <BenovaMenuButton
                  text={t('dashboard.claims')}
                  onPress={() => navigateToBenovaClaim({ isEligible })}
                />
              </>
            )}
          </ScrollPage>
        )}
      </Loaded>
    </Screen>
  );
}
