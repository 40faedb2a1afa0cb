/*
 * Shows a sheet with a QR code picture and a button that shares a referral link. The session
 * supplies the access token for the picture and the user's id for the link, so sharing does not
 * wait for the picture. A loader stays in the picture's box until a load is reported.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { SheetTitle } from '@/components/overlays/Sheet';
import { Picture } from '@/components/pictures/Picture';
import { Caption } from '@/components/text/Typography';
import { useSharing } from '@/components/text/use-sharing';
import { tokenObject } from '@/core/session/app-selectors';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { useRemotePicture } from '@/platform/remote-picture';

/**
 * Adds the sheet's name to the known sheets by declaration merging; undefined means that it opens
 * without data.
 */
declare module '@/core/overlay-actions' {
  interface SheetData {
    SHOW_QR: undefined;
  }
}

/** Employees invite friends to Tavira with a QR code or a link. */
export default function TaviraQRSheet() {
  const t = useTexts();
  const { share } = useSharing();
  const { id = '', accessToken = '' } = useSelector(tokenObject);
  const code = useRemotePicture(`${EnvConfig.BASE_URL}/cms/qrCode/Tavira`, accessToken);
  // Set on load and not reset, so the loader does not come back while the sheet stays mounted.
  const [isShown, setIsShown] = useState(false);
  // Encoding keeps an id from breaking the query: 'a&b' becomes 'a%26b'. Without an id the code
  // stays empty.
  const link = `${EnvConfig.TAVIRA_URL}/klik?referral_code=${encodeURIComponent(id)}`;
  return (
    <View style={styles.sheet}>
      <SheetTitle>Tavira</SheetTitle>
      <Caption align="center" style={styles.caption}>
        {t('tavira.qr.caption')}
      </Caption>
      <View style={styles.code}>
        {!isShown && <Loader />}
        <Picture
          source={code}
          // Without the code, users can still share the link.
          placeholder={code && Images.place_holders.general.image}
          label={t('general.qr_code')}
          onLoad={() => setIsShown(true)}
        />
      </View>
      <Button filled onPress={() => share({ message: link })}>
        {t('tavira.qr.share_link')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16 },
  caption: { marginHorizontal: 20, color: Colors.TEXT_ASH },
  code: { width: 250, height: 250, alignSelf: 'center', justifyContent: 'center' },
});
