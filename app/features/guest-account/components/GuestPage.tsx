/*
 * Lays out a guest page as a form, with a centred title and explanation above the fields of the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { Caption, Heading } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title: string;
  text: string;
  /**
   * The fields, shown below the title and text in the order given.
   */
  children: ReactNode;
  /**
   * Handed to `Form` apart from the fields, which leaves its placing to that component.
   */
  footer: ReactNode;
}

/** The frame of the pages for guests who are not signed in. */
export const GuestPage = ({ title, text, children, footer }: Props) => (
  <Screen noDefaultBackground>
    <Form footer={footer}>
      <View style={styles.head}>
        <Heading role="heading" level={1} weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
          {title}
        </Heading>
        <Caption align="center" style={styles.text}>
          {text}
        </Caption>
      </View>
      {children}
    </Form>
  </Screen>
);

const styles = StyleSheet.create({
  head: { gap: 12, paddingBottom: 12 },
  text: { marginHorizontal: 16, color: Colors.TEXT_ASH },
});
