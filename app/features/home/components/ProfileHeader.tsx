/*
 * Draws the blue panel with the user's photo, greeting, name, title and number, and the points
 * pill below them. The stored profile comes first; the token fills in the id and the name while
 * there is no profile. Only company users can press the photo to open their settings.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { BlueGround } from '@/components/layout/BlueGround';
import { Picture } from '@/components/pictures/Picture';
import { Caption, SubHeading, Text } from '@/components/text/Typography';
import { navigateToProfileSettings } from '@/core/navigation/destinations';
import { isCompanyUserSelector, tokenObject } from '@/core/session/app-selectors';
import { BLANK } from '@/core/session/use-shown-user';
import { useUserPhoto } from '@/core/session/use-user-photo';
import { useSelector } from '@/core/store/state';
import { Colors, Images, scale } from '@/core/theme';
import { useTexts } from '@/i18n';

import { PointsPill } from './PointsPill';

/**
 * HomeScroll also derives from this the offset at which its blue strip appears. The panel uses it
 * as a minimum, so a long name can make the real height larger.
 */
export const PANEL_HEIGHT = scale(210);

/** Greets the user by the stored profile, or else by the name in the token. */
export function ProfileHeader() {
  const t = useTexts();
  const profile = useSelector((state) => state.appReducer.profile);
  const tokens = useSelector(tokenObject);
  const isCompanyUser = useSelector(isCompanyUserSelector);
  // The id falls back from the profile to the token and then to an empty string, so the hook gets
  // a string even before either is known.
  const photo = useUserPhoto(profile?.id ?? tokens.id ?? '');
  // The fallbacks differ on empty text. The name and title use ??, so an empty string stays empty.
  // The number uses ||, so an empty employeeId passes on to nik, and an empty nik to the dash.
  return (
    <BlueGround style={styles.panel}>
      <View style={styles.person}>
        <Tappable
          aria-label={t('general.my_profile')}
          disabled={!isCompanyUser}
          onPress={() => navigateToProfileSettings()}
          style={styles.photo}
        >
          <Picture
            source={photo}
            placeholder={photo && Images.place_holders.profile.dp}
            fit="cover"
            ground="transparent"
          />
        </Tappable>
        <View style={styles.texts}>
          <Caption role="heading" level={1} color={Colors.TEXT_WHITE_COLOR}>
            {t('general.welcome')}
          </Caption>
          <SubHeading
            weight="bold"
            numberOfLines={2}
            testID="HOME.USER_PROFILE_VIEW.USER_NAME"
            color={Colors.TEXT_WHITE_COLOR}
          >
            {profile?.name ?? tokens.name}
          </SubHeading>
          <Text numberOfLines={1} testID="HOME.USER_PROFILE.TITLE" color={Colors.TEXT_WHITE_COLOR}>
            {(isCompanyUser ? profile?.title : profile?.partnerName) ?? BLANK}
          </Text>
          <Text testID="HOME.USER_PROFILE.TITLE" color={Colors.TEXT_WHITE_COLOR}>
            {profile?.employeeId || profile?.nik || '-'}
          </Text>
          <PointsPill />
        </View>
      </View>
    </BlueGround>
  );
}

/**
 * The bottom padding goes with the shortcuts' top margin of -53: 61 - 53 leaves 8 between the
 * texts and the cards. The photo's radius is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: PANEL_HEIGHT,
    paddingTop: 14,
    // A name of two lines needs more room above the shortcuts, which cover the end.
    paddingBottom: 61,
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
  },
  person: { flexDirection: 'row', gap: 16, paddingHorizontal: 20 },
  photo: {
    overflow: 'hidden',
    width: scale(70),
    height: scale(70),
    marginTop: 6,
    borderRadius: scale(35),
    borderWidth: 2,
    borderColor: Colors.BACKGROUND_WHITE_COLOR,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
});
