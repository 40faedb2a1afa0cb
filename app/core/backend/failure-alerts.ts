/*
 * Builds the alerts for calls that failed, for an app that has to be updated and for a phone
 * without a connection. The functions show nothing by themselves: they return what
 * `showCustomAlert` makes, and the caller has to dispatch it. The common kinds stand in one table
 * and are picked by name, while the alert about a lost answer takes its text from the failure.
 */
import { translate } from '@/i18n';
import { backKey } from '@/platform/back-key';
import { links } from '@/platform/links';

import { showCustomAlert, type Alert } from '../overlay-actions';
import { EnvConfig } from '../settings';
import { Images } from '../theme';
import type { Failure } from './api';

const { ic_cloud, ic_cup, ic_error_not_registered } = Images.icons.status;

/**
 * The entries are functions, so that `translate` runs when an alert is made and not when the
 * module loads. `satisfies` checks them against `Alert` but keeps their names, from which
 * `FailureKind` is derived.
 */
const alerts = {
  maintenance: () => ({
    title: 'Our app needs a Coffee break too…',
    body: 'Server is currently down for maintenance. Do come back later.',
    icon: ic_cup,
    primaryButtonTitle: 'Close App',
    onPressPrimaryButton: () => backKey.leaveApp(),
  }),
  generic: () => ({
    title: 'Oops, there seems be some problem…',
    body: 'Do try again later.',
    icon: ic_cloud,
  }),
  handlerFailed: () => ({
    title: 'Oops, there seems be some problem… ',
    body: 'Clear app cache and try again later.',
    icon: ic_cloud,
  }),
  inactiveUser: () => ({
    title: 'Alert!',
    body: translate('general.inactive_user.description'),
    icon: ic_cloud,
  }),
  notRegistered: () => ({
    title: translate('general.not_registered_user.title'),
    body: translate('general.not_registered_user.description', {
      mailbox: EnvConfig.HR_MAILBOX,
      copy: EnvConfig.HR_SYSTEMS_MAILBOX,
    }),
    icon: ic_error_not_registered,
    primaryButtonTitle: translate('general.not_registered_user.button'),
  }),
} satisfies Record<string, () => Partial<Alert>>;

export type FailureKind = keyof typeof alerts;

/**
 * The entry is spread last, so a `type` in it would win over the one chosen here.
 */
export const failureAlert = (kind: FailureKind) =>
  showCustomAlert({
    type: kind === 'maintenance' ? 'MAINTENANCE' : 'SOMETHING_WENT_WRONG',
    ...alerts[kind](),
  });

/** Something was sent, but no answer came. It may have arrived. */
export const lostAnswerAlert = ({ isRecoverable, seenIn }: Failure) =>
  showCustomAlert({
    type: 'SOMETHING_WENT_WRONG',
    title: translate('general.unanswered.title'),
    body: isRecoverable
      ? translate('general.unanswered.try_again')
      : seenIn
        ? translate('general.unanswered.look_there', { place: translate(seenIn) })
        : translate('general.unanswered.look'),
    icon: ic_cloud,
  });

/** This alert stays until the app has been updated. */
export const updateAlert = () =>
  showCustomAlert({
    type: 'VERSION_UPDATE',
    title: translate('general.version_update.title'),
    body: translate('general.version_update.body'),
    primaryButtonTitle: translate('general.update_now'),
    secondaryButtonTitle: backKey.canLeaveApp ? translate('general.close') : undefined,
    // `void` drops the result, so the button does not wait for the link to open.
    onPressPrimaryButton: () => void links.open(EnvConfig.UPDATE_URL),
    // Matters only where the app can be left: elsewhere the second button gets no title.
    onPressSecondaryButton: () => backKey.leaveApp(),
  });

export const offlineAlert = () =>
  showCustomAlert({
    type: 'NO_NETWORK',
    title: 'No Internet connection…',
    body: 'Your mobile data or wi-fi connection seems to be switched off. Do check before continuing.',
    icon: ic_cup,
  });
