/*
 * Greets the user by name over a full background picture and leads on to the list of visits. It
 * loads nothing itself: the name comes from the store, and START opens the next screen.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { NavigationHeader } from '@/components/layout/NavigationHeader';
import { Picture } from '@/components/pictures/Picture';
import { Heading, Subtitle } from '@/components/text/Typography';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';

import { navigateToRoviaProgram } from '../routes';

export default function RoviaLandingPage() {
  // The name in the tokens steps in while the profile is absent or has no name. With "Agus" the
  // heading begins "Hi Agus,", and with no name at all it begins "Hi,".
  const name = useSelector(({ appReducer: { profile, tokens } }) => profile?.name ?? tokens.name);
  return (
    <View style={styles.screen}>
      {/* Of a picture that is too high, the sky is cut off, not the shops. */}
      <Picture
        source={Images.background.rovia.screen_1}
        fit="cover"
        keeps="bottom"
        ground="transparent"
      />
      <View style={styles.header}>
        <NavigationHeader noDefaultBackground />
      </View>
      <Image source={Images.icons.rovia.logo_hires} style={styles.logo} />
      <Heading role="heading" level={1} align="center">
        Hi<Heading weight="bold">{name && ` ${name}`},</Heading>
        {'\n'}Welcome To Rovia
      </Heading>
      <Tappable onPress={() => navigateToRoviaProgram()} style={styles.start}>
        <Subtitle weight="bold" color={Colors.TEXT_WHITE_COLOR}>
          START
        </Subtitle>
      </Tappable>
    </View>
  );
}

/**
 * The header is positioned absolutely, so it does not push the centred column down. START is a
 * circle because its radius of 56 is half of 112; change them together. The shadow appends two hex
 * digits to the colour as its opacity, 38 being 56 of 255 or about 22%, which works only with a
 * colour written as #RRGGBB.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 40,
    padding: 20,
    paddingBottom: 60,
    overflow: 'hidden',
  },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  logo: { width: 300, height: 140, maxWidth: '100%', resizeMode: 'contain' },
  start: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 56,
    backgroundColor: Colors.PRIMARY_COLOR,
    boxShadow: `0 8px 20px ${Colors.PRIMARY_COLOR}38`,
  },
});
