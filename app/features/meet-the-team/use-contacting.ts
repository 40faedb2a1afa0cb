/*
 * Gives components two functions for contacting a member of one team. Both report the contact by
 * dispatching `recordTeamInteraction` and open the address without waiting for the result.
 */
import { useDispatch } from 'react-redux';

import { openURL, openWhatsAppDirectly } from '@/core/navigation/open-address';
import { showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { recordTeamInteraction } from './actions';

/**
 * The key is more than a lookup: it also appears in the title of the number dialog and on its main
 * button.
 */
const ways = {
  Call: {
    channel: 'PHONE',
    open: (number: string) => openURL(`tel:${number.replace(/\s/g, '')}`),
  },
  WhatsApp: { channel: 'WA', open: (number: string) => openWhatsAppDirectly(number) },
} as const;

/** Opens mail, phone or WhatsApp for a member, and reports that to the backend. */
export function useContacting(teamId: string) {
  const t = useTexts();
  const dispatch = useDispatch();
  return {
    mail(teamMemberId: string, email: string) {
      void openURL(`mailto:${email}`);
      dispatch(recordTeamInteraction({ teamId, teamMemberId, channel: 'EMAIL' }));
    },
    /** `phones` may hold several numbers, separated by "/". Then the user chooses one. */
    reach(way: keyof typeof ways, teamMemberId: string, phones: string) {
      const { channel, open } = ways[way];
      // Reported before any number is chosen, so a user who cancels the dialog is counted as well.
      dispatch(recordTeamInteraction({ teamId, teamMemberId, channel }));
      // "0812/021 5" becomes "0812" and "021 5". The index of a number is its id in the radio
      // list, and the dialog hands that back as `at`.
      const numbers = phones.split('/').map((number) => number.trim());
      if (numbers.length === 1) return void open(phones);
      dispatch(
        showCustomAlert({
          type: 'RADIO_SELECTION',
          title: t('meet_the_team.alert.title', { type: way }),
          radioList: numbers.map((name, id) => ({ id, name })),
          primaryButtonTitle: way,
          secondaryButtonTitle: t('general.cancel'),
          onPressPrimaryButton: (at) => void open(numbers[at]),
        }),
      );
    },
  };
}
