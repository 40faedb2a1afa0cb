/*
 * Thanks the user after a visit, with a picture, a text that names a hashtag, a row of social
 * network icons and a button back to the program. It takes no props and reads no store, so it can
 * be shown without loading anything.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Scroll } from '@/components/layout/Scroll';
import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Caption, Heading } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { navigateToRoviaProgram } from '../routes';

/**
 * Kept out of the translations and passed in as a parameter, so it is the same in each language
 * whose text uses it.
 */
const HASHTAG = '#KivoBelora';

export function VisitCompletedView() {
  const t = useTexts();
  // The icons are plain images without a press action. Their order in the array below is their
  // order on the screen.
  const { linkedin, instagram, twitter, facebook, whatsapp } = Images.icons.social_icons;
  return (
    <>
      <Scroll contentContainerStyle={styles.content}>
        <Image source={Images.illustration.rovia.completed} style={styles.picture} />
        <Heading weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
          {t('general.thank_you')}
        </Heading>
        <Caption align="center" style={styles.text}>
          {t('rovia.completed_survey', { hashtag: HASHTAG })}
        </Caption>
        <View style={styles.networks}>
          {[linkedin, instagram, twitter, facebook, whatsapp].map((icon, at) => (
            <Image key={at} source={icon} style={styles.network} />
          ))}
        </View>
      </Scroll>
      <BottomBar>
        <Button filled onPress={() => navigateToRoviaProgram()}>
          {t('rovia.detail_schedule.buttons.back_to_rovia')}
        </Button>
      </BottomBar>
    </>
  );
}

/**
 * `flexGrow: 1` lets the content fill the height, so that it is centred on a tall screen and can
 * still scroll on a short one.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  picture: { width: '90%', height: 220, resizeMode: 'contain' },
  text: { maxWidth: 320, color: Colors.TEXT_ASH },
  networks: { flexDirection: 'row', gap: 16, paddingTop: 8 },
  network: { width: 32, height: 32, resizeMode: 'contain' },
});
