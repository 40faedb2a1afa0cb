/*
 * Shows one question with its position in the quiz, and its answers as a group of radio buttons.
 * The choice is not kept here: a tap reports an index through onSelect, and the mark moves once
 * the parent passes answers with a changed isSelected. Pictures are optional for the question and
 * for each answer.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Scroll } from '@/components/layout/Scroll';
import { Card } from '@/components/layout/Card';
import { Caption, Subtitle, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { AskedQuestion } from '../types';
import { QuizPicture } from './QuizPicture';

interface Props {
  question: AskedQuestion;
  /** Counted from 1. */
  number: number;
  total: number;
  /**
   * Gets the position in question.answers as passed in, not the answer's id, so the receiver must
   * look it up in the same order. Tapping the selected answer reports it again.
   */
  onSelect: (answerIndex: number) => void;
}

export function QuizQuestionCard({ question, number, total, onSelect }: Props) {
  const t = useTexts();
  // The default replaces a missing text, which also labels the radio group for screen readers. The
  // answers have no default and must be an array, as map would throw on undefined.
  const { imageID, question: text = 'N/A', answers } = question;
  return (
    <Scroll contentContainerStyle={styles.content}>
      <Card style={styles.card}>
        <Text weight="bold" align="center" color={Colors.TEXT_ASH}>
          {t('general.question')} {number} {t('general.of')} {total}
        </Text>
        {!!imageID && <QuizPicture imageID={imageID} style={styles.picture} />}
        <Subtitle role="heading" weight="bold" align="center">
          {text}
        </Subtitle>
      </Card>
      <View role="radiogroup" aria-label={text} style={styles.answers}>
        {answers.map(({ id, answer, imageID: answerPicture, isSelected }, at) => (
          <Tappable
            key={id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(at)}
            style={[styles.answer, isSelected && styles.selected]}
          >
            {!!answerPicture && <QuizPicture imageID={answerPicture} style={styles.small} />}
            <Caption
              weight={isSelected ? 'bold' : 'medium'}
              color={isSelected ? Colors.TEXT_WHITE_COLOR : undefined}
              style={styles.text}
            >
              {answer}
            </Caption>
          </Tappable>
        ))}
      </View>
    </Scroll>
  );
}

/**
 * In a selected row, selected follows answer in the style array, so it replaces the two colours
 * and keeps the border width and the padding.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12 },
  picture: { height: 150, borderRadius: 16 },
  answers: { gap: 12 },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  selected: {
    borderColor: Colors.ACCENT_COLOR,
    backgroundColor: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  },
  small: { width: 60, height: 60 },
  // Otherwise browsers make it as wide as its longest word, such as a web address.
  text: { flex: 1, minWidth: 0 },
});
