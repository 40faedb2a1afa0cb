/*
 * Shows the user's mood in a collapsible card, with buttons for the contact details that are
 * present. The mood's code selects the picture and, in lower case, fills the translated sentence.
 * The contacts are first gathered in a list where an entry has an action if its detail exists, and
 * the buttons are then drawn from the entries with an action.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { Caption } from '@/components/text/Typography';
import { openURL, openWhatsApp } from '@/core/navigation/open-address';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import type { MoodType, UserMood } from '@/today/types';

const { excited, angry, sad, unmood } = Images.icons.moods;
/** The server may send moods that are missing here. */
const pictures: Partial<Record<string, number>> = {
  EXCITED: excited,
  ANGRY: angry,
  SAD: sad,
  UNMOOD: unmood,
};

/** The user's mood, and whom to contact for help. */
export function MoodCard({ moodType, contactInformation }: UserMood & { moodType: MoodType }) {
  const t = useTexts();
  // The lookup needs the exact upper-case code. A mood that is not in the table gives undefined,
  // and the text is then shown without a picture.
  const picture = pictures[moodType];
  // The same word in both languages.
  const mood = moodType.toLowerCase();
  // If no contact information came, the empty object leaves all three undefined and no button
  // appears.
  const { whatsapp, phone, email } = contactInformation ?? {};
  // The icon is renamed to `call` because `phone` already holds the number.
  const { whats_app, phone: call, mail } = Images.icons.meet_the_team;
  // With just the phone number 123, WA and Email get no action, and the one button left opens
  // tel:123.
  const contacts = [
    { name: 'WA', icon: whats_app, open: whatsapp && (() => openWhatsApp(whatsapp)) },
    { name: 'Call', icon: call, open: phone && (() => openURL(`tel:${phone}`)) },
    { name: 'Email', icon: mail, open: email && (() => openURL(`mailto:${email}`)) },
  ];
  return (
    <CollapsibleCard heading={t('health_dashboard.mood.conditions')}>
      <Divider />
      <View style={styles.mood}>
        {picture && <Image source={picture} style={styles.icon} />}
        <View style={styles.texts}>
          <Caption weight="bold">{t('health_dashboard.mood.feeling', { mood })}</Caption>
          <Caption>{t('health_dashboard.mood.feeling_info')}</Caption>
        </View>
      </View>
      <ButtonRow style={styles.contacts}>
        {contacts.map(
          ({ name, icon, open }) =>
            open && (
              <Button key={name} buttonImage={icon} onPress={open}>
                {name}
              </Button>
            ),
        )}
      </ButtonRow>
    </CollapsibleCard>
  );
}

const styles = StyleSheet.create({
  mood: { flexDirection: 'row', gap: 12 },
  icon: { width: 48, height: 48, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
  contacts: { gap: 8 },
});
