import { Pressable, StyleSheet } from 'react-native';

import { UserPhoto } from '@/components/pictures/UserPhoto';
import { navigateToProfileSettings } from '@/core/destinations';
import { useSelector } from '@/core/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Leads to the user's own profile. */
export function OwnPhoto() {
  const t = useTexts();
  const profile = useSelector(({ appReducer }) => appReducer.profile);
  if (!profile) return null;
  return (
    <Pressable
      role="button"
      aria-label={t('general.my_profile')}
      onPress={() => navigateToProfileSettings()}
      style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
    >
      <UserPhoto id={profile.id} name={profile.name} size={36} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginBottom: 2,
    marginRight: 6,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.7 },
});
