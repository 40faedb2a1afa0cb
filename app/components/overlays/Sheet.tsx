import { createContext, useContext, useId, useRef, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/core/theme';

import { WithinEdges } from '../layout/Column';
import { AboveLowerEdge, usePhoneBar } from '../layout/lower-edge';
import { Appearing } from '../motion/Appearing';
import { Sliding } from '../motion/Sliding';
import { Subtitle } from '../text/Typography';
import { FittingScroll } from './FittingScroll';
import { Overlay } from './Overlay';

interface Props {
  children: ReactNode;
  /** Called by a tap beside it, the back key, Escape, and a pull at it. */
  onClose: () => void;
  /** Names it for screen readers when no `SheetTitle` does. */
  label?: string;
  /** Replaces the handle. The sheet then cannot be pulled away. */
  header?: ReactNode;
  position?: keyof typeof places;
  blurBackground?: boolean;
  childrenStyle?: StyleProp<ViewStyle>;
  /** Its content scrolls by itself, between parts that stay in their place. Without this, all of it scrolls. */
  scrollsItself?: boolean;
  /** Whether it can be pulled away: true by default. */
  draggable?: boolean;
  /** Whether a tap beside it closes it: true by default. */
  closable?: boolean;
  /** The back key leaves it open. */
  ignoresBackKey?: boolean;
}

const TitleId = createContext<string | undefined>(undefined);

/**
 * Keep typed text in a component inside it. From outside, the text would come back one drawing later, and Android
 * would double letters.
 */
export function Sheet({
  children,
  onClose,
  label,
  header,
  position = 'flex-end',
  ...props
}: Props) {
  const { blurBackground, childrenStyle, draggable = true, closable = true } = props;
  const bottom = usePhoneBar();
  const offset = useRef(0);
  const titleId = useId();
  const isPulled = draggable && header === undefined && position === 'flex-end';
  const content = (
    <TitleId value={titleId}>
      <WithinEdges>
        <AboveLowerEdge>{children}</AboveLowerEdge>
      </WithinEdges>
    </TitleId>
  );
  const panel = (
    <>
      {header === undefined ? <View style={styles.top}>{isPulled && <Handle />}</View> : header}
      {props.scrollsItself ? (
        <View style={[styles.body, styles.shrinking, childrenStyle]}>{content}</View>
      ) : (
        <FittingScroll
          contentContainerStyle={[styles.body, childrenStyle]}
          onScroll={(to) => (offset.current = to)}
        >
          {content}
        </FittingScroll>
      )}
    </>
  );
  const looks = [styles.sheet, places[position]];
  const dialog = {
    role: 'dialog',
    'aria-modal': true,
    'aria-label': label,
    'aria-labelledby': titleId,
  } as const;
  return (
    <Overlay
      onDismiss={closable ? onClose : undefined}
      ignoresBackKey={props.ignoresBackKey}
      blur={blurBackground}
    >
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.place, { justifyContent: position }]}
      >
        {position === 'flex-end' ? (
          <Sliding
            {...dialog}
            onPulledAway={isPulled ? onClose : undefined}
            mayBePulled={() => offset.current <= 0}
            style={[looks, { paddingBottom: bottom }]}
          >
            {panel}
          </Sliding>
        ) : (
          <Appearing style={styles.still}>
            <View {...dialog} style={[looks, styles.whole]}>
              {panel}
            </View>
          </Appearing>
        )}
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** Heads a sheet, and names it for screen readers. */
export const SheetTitle = ({ children }: { children: string }) => (
  <View style={styles.title}>
    <Subtitle
      weight="bold"
      align="center"
      role="heading"
      id={useContext(TitleId)}
      color={Colors.PRIMARY_COLOR}
    >
      {children}
    </Subtitle>
  </View>
);

export const Handle = () => <View style={styles.handle} />;

const places = StyleSheet.create({
  'flex-start': { borderBottomLeftRadius: 15, borderBottomRightRadius: 15 },
  center: { marginHorizontal: 20, borderRadius: 15 },
  'flex-end': { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
});

const styles = StyleSheet.create({
  place: { flex: 1 },
  still: { maxHeight: '90%' },
  whole: { maxHeight: '100%' },
  sheet: {
    overflow: 'hidden',
    maxHeight: '90%',
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  top: { minHeight: 20 },
  handle: {
    width: 40,
    height: 5,
    marginTop: 10,
    marginBottom: 20,
    alignSelf: 'center',
    borderRadius: 10,
    backgroundColor: Colors.BUTTON_DISABLED_COLOR,
  },
  body: { paddingHorizontal: 20, paddingBottom: 18 },
  shrinking: { flexShrink: 1 },
  title: {
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.CARD_BORDER_COLOR,
  },
});
