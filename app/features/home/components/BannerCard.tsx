/*
 * Draws one banner and opens whatever it leads to. The translated content decides between two
 * looks: with a heading and subheading, white text lies over a blue ground, and otherwise the
 * picture carries the message and gets a spoken label instead. The card can be pressed only if the
 * banner has some target.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Text, Title } from '@/components/text/Typography';
import { buttonClick } from '@/core/analytics';
import { openPartnerApp } from '@/core/navigation/open-partner-app';
import { navigateToArticles } from '@/core/navigation/portal-handoff';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';

import { bannerText } from '../banner-text';
import { navigateToBannerTarget } from '../link-targets';
import type { Banner } from '../types';

/** Fills the box around it. */
export function BannerCard({ banner }: { banner: Banner }) {
  const t = useTexts();
  const tokens = useSelector(tokenObject);
  const serverText = useServerText();
  const language = useSelector(selectedLanguage);
  const { id, lowResURL, updatedAt, deepLink, viewDetailUrl } = banner;
  // Undefined unless the content has a "<br>". Ground, placeholder, label and texts below all
  // depend on this one value.
  const text = bannerText(serverText(banner, 'content'));
  // `||` rather than `??`, so that an empty mobile address also falls back to the general one.
  const address = banner.targetMobileURL || banner.targetURL;
  // The first target that exists wins: the address, then the partner app, then the article. The
  // click is reported before leaving, whichever of them it is.
  const open = () => {
    buttonClick(`BANNER_${id}`, 'banner');
    if (address) navigateToBannerTarget(address, tokens);
    else if (deepLink) void openPartnerApp(deepLink);
    else if (viewDetailUrl) navigateToArticles(tokens, language, id, viewDetailUrl);
  };
  // Must name the same targets as `open`, or a banner would react to taps without leading
  // anywhere, or ignore them although it has a target.
  const leadsOn = !!(address || deepLink || viewDetailUrl);
  // The time of the last update is added to the picture's address, as in "a.jpg?5". A changed
  // banner thus gets a new address, and a picture cached under the old one is not shown for it.
  return (
    <Card style={[styles.card, text && styles.blue]} onPress={leadsOn ? open : undefined}>
      <Picture
        source={lowResURL && (updatedAt ? `${lowResURL}?${updatedAt}` : lowResURL)}
        // White text would be unreadable on the pale placeholder.
        placeholder={text ? undefined : Images.place_holders.general.image}
        ground={text && Colors.PRIMARY_COLOR}
        fit="cover"
        label={text ? undefined : t('home.banners')}
      />
      {text && (
        <View style={styles.texts}>
          <Title weight="bold" numberOfLines={2} color={Colors.TEXT_WHITE_COLOR}>
            {text.heading}
          </Title>
          <Text numberOfLines={3} color={Colors.TEXT_WHITE_COLOR}>
            {text.subheading}
          </Text>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    padding: 20,
    borderWidth: 0,
    boxShadow: 'none',
  },
  blue: { backgroundColor: Colors.PRIMARY_COLOR },
  // The pictures leave the left side free.
  texts: { gap: 8, width: '62%' },
});
