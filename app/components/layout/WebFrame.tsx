import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

import { useFormInScreen } from '@/core/navigation/forms';
import { Colors } from '@/core/theme';
import { useKeyboard } from '@/core/use-keyboard';
import { useTexts } from '@/i18n';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';

import { Failed } from '../loading/Failed';
import { Loader } from '../loading/Loader';
import { Caption } from '../text/Typography';
import { useRoomBelow } from './lower-edge';

interface Props extends Omit<WebViewProps, 'renderFailed'> {
  /** Covers the page until it can be shown. */
  isLoading?: boolean;
}

/** Older versions of Android's view leave the field in use behind the keyboard. An iPhone's makes room itself. */
const isAndroid = Platform.OS === 'android';

/** A web page that ends above the phone's lower bar, which would otherwise cover the end of the page. */
export function WebFrame({ isLoading, ...page }: Props) {
  const t = useTexts();
  const room = useRoomBelow();
  const isCut = useKeyboard() && isAndroid;
  // The page may be a survey, or the chat.
  useFormInScreen();
  return (
    <KeyboardAvoidingView enabled={isAndroid} behavior="padding" style={styles.frame}>
      <View style={[styles.frame, { paddingBottom: isCut ? 0 : room }]}>
        <WebView {...page} renderFailed={renderFailed} />
        {isLoading && (
          <View style={styles.cover}>
            <Loader />
            <Caption align="center" color={Colors.PRIMARY_COLOR}>
              {t('general.please_wait')}
            </Caption>
          </View>
        )}
      </View>
    </KeyboardAvoidingView>
  );
}

const renderFailed = (retry: () => void) => (
  <View style={styles.cover}>
    <Failed onReload={retry} />
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
