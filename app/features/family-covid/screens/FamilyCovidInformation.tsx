/*
 * Opens the form of a covid case: a stored one when the route has an id, otherwise a new one. One
 * load brings the choices and the record, which are spread into `FamilyCovidForm`. The form
 * reports through `onBegun` whether there is input, and `leave` uses that to close at once or to
 * ask first.
 */
import { useCallback, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { useScreenTag } from '@/core/analytics';
import { useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { getFamilyCovidInformationDetails } from '../actions';
import { FamilyCovidForm } from '../components/FamilyCovidForm';

export default function FamilyCovidInformation({ route }: ScreenProps<'FamilyCovidInformation'>) {
  const id = route.params?.familyCovidInformation?.id;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const form = useRecord(getFamilyCovidInformationDetails, { id }, { reload: 'never' });
  // A ref is enough, as the value is read only on leaving; state would render the form again at
  // each change.
  const isBegun = useRef(false);
  const noteBegun = useCallback((value: boolean) => {
    isBegun.current = value;
  }, []);
  useScreenTag('Family Covid Information');

  const leave = () => {
    if (!isBegun.current) {
      close();
      return;
    }
    dispatch(
      showCustomAlert({
        type: 'FAMILY_MEMBER_GENERAL',
        title: t('FamilyCovidInformation.leave_page_title'),
        body: t('FamilyCovidInformation.leave_page_message'),
        primaryButtonTitle: t('general.no'),
        secondaryButtonTitle: t('general.yes'),
        // Only "yes" closes the screen. "No" is the primary button and has no handler here.
        onPressSecondaryButton: () => close(),
      }),
    );
  };

  return (
    <Screen title={t('FamilyCovidInformation.header')} onBack={leave}>
      <Loaded shape="formInCard" {...form}>
        {(loaded) => <FamilyCovidForm {...loaded} onBegun={noteBegun} />}
      </Loaded>
    </Screen>
  );
}
