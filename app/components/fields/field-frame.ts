import { Platform, StyleSheet } from 'react-native';

import { browserStyle, Colors, FontSize } from '@/core/theme';

interface Look {
  hasFocus?: boolean;
  hasError?: boolean;
  disabled?: boolean;
}

/** The box that every input stands in. */
export const fieldFrame = ({ hasFocus, hasError, disabled }: Look) => [
  styles.frame,
  // In browsers, a disabled field can still get the focus, to select and copy its text.
  hasFocus && !disabled && styles.focused,
  hasError && styles.failed,
  disabled && styles.disabled,
];

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: Colors.CUSTOM_TEXT_INPUT_BORDER,
    backgroundColor: Colors.BACKGROUND_TEXT_INPUT,
  },
  focused: {
    borderColor: Colors.PRIMARY_COLOR,
    boxShadow: `0 0 0 1px ${Colors.PRIMARY_COLOR}, 0 0 0 4px ${Colors.PRIMARY_BLUE_COLOR_TRANSPARENT_10}`,
  },
  failed: { borderColor: Colors.TEXT_ERROR_RED_COLOR },
  disabled: { backgroundColor: Colors.BACKGROUND_DISABLED_COLOR },
});

/** The colour of what has been typed or chosen; paler in a disabled field. */
export const fieldColor = (disabled?: boolean) =>
  disabled ? Colors.TEXT_ASH : Colors.TEXT_GRAY_COLOR;

/** What every input has in common. Like all other texts, what is typed keeps its size: see `Typography`. */
export const typing = {
  allowFontScaling: false,
  placeholderTextColor: Colors.TEXT_PLACEHOLDER,
};

/**
 * For names and searches. An iPhone corrects the last word only when the keyboard closes: then another search would
 * replace what was found, or the name would fit none of the list any more.
 */
export const uncorrected = { autoCorrect: Platform.OS === 'ios' ? false : undefined };

/** For names and searches, too: an iPhone types "Ma’ruf" where the backend has "Ma'ruf". */
export const withPlainQuotes = (text: string) => text.replace(/[‘’]/g, "'");

export const fieldText = {
  flex: 1,
  // Browsers give an input a width of its own, which would push its neighbours out of the frame.
  minWidth: 0,
  paddingVertical: 12,
  fontFamily: 'BeloraBook',
  fontSize: FontSize.caption,
  // Browsers cut off the tails of letters otherwise; an iPhone would move the text.
  lineHeight: Platform.OS === 'web' ? FontSize.caption * 1.4 : undefined,
  color: fieldColor(),
  ...browserStyle({ outlineStyle: 'none' }),
};
