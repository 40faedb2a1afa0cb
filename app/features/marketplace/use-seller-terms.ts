import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { rowsOf, useRecord } from '@/core/loading/loaded';
import { navigateToPageBuilderWithUrl } from '@/core/navigation/portal-handoff';
import { showCustomAlert } from '@/core/overlay-actions';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector, type RootState } from '@/core/store/state';
import { getUserMenu } from '@/features/home/public';
import { useTexts } from '@/i18n';

import { postTermsAndConditionStatus, requestTermsAndConditionStatus } from './actions';

const menuSelector = rowsOf(getUserMenu, {});

/** Where the menu has the terms. The home screen has already loaded it. */
const termsSelector = (state: RootState) =>
  menuSelector(state)
    .find(({ nameEN }) => nameEN === 'About')
    ?.subMenu?.find(({ nameEN }) => /Terms.*Conditions|Conditions.*Terms/.test(nameEN))?.target;

/** Reminds the user of the terms for sellers at each visit, until they have opened them. */
export function useSellerTerms() {
  const t = useTexts();
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  const status = useRecord(requestTermsAndConditionStatus, {}, { reload: 'never' }).value;
  const target = useSelector(termsSelector);
  const isNew = !!status && !status.isNotify;
  const tell = useEffectEvent((address: string) =>
    dispatch(
      showCustomAlert({
        type: 'MARKETPLACE_POPUP',
        title: t('marketplace.terms_conditions_popup.title'),
        body: t('marketplace.terms_conditions_popup.body'),
        primaryButtonTitle: t('marketplace.terms_conditions_popup.see_details'),
        secondaryButtonTitle: t('general.cancel'),
        onPressPrimaryButton: () => {
          dispatch(postTermsAndConditionStatus());
          navigateToPageBuilderWithUrl(address, tokens);
        },
      }),
    ),
  );
  useEffect(() => {
    if (isNew && target) tell(target);
  }, [isNew, target]);
}
