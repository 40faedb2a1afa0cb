/*
 * Decides what a notification opens and what its button says. Both answers come from one lookup in
 * the table of targets, so a label is given exactly when there is something to open. The rows for
 * texts stand before those for links, so a known text wins over any link, and the last row takes
 * whatever link is left.
 */
import {
  navigateToAuctionList,
  navigateToBenovaDashboard,
  navigateToDocumentRequestDashboard,
  navigateToHealthDashboard,
  navigateToMeetingRoomsList,
  navigateToMentorProgram,
} from '@/core/navigation/destinations';
import { navigateToWebView } from '@/core/navigation/portal-handoff';
import { EnvConfig } from '@/core/settings';
import type { Translate } from '@/i18n';

import type { NotificationRecord } from './types';

type Opening = (notification: NotificationRecord) => void;

/**
 * A shared parameter for the targets that are told where the user came from.
 */
const fromNotification = true;

/** The tabs of the document requests: pending, approved, rejected. */
const tabOf = ({ title }: NotificationRecord) =>
  /approved/i.test(title) ? 1 : /rejected/i.test(title) ? 2 : 0;

const openPage: Opening = ({ mobileLink = '' }) => {
  const isAddress = /^[a-z][a-z\d+.-]*:/i.test(mobileLink);
  // Everything else is a page of the portal.
  const page = `${EnvConfig.WEB_BASE_URL}/${mobileLink.replace(/^\/+/, '')}`;
  navigateToWebView({ uri: isAddress ? mobileLink : page, type: 'NEWS' });
};

/** The texts of the backend and what they open. The first match counts. */
const targets: ['textLink' | 'mobileLink', RegExp, Opening][] = [
  ['textLink', /^(APPROVED|REJECTED) MENTOR$/, () => navigateToMentorProgram({ fromNotification })],
  ['textLink', /Auctions|AUCTION/, () => navigateToAuctionList({ fromNotification })],
  [
    'textLink',
    /^View Request Status$/,
    (notification) =>
      navigateToDocumentRequestDashboard({ fromNotification, type: tabOf(notification) }),
  ],
  ['textLink', /^View Meeting Details$/, () => navigateToMeetingRoomsList()],
  [
    'textLink',
    /^see your new insurance plan$/i,
    () => navigateToBenovaDashboard({ fromNotification, type: 'INSURANCE' }),
  ],
  [
    'textLink',
    /^View Claim List$/,
    () => navigateToBenovaDashboard({ fromNotification, type: 'CLAIM' }),
  ],
  ['textLink', /^Go to Benova Dashboard$/, () => navigateToBenovaDashboard()],
  ['mobileLink', /^\/(ert\/health|call-tree\/self-assessment)$/, () => navigateToHealthDashboard()],
  ['mobileLink', /^auction\/my_auction$/, () => navigateToAuctionList({ fromNotification })],
  ['mobileLink', /./, openPage],
];

/**
 * A missing field is tested as an empty text, which none of the patterns match, so a notification
 * without text and link gives undefined.
 */
const openingOf = (notification: NotificationRecord) =>
  targets.find(([field, pattern]) => pattern.test(notification[field] ?? ''))?.[2];

/**
 * Does nothing if there is no target.
 */
export const onNotificationActionPress: Opening = (notification) =>
  openingOf(notification)?.(notification);

/**
 * A link alone does not count as details, although it can have a target.
 */
export const canCheckDetails = ({ image, description, textLink }: NotificationRecord) =>
  !!(image || description || textLink);

/** The text of the button. Undefined if there is nothing to open. */
export function actionLabel(notification: NotificationRecord, t: Translate) {
  const { textLink } = notification;
  // Comes first, so a text without a target, such as "Nowhere", gets no label.
  if (!openingOf(notification)) return undefined;
  if (textLink === 'APPROVED MENTOR') return t('general.see_mentor_dashboard');
  if (textLink === 'REJECTED MENTOR') return t('general.create_profile');
  // An empty or missing text falls back to the general one, as for an image with a link.
  return textLink || t('general.see_more');
}
