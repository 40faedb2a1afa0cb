/*
 * Draws the upper part of an alert: its picture if there is one and room for it, then exactly one
 * kind of content. A filled `radioList` comes first, then `customBody`, and title and body as
 * `Words` otherwise. Choices and typed text are passed on to callbacks and not stored here.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Alert } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';

import { CustomTextArea } from '../fields/CustomTextArea';
import { Field, FieldLabel } from '../fields/Field';
import { RadioList } from '../fields/RadioList';
import { Caption, Title } from '../text/Typography';

interface Props {
  alert: Alert;
  selectedIndex: number;
  onSelect: (index: number) => void;
}

export function AlertDetails({ alert, ...choice }: Props) {
  // The state below remembers which icon failed, not merely that one did, so an alert with another
  // icon still gets its picture.
  const { icon } = alert;
  // Without a connection, a browser may not have the picture: then no gap is left for it.
  const [missing, setMissing] = useState<Alert['icon']>();
  // Follows the window, so turning the phone hides or brings back the picture: 390 is too low,
  // while exactly 480 is enough.
  const { height } = useWindowDimensions();
  // An empty `radioList` counts as none. `customBody` gives way to the words only when it is null
  // or undefined, and is not shown beside a list.
  return (
    <>
      {!!icon && icon !== missing && height >= ROOM_FOR_ICON && (
        <Image source={icon} onError={() => setMissing(icon)} style={styles.icon} />
      )}
      {alert.radioList?.length ? (
        <Choice {...choice} title={alert.title} choices={alert.radioList} />
      ) : (
        (alert.customBody ?? <Words {...alert} />)
      )}
    </>
  );
}

/** In a lower window, such as that of a phone on its side, the picture would push the question out of sight. */
const ROOM_FOR_ICON = 480;

/**
 * Each part appears only if the alert has it. The typed reason goes straight to `onEditTextField`,
 * so whoever raised the alert has to keep it.
 */
const Words = ({ title, body, inputField, onEditTextField }: Alert) => (
  <>
    {!!title && (
      <Title
        weight="bold"
        align="center"
        testID="CUSTOM_ALERT_MODAL.TITLE_TEXT"
        color={Colors.PRIMARY_COLOR}
      >
        {title}
      </Title>
    )}
    {!!body && (
      <Caption align="center" testID="CUSTOM_ALERT_MODAL.BODY_TEXT" color={Colors.TEXT_ASH}>
        {body}
      </Caption>
    )}
    {inputField && (
      <Field label="Remarks (less than 50 words)">
        <CustomTextArea
          componentHeight={70}
          placeholder="Type your reason here"
          onChangeText={onEditTextField}
        />
      </Field>
    )}
  </>
);

interface ChoiceProps extends Omit<Props, 'alert'> {
  title?: string;
  choices: NonNullable<Alert['radioList']>;
}

/**
 * Shows the title but not the body of the alert: a question has to fit into the title.
 * `selectedIndex` is handed over as the initial selection, and changes come back through
 * `onSelect`.
 */
const Choice = ({ title, choices, selectedIndex, onSelect }: ChoiceProps) => (
  <View style={styles.choice}>
    <Caption weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
      {title}
    </Caption>
    <FieldLabel value={title}>
      <RadioList data={choices} initialSelection={selectedIndex} onChangeSelection={onSelect} />
    </FieldLabel>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: '100%', maxWidth: 250, height: 150, alignSelf: 'center', resizeMode: 'contain' },
  choice: { gap: 12 },
});
