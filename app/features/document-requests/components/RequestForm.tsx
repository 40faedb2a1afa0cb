/*
 * Puts the fields of a document form into a screen with a submit button, a notice and a preview.
 * Pressing submit only opens a confirmation alert. Its yes button dispatches the action that
 * `submit` creates, and that action carries `leave` as its callback, so closing the form waits for
 * whoever handles the action.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { PictureViewer } from '@/components/pictures/PictureViewer';
import { Caption } from '@/components/text/Typography';
import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { previewOf } from '../api';
import { sendingQuestion } from '../request-alerts';
import type { RequestType } from '../types';

interface Props {
  type: RequestType;
  title: string;
  /** Explains where the other data in the document comes from. */
  notice: string;
  /** Creates the action that sends the request. Undefined while the form is incomplete. */
  submit?: (callback: () => void) => UnknownAction;
  children: ReactNode;
}

/** The common frame of the forms for all documents. */
export function RequestForm({ type, title, notice, submit, children }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  // The viewer is mounted only while this is true, so each opening starts a new one.
  const [isPreviewing, setIsPreviewing] = useState(false);

  // Runs as the callback of the submitted action and not on the press, so a refused request leaves
  // the form and its text in place.
  const leave = () => {
    // Also the choice of the document: back to the requests.
    close({ below: 1 });
    // The toast goes through the store and not through state of this component, because the screen
    // that sends it is being closed.
    dispatch(setToaster({ type: 'SUCCESS', title: t('document_request.toast.request_success') }));
  };
  // `submit` is taken at the moment of the press, so the alert sends the values the form held when
  // it was opened. While `submit` is undefined nothing is dispatched, in line with the disabled
  // button.
  const ask = () =>
    submit && dispatch(showCustomAlert(sendingQuestion(() => dispatch(submit(leave)))));

  return (
    <Screen title={title}>
      <Form
        footer={
          <Button filled disabled={!submit} onPress={ask}>
            {t('document_request.submit_request')}
          </Button>
        }
      >
        {children}
        <View style={styles.notice}>
          <Image source={Images.icons.reservation.error_circle} style={styles.icon} />
          <Caption style={styles.words}>{notice}</Caption>
        </View>
        <Button onPress={() => setIsPreviewing(true)}>
          {t('document_request.preview_document')}
        </Button>
      </Form>
      {isPreviewing && (
        <PictureViewer
          label={title}
          pictures={[previewOf(type)]}
          onClose={() => setIsPreviewing(false)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_HIGHLIGHT_COLOR,
  },
  icon: { width: 24, height: 24, tintColor: Colors.TEXT_AMBER_COLOR },
  words: { flex: 1 },
});
