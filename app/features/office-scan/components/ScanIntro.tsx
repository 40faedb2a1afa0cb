/*
 * Shows two numbered steps and a checkbox whose tick lives in the store, not in the component. A
 * tap dispatches the opposite of the stored flag, and the selector then brings the new value back
 * into the list.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { CheckboxList } from '@/components/fields/CheckboxList';
import { Divider } from '@/components/layout/Divider';
import { Caption, Title } from '@/components/text/Typography';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { setRememberIntro } from '../actions';

/** The explanation before the first scan. */
export function ScanIntro() {
  const t = useTexts();
  const dispatch = useDispatch();
  // The scan screen reads this same flag when it mounts. Ticking the box therefore closes nothing
  // now, but keeps the explanation from opening by itself the next time.
  const isSelected = useSelector((state) => state.scanQRReducer.isRememberIntro);
  return (
    <View style={styles.intro}>
      <Title weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
        {t('health_dashboard.hybrid_assessment.scan_qr.intro.how_to_scan')}
      </Title>
      <View>
        <Caption>1. {t('health_dashboard.hybrid_assessment.scan_qr.intro.turn_on_gps')}</Caption>
        <Caption>
          2. {t('health_dashboard.hybrid_assessment.scan_qr.intro.ensure_position')}
        </Caption>
      </View>
      <Divider />
      <CheckboxList
        data={[
          {
            id: 'remember',
            name: t('health_dashboard.hybrid_assessment.scan_qr.intro.dont_remind_again'),
            isSelected,
          },
        ]}
        onChangeSelection={() => dispatch(setRememberIntro(!isSelected))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: 12 },
});
