/*
 * Gives a component two functions, one to copy a text and one to share it. A copy ends in a
 * toaster, or, if the clipboard reports a problem, in an alert that holds the text itself. Sharing
 * falls back to copying, and so to the same messages.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { translate } from '@/i18n';
import { clipboard } from '@/platform/clipboard';
import { shareSheet } from '@/platform/share-sheet';

import { Caption } from './Typography';

/** Shares or copies a text, and tells the user the result. */
export function useSharing() {
  const dispatch = useDispatch();
  // Stays the same function between renders, and `share` with it, so that effects may depend on
  // both.
  const copy = useCallback(
    async (text: string) => {
      const { problem } = await clipboard.copy(text);
      if (problem) dispatch(byHandAlert(text));
      else
        dispatch(setToaster({ title: translate('general.copied_to_clipboard'), type: 'SUCCESS' }));
    },
    [dispatch],
  );
  /** Copies the message where there is no way to share it. */
  const share = useCallback(
    async (content: { title?: string; message: string }) => {
      const { problem } = await shareSheet.open(content);
      // Any other problem ends here without a message.
      if (problem === 'unavailable') await copy(content.message);
    },
    [copy],
  );
  return { copy, share };
}

/**
 * The text is selectable, so that the user can still mark and copy it.
 */
function byHandAlert(text: string) {
  const title = translate('general.copy_by_hand');
  return showCustomAlert({
    type: 'GENERAL',
    title,
    customBody: (
      <>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {title}
        </Caption>
        <Caption selectable weight="medium" align="center">
          {text}
        </Caption>
      </>
    ),
    primaryButtonTitle: translate('general.close'),
  });
}
