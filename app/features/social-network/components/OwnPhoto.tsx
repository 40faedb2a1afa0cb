/*
 * Shows the user's photo in a frame and opens the profile settings on a tap. The profile comes
 * from the store, and nothing is drawn until it is there.
 */
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { navigateToProfileSettings } from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Leads to the user's own profile. */
export function OwnPhoto() {
  const t = useTexts();
  const profile = useSelector(({ appReducer }) => appReducer.profile);
  if (!profile) return null;
  return (
    <Tappable
      aria-label={t('general.my_profile')}
      onPress={() => navigateToProfileSettings()}
      style={styles.frame}
    >
      <UserPhoto id={profile.id} size={36} />
    </Tappable>
  );
}

/**
 * With a photo of 36 and a border of 2 on both sides the frame measures 40, so a radius of 20
 * makes it round.
 */
const styles = StyleSheet.create({
  frame: {
    marginBottom: 2,
    marginRight: 6,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
