/*
 * Opens the overlays of the app, which are alerts, toasts and the loader, from a page of buttons.
 * Nothing is drawn by the buttons themselves: each dispatches an action, and the overlay follows
 * from the store. Answers come back through handlers that travel inside the action and write to a
 * single piece of state, shown above the buttons. Overlays without an answer of their own are
 * ended by a timer here or left standing.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Caption } from '@/components/text/Typography';
import { failureAlert, offlineAlert, updateAlert } from '@/core/backend/failure-alerts';
import {
  hideCustomAlert,
  setLoading,
  setToaster,
  showCustomAlert,
  type Alert,
  type Toast,
} from '@/core/overlay-actions';
import { Images } from '@/core/theme';

import { Specimen, Specimens } from './Specimen';

const { ic_warning, ic_alert } = Images.icons.status;

/**
 * The position in this array is also the id of the radio option, so the order links the answer to
 * its text.
 */
const contacts = ['Telepon', 'WhatsApp', 'Surat elektronik ke kantor pusat di Jakarta Selatan'];

/**
 * The keys serve as button texts and React keys. The entries carry no handlers, since ask supplies
 * them. The last one replaces the body by an element: its sentence of 27 characters, repeated 60
 * times, makes 1620, enough to show how an alert copes with long content.
 */
const alerts: Record<string, Partial<Alert>> = {
  Question: {
    type: 'GENERAL_NON_CLOSABLE',
    icon: ic_alert,
    title: 'Anda yakin ingin melakukan reservasi untuk ruang rapat ini?',
    primaryButtonTitle: 'Ya',
    secondaryButtonTitle: 'Tidak',
    invertButtonOrder: true,
  },
  Deletion: {
    type: 'FAMILY_MEMBER_DELETE_BUTTON',
    icon: ic_warning,
    title: 'Remove the attachment?',
    body: 'You cannot undo this action.',
    primaryButtonTitle: 'Delete',
    secondaryButtonTitle: 'Cancel',
    deleteButton: true,
    divider: true,
    closeButton: true,
  },
  Decision: {
    type: 'GENERAL_CLOSABLE',
    icon: ic_alert,
    title: 'Hendra Wijaya wants to work from the office',
    primaryButtonTitle: 'Approve',
    secondaryButtonTitle: 'Reject',
    secondaryRefuses: true,
  },
  'Missing permission': {
    type: 'PERMISSION_REQUIRED',
    icon: ic_warning,
    title: 'Location permission disabled!',
    body: 'Please allow location permission from your app settings.',
    primaryButtonTitle: 'Close',
    secondaryButtonTitle: 'Go to Settings',
  },
  'Own content': {
    type: 'GENERAL_CLOSABLE',
    customBody: <Caption align="center">{'Any element, however long. '.repeat(60)}</Caption>,
    primaryButtonTitle: 'Got it',
  },
};

const toasts: Record<string, Partial<Toast>> = {
  'Good news': { type: 'SUCCESS', title: 'Booking is done successfully' },
  Warning: { type: 'WARNING', title: 'Bluetooth is off' },
  Failure: {
    type: 'FAIL',
    title: 'Pendaftaran gagal. Periksa kembali sambungan internet Anda, lalu coba lagi.',
  },
};

export default function Overlays() {
  const dispatch = useDispatch();
  const [answer, setAnswer] = useState('nothing yet');

  // The two handlers stand before the spread, so they are defaults: an alert that brings its own
  // replaces them, and one that brings none still reports which button was pressed. Placed after
  // the spread, they would override the handlers of the choice and the remarks below.
  const ask = (alert: Partial<Alert>) =>
    dispatch(
      showCustomAlert({
        onPressPrimaryButton: () => setAnswer('primary button'),
        onPressSecondaryButton: () => setAnswer('secondary button'),
        ...alert,
      }),
    );
  const askForContact = () =>
    ask({
      type: 'RADIO_SELECTION',
      title: 'Bagaimana Anda ingin menghubungi Dimas?',
      radioList: contacts.map((name, id) => ({ id, name })),
      primaryButtonTitle: 'Lanjutkan',
      secondaryButtonTitle: 'Batal',
      // Receives the position of the chosen option, so 1 gives WhatsApp.
      onPressPrimaryButton: (index) => setAnswer(contacts[index]),
    });
  const askForReason = () => {
    // A plain variable, not state: both handlers below are created once, at the dispatch, and
    // share it. State would be read as it was in the render that created them, so the second alert
    // would show an old text. Each opening starts again with an empty reason.
    let reason = '';
    ask({
      type: 'GENERAL_CLOSABLE',
      title: 'Why do you reject this request?',
      inputField: true,
      onEditTextField: (text) => (reason = text),
      primaryButtonTitle: 'Send',
      // Reads the reason when the button is pressed, so the next alert shows the latest text and
      // not the one at opening.
      onPressPrimaryButton: () => ask({ title: 'Sent', body: reason }),
    });
  };
  const goOffline = () => {
    dispatch(offlineAlert());
    // The timer uses dispatch alone and no state of this component, so it also takes the alert
    // down after the page has been left.
    setTimeout(() => dispatch(hideCustomAlert()), 3000);
  };
  const load = () => {
    dispatch(setLoading(true));
    // The loader is a flag in the store, so it needs this second dispatch to end. The timer is not
    // bound to the component, so leaving the page early does not leave the flag set.
    setTimeout(() => dispatch(setLoading(false)), 2000);
  };

  // The maintenance and version alerts are dispatched directly, not through ask, so they get no
  // handlers from here and the line with the last answer stays as it was.
  return (
    <Specimens>
      <Specimen title="Alert">
        <Caption>{`Last answer: ${answer}`}</Caption>
        {Object.entries(alerts).map(([name, alert]) => (
          <Button key={name} onPress={() => ask(alert)}>
            {name}
          </Button>
        ))}
        <Button onPress={askForContact}>Choice</Button>
        <Button onPress={askForReason}>Remarks</Button>
        <Button onPress={goOffline}>No connection, for three seconds</Button>
        <Button onPress={() => dispatch(failureAlert('maintenance'))}>Maintenance</Button>
        <Button onPress={() => dispatch(updateAlert())}>New version, which stays</Button>
      </Specimen>
      <Specimen title="Toast">
        {Object.entries(toasts).map(([name, toast]) => (
          <Button key={name} onPress={() => dispatch(setToaster(toast))}>
            {name}
          </Button>
        ))}
      </Specimen>
      <Specimen title="Loader">
        <Button onPress={load}>Two seconds</Button>
      </Specimen>
    </Specimens>
  );
}
