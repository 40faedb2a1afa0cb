/*
 * Lays out a message step: the shared heading, then a card with a picture, a title, an optional
 * text and whatever the caller passes as children. It holds no state and knows nothing of the
 * assessment, so the views around it supply texts and actions.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { Caption, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import { AssessmentHeading } from './AssessmentHeading';

interface Props {
  picture: PictureSource;
  title: string;
  /**
   * Leaving it out drops the caption and its gap; an empty string would still render one.
   */
  text?: string;
  /** True for bad news. */
  isRefusal?: boolean;
  /**
   * Rendered last in the card, with the same gap of 12 between them.
   */
  children: ReactNode;
}

/** A step that shows a message, with its buttons below. */
export const StepCard = ({ picture, title, text, isRefusal, children }: Props) => (
  <ScrollPage>
    <AssessmentHeading />
    <Card style={styles.card}>
      <View style={styles.picture}>
        <Picture source={picture} />
      </View>
      <Title
        weight="bold"
        align="center"
        role="heading"
        style={isRefusal ? styles.refusal : styles.title}
      >
        {title}
      </Title>
      {text !== undefined && (
        <Caption align="center" color={Colors.TEXT_ASH}>
          {text}
        </Caption>
      )}
      {children}
    </Card>
  </ScrollPage>
);

/**
 * The fixed ratio reserves the picture's height before it has loaded: 240 wide gives 144 high.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { width: '80%', aspectRatio: 5 / 3, alignSelf: 'center' },
  title: { color: Colors.PRIMARY_COLOR },
  refusal: { color: Colors.TEXT_RED_COLOR },
});
