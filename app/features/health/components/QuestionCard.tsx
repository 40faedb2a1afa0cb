import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonRow } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import type { PictureSource } from '@/components/pictures/picture-source';
import { Caption, Title } from '@/components/text/Typography';
import { useSelector } from '@/core/state';

import { nameSelector } from '../selectors';
import { Illustration } from './Illustration';

interface Props {
  picture: PictureSource;
  greeting: string;
  question: string;
  /** The buttons to answer with. */
  children: ReactNode;
}

/** Greets the user by the first name, and asks what is still to be told today. */
export function QuestionCard({ picture, greeting, question, children }: Props) {
  const [firstName] = useSelector(nameSelector).split(' ');
  return (
    <Card style={styles.card}>
      <Illustration source={picture} />
      <View style={styles.question}>
        <Caption align="center">
          {greeting} <Caption weight="bold">{firstName}</Caption>
        </Caption>
        <Title weight="bold" align="center">
          {question}
        </Title>
      </View>
      <ButtonRow>{children}</ButtonRow>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { gap: 4 },
});
