import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonRow } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Loader } from '@/components/loading/Loader';
import { useLate } from '@/components/loading/use-late';
import type { PictureSource } from '@/components/pictures/picture-source';
import { Caption, Title } from '@/components/text/Typography';
import { useProgress } from '@/core/loading/progress';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { requestGetVaccineValidation, requestToGetUserMood } from '@/today/actions';
import { vaccinesSelector } from '@/today/selectors';

import { nameSelector } from '../selectors';
import { Illustration } from './Illustration';

interface Props {
  picture: PictureSource;
  greeting: string;
  question: string;
  /** The buttons to answer with. */
  children: ReactNode;
}

/** Greets the user by first name, and asks for today's answer. */
export function QuestionCard({ picture, greeting, question, children }: Props) {
  const [firstName] = useSelector(nameSelector).split(' ');
  const mayAnswer = useSelector(vaccinesSelector)?.allowed === true;
  const areVaccinesComing = useProgress(requestGetVaccineValidation) === 'running';
  // Some users have to choose their mood first, or to update their family's vaccines, and may just have done so.
  const isCovered =
    useProgress(requestToGetUserMood) === 'running' || (areVaccinesComing && !mayAnswer);
  const isLate = useLate(isCovered);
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
      {isCovered && (
        // Phones would not draw it before it has a colour, and taps would reach the buttons below.
        <View collapsable={false} style={[styles.cover, isLate && styles.shade]}>
          {isLate && <Loader />}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { gap: 4 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', borderRadius: 24 },
  shade: { backgroundColor: `${Colors.BACKGROUND_WHITE_COLOR}CC` },
});
