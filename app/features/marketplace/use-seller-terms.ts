import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { showCustomAlert } from '@/core/app-actions';
import { tokenObject } from '@/core/app-selectors';
import { useRecord } from '@/core/loaded';
import { navigateToPageBuilderWithUrl } from '@/core/portal-handoff';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';

import { postTermsAndConditionStatus, requestTermsAndConditionStatus } from './actions';

/** Points to the terms for sellers, at each visit until they have been opened once. */
export function useSellerTerms() {
  const t = useTexts();
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  const status = useRecord(requestTermsAndConditionStatus, {}, { stays: true }).value;
  const target = useSelector(
    ({ homeReducer: { userMenu = [] } }) =>
      userMenu
        .find(({ nameEN }) => nameEN === 'About')
        ?.subMenu?.find(({ nameEN }) => /Terms.*Conditions|Conditions.*Terms/.test(nameEN))?.target,
  );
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
