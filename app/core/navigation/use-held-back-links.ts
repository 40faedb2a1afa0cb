import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { translate } from '@/i18n';
import { links } from '@/platform/links';

import { showCustomAlert } from '../overlay-actions';

/** An address that comes some time after the tap, like one with a text of the backend, needs another in a browser. */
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
