/*
 * Shows a round floating button that opens the chat bot in a web view, for company users with a
 * loaded profile. The user's details go along as query parameters, put together at the moment of
 * the tap.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Tappable } from '@/components/buttons/Tappable';
import { useBeside } from '@/components/layout/Column';
import { Picture } from '@/components/pictures/Picture';
import { navigateToWebView } from '@/core/navigation/portal-handoff';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

const TITLE = 'Kivo Chatbot';
const SIZE = 60;
const MARGIN = 16;

/** Floats over the lower right corner, or beside it where there is room. The address tells the bot who the user is. */
export function ChatBotButton() {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  // The button needs its own width and a margin on both sides: 60 + 2 * 16 = 92.
  const hasRoomBeside = useBeside() >= SIZE + 2 * MARGIN;
  const profile = useSelector((state) => state.appReducer.profile);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // Comes after all the hooks, because React needs them to run in the same order on every render.
  if (!profile || !isCompanyUser) return null;
  const open = () => {
    const { name, mobilePhone, email, employeeId: customerId } = profile;
    // A missing or empty phone is sent as "0", and other missing values as empty text, so all four
    // keys are present. Encoding keeps characters such as "&" inside their value: the name "Ann &
    // Bo" becomes "name=Ann%20%26%20Bo".
    const query = Object.entries({ name, phone: mobilePhone || '0', email, customerId })
      .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
      .join('&');
    navigateToWebView({ uri: `${EnvConfig.CHAT_BOT_URL}?${query}`, title: TITLE, type: 'CHATBOT' });
  };
  // The button keeps clear of the system's bar: an inset of 34 puts it 46 above the edge, and no
  // inset gives 8 + 12 = 20.
  return (
    <Tappable
      aria-label={t('home.chat_bot')}
      onPress={open}
      style={[styles.button, hasRoomBeside && styles.beside, { bottom: Math.max(bottom, 8) + 12 }]}
    >
      <View style={styles.icon}>
        <Picture source={Images.icons.home.ic_chat} />
      </View>
    </Tappable>
  );
}

/**
 * `beside` replaces the right offset with -60 - 16 = -76, which moves the button out past the edge
 * of its parent and leaves a gap of 16.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: MARGIN,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
    boxShadow: `0 8px 20px ${Colors.PRIMARY_COLOR}38`,
  },
  beside: { right: -SIZE - MARGIN },
  icon: { width: 44, height: 44 },
});
