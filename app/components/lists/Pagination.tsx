/*
 * Draws a row of page numbers between two steps, and keeps no state: the owner passes the current
 * page and moves it when a callback fires. At most five numbers show, in a window that follows the
 * current page. Both the steps and the numbers report presses without changing anything here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { currentState } from '../buttons/chosen';
import { Pressable } from '../buttons/Pressable';
import { Chevron } from '../pictures/Chevron';
import { Text } from '../text/Typography';

interface Props {
  totalPages?: number;
  /** Counted from 1. */
  currentPage: number;
  onClickLeft: () => void;
  onClickRight: () => void;
  onClickPage: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

const SHOWN = 5;

/** For lists that show one page at a time. Lists that grow at their end use `onMore` of `List`. */
export function Pagination({ totalPages = 0, currentPage, style, ...props }: Props) {
  const t = useTexts();
  // A list can shrink while a later page is still asked for, such as page 3 of 2; then no number
  // could be marked as current.
  if (totalPages < 2 || currentPage > totalPages) return null;
  // Keeps the current page in the middle, except near the ends. Of 10 pages, page 6 shows 4 to 8,
  // page 1 shows 1 to 5 and page 10 shows 6 to 10. With 3 pages the inner minimum is below 1, so
  // the window starts at 1.
  const first = Math.max(1, Math.min(currentPage - 2, totalPages - SHOWN + 1));
  const count = Math.min(SHOWN, totalPages);
  return (
    <View style={[styles.bar, style]}>
      <Step
        to="left"
        label={t('general.previous')}
        disabled={currentPage === 1}
        onPress={props.onClickLeft}
      />
      {Array.from({ length: count }, (_, at) => first + at).map((page) => {
        const isCurrent = page === currentPage;
        return (
          <Pressable
            key={page}
            role="button"
            {...currentState(isCurrent, 'page')}
            onPress={() => props.onClickPage(page)}
            style={styles.target}
          >
            <Text
              weight={isCurrent ? 'bold' : 'normal'}
              color={isCurrent ? Colors.PRIMARY_COLOR : undefined}
            >
              {page}
            </Text>
          </Pressable>
        );
      })}
      <Step
        to="right"
        label={t('general.next')}
        disabled={currentPage === totalPages}
        onPress={props.onClickRight}
      />
    </View>
  );
}

interface StepProps {
  to: 'left' | 'right';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The handler is called without the press event, so it can't mistake that for an argument.
 */
const Step = ({ to, label, disabled, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={styles.target}
  >
    <Chevron
      to={to}
      size={14}
      color={disabled ? Colors.LINE_DISABLED_SILVER_COLOR : Colors.TEXT_GRAY_COLOR}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 10 },
  target: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
