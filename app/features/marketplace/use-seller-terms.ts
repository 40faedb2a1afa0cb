import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { rowsOf, useRecord } from '@/core/loading/loaded';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useSelector, type RootState } from '@/core/store/state';
import { getUserMenu, useMenuName, useMenuTarget } from '@/features/home/public';
import { useTexts } from '@/i18n';

import { postTermsAndConditionStatus, requestTermsAndConditionStatus } from './actions';

const menuSelector = rowsOf(getUserMenu, {});

/** The menu's entry for the terms. The home screen has already loaded the menu. */
const termsSelector = (state: RootState) =>
  menuSelector(state)
    .find(({ nameEN }) => nameEN === 'About')
    ?.subMenu?.find(({ nameEN }) => /Terms.*Conditions|Conditions.*Terms/.test(nameEN));

/** Reminds the user of the terms for sellers at each visit, until they have opened them. */
export function useSellerTerms() {
  const t = useTexts();
  const dispatch = useDispatch();
  const nameOf = useMenuName();
  const openTarget = useMenuTarget();
  const { isOnTop } = useThisScreen();
  const isFocused = useIsFocused();
  const hasTold = useRef(false);
  const status = useRecord(requestTermsAndConditionStatus, {}, { reload: 'never' }).value;
  const terms = useSelector(termsSelector);
  const isNew = !!status && !status.isNotify;
  const target = terms?.target;
  const tell = useEffectEvent(() => {
    // If the user has opened another screen before the answer came, it waits until they come back.
    if (!terms || !target || hasTold.current || !isOnTop()) return;
    hasTold.current = true;
    dispatch(
      showCustomAlert({
        type: 'MARKETPLACE_POPUP',
        title: t('marketplace.terms_conditions_popup.title'),
        body: t('marketplace.terms_conditions_popup.body'),
        primaryButtonTitle: t('marketplace.terms_conditions_popup.see_details'),
        secondaryButtonTitle: t('general.cancel'),
        onPressPrimaryButton: () => {
          dispatch(postTermsAndConditionStatus());
          openTarget(target, nameOf(terms));
        },
      }),
    );
  });
  useEffect(() => {
    if (isNew && target && isFocused) tell();
  }, [isNew, target, isFocused]);
}
