import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { translate } from '@/i18n';
import { links } from '@/platform/links';

import { showCustomAlert } from '../overlay-actions';

/** Browsers open a window only right after a tap. If the address came later, this asks for one more tap. */
export function useHeldBackLinks() {
  const dispatch = useDispatch();
  useEffect(
    () =>
      links.onHeldBack((open) =>
        dispatch(
          showCustomAlert({
            type: 'GENERAL',
            title: translate('general.held_back.title'),
            body: translate('general.held_back.body'),
            primaryButtonTitle: translate('general.held_back.open'),
            secondaryButtonTitle: translate('general.cancel'),
            onPressPrimaryButton: open,
          }),
        ),
      ),
    [dispatch],
  );
}
