import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Failed } from '@/components/loading/Failed';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { token } from '@/core/session/app-selectors';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';
import { useRemotePicture } from '@/platform/remote-picture';

import { qrCodePath } from '../api';

/** The code that opens the office's door. It is a picture from the backend. */
export function AccessCode({ ID }: { ID: string }) {
  const [tries, setTries] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);
  const retry = () => {
    setTries(tries + 1);
    setHasFailed(false);
  };
  return (
    <View style={styles.place}>
      {hasFailed ? (
        <Failed small onReload={retry} />
      ) : (
        <Code key={tries} ID={ID} onFail={() => setHasFailed(true)} />
      )}
    </View>
  );
}

function Code({ ID, onFail }: { ID: string; onFail: () => void }) {
  const t = useTexts();
  // Keeps the first token: a renewed one would load the picture again, and the user may be offline at the door.
  const [accessToken] = useState(useSelector(token));
  const code = useRemotePicture(EnvConfig.BASE_URL + qrCodePath(ID), accessToken ?? '');
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.code}>
      {!isShown && <Loader />}
      <Picture
        source={code}
        label={t('general.qr_code')}
        onLoad={() => setIsShown(true)}
        onFail={onFail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '62%', aspectRatio: 1, alignSelf: 'center', justifyContent: 'center' },
  code: { flex: 1, justifyContent: 'center' },
});
