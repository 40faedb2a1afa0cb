import {
  Children,
  createContext,
  useContext,
  useEffect,
  useId,
  useRef,
  type ReactNode,
} from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';

import { useAnnouncement } from '../text/use-announcement';
import { Caption, Text } from '../text/Typography';
import { FieldFacts } from './field-facts';

/** Names the input for screen readers and tests when it draws no label of its own. */
export const FieldLabel = createContext<string | undefined>(undefined);

/** Scrolls a part of the form into view; with `isAdded` only if it was not there from the start. */
export const Reveal = createContext<(part: View, isAdded?: boolean) => void>(() => undefined);

/** Brings what is added to a form into sight: pass it to its view. */
export function useRevealed() {
  const reveal = useContext(Reveal);
  const part = useRef<View>(null);
  useEffect(() => {
    if (part.current) reveal(part.current, true);
  }, [reveal]);
  return part;
}

interface Props {
  /** Left out where each input brings its own. */
  label?: string;
  /** Marks what must be filled. */
  required?: boolean;
  /** One input, or several that belong together: they stand side by side and share one error. */
  children: ReactNode;
  /** Puts several inputs below each other. */
  stacked?: boolean;
  error?: string | false;
  hint?: string;
}

/** One entry of a form: the label above, the error or a hint below. */
export function Field({ label, required, children, stacked, error, hint }: Props) {
  const noteId = useId();
  const describedBy = error || hint ? noteId : undefined;
  return (
    <View style={styles.field}>
      {!!label && (
        <Caption>
          {label}
          {required && '*'}
        </Caption>
      )}
      <FieldFacts value={{ required, isInvalid: !!error, describedBy }}>
        <FieldLabel value={label}>
          <View style={[styles.inputs, stacked && styles.stacked]}>
            {Children.map(
              children,
              (input) => input && <View style={!stacked && styles.input}>{input}</View>,
            )}
          </View>
        </FieldLabel>
      </FieldFacts>
      {error ? (
        <FieldError id={noteId} text={error} />
      ) : (
        !!hint && (
          <Text id={noteId} color={Colors.TEXT_ASH}>
            {hint}
          </Text>
        )
      )}
    </View>
  );
}

interface ErrorProps {
  text: string;
  /** Its input refers to it by this: see `useFieldFacts`. */
  id?: string;
}

export function FieldError({ text, id }: ErrorProps) {
  const error = useRevealed();
  useAnnouncement(text);
  return (
    <View ref={error} style={styles.error}>
      <Image source={Images.icons.reservation.error_circle} style={styles.icon} />
      <Text role="alert" id={id} style={styles.words}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  inputs: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  stacked: { flexDirection: 'column', flexWrap: 'nowrap' },
  // Where two dates would not fit beside each other, the second goes below.
  input: { flexGrow: 1, flexBasis: 145 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16, tintColor: Colors.TEXT_ERROR_RED_COLOR },
  words: { flex: 1, color: Colors.TEXT_ERROR_RED_COLOR },
});
