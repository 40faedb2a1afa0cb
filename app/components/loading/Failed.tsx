import { StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';
import { Text } from '../text/Typography';
import { Notice } from './Notice';

interface Props {
  onReload: () => void;
  /** Takes a single line, for a part of a screen. */
  small?: boolean;
  /** Older content still shows below, and something has been sent since it loaded. */
  isStale?: boolean;
}

/** Fills the place of what could not be loaded. */
export function Failed({ onReload, small, isStale }: Props) {
  const t = useTexts();
  const retry = (
    <Button plain={small} buttonImage={Images.icons.general.ic_reload} onPress={onReload}>
      {t('general.retry')}
    </Button>
  );
  if (!small)
    return (
      <Notice picture={Images.icons.status.ic_cloud} title={t('general.error_occurred')}>
        {retry}
      </Notice>
    );
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{t(isStale ? 'general.outdated' : 'general.error_occurred')}</Text>
      {retry}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, color: Colors.TEXT_ASH },
});
