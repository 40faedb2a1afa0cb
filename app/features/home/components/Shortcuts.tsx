/*
 * Shows two cards side by side that overlap the end of the blue panel: one with today's status,
 * one that opens the tracker of working hours. useWorkStatus gives a single key, which picks both
 * the text and its colour. The call tree setting changes the first card's title and what its press
 * loads.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { Caption, Text } from '@/components/text/Typography';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { openURL } from '@/core/navigation/open-address';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { getSubmittedUnwellData } from '@/features/unwell-questionnaire/public';
import { useTexts } from '@/i18n';
import { isCallTreeSelector } from '@/today/selectors';

import { useWorkStatus } from '../use-work-status';

/** Today's status, and the tracker of working hours. */
export function Shortcuts() {
  const t = useTexts();
  const dispatch = useDispatch();
  const isCallTree = useSelector(isCallTreeSelector);
  const status = useWorkStatus();
  // For call tree users the submitted answers are requested before the dashboard opens. The others
  // go there directly.
  const openStatus = () => {
    if (isCallTree) dispatch(getSubmittedUnwellData());
    navigateToHealthDashboard();
  };
  // Needs an entry for each status, as lineColors does. 'none' leaves the line out altogether,
  // while 'unknown' shows a dash. The texts depend on the language, so this map is built on each
  // render.
  const lines = {
    none: undefined,
    unknown: '-',
    submitted: t('general.submitted'),
    not_submitted: t('general.not_submitted'),
  };
  return (
    <View style={styles.row}>
      <Shortcut
        icon={Images.icons.home.ic_calltree}
        title={t(isCallTree ? 'general.call_tree' : 'general.work_status')}
        line={lines[status]}
        lineColor={lineColors[status]}
        onPress={openStatus}
      />
      <Shortcut
        icon={Images.appIcons.clockify}
        title="Clockify"
        line="Start your Work"
        onPress={() => void openURL(EnvConfig.CLOCKIFY_URL)}
      />
    </View>
  );
}

/**
 * Undefined means the card's default, the ash colour. For 'none' it has no effect, as no line is
 * drawn.
 */
const lineColors = {
  none: undefined,
  unknown: undefined,
  submitted: Colors.TEXT_GREEN_COLOR,
  not_submitted: Colors.TEXT_RED_COLOR,
};

interface ShortcutProps {
  icon: PictureSource;
  title: string;
  line?: string;
  lineColor?: string;
  onPress: () => void;
}

/**
 * The line is tested against undefined, so an empty string would still take up its row.
 */
const Shortcut = ({ icon, title, line, lineColor, onPress }: ShortcutProps) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.box}>
      <View style={styles.icon}>
        <Picture source={icon} />
      </View>
    </View>
    <View style={styles.texts}>
      <Caption weight="bold" numberOfLines={1}>
        {title}
      </Caption>
      {line !== undefined && (
        <Text numberOfLines={1} style={{ color: lineColor ?? Colors.TEXT_ASH }}>
          {line}
        </Text>
      )}
    </View>
  </Card>
);

/**
 * Of the card's height of 65, the margin of -53 lifts all but 12 over the panel. A change here
 * also needs the bottom padding of the panel in ProfileHeader to change.
 */
const styles = StyleSheet.create({
  /** Most of the row lies over the blue panel. */
  row: { flexDirection: 'row', gap: 12, marginTop: -53, marginHorizontal: 20 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 65,
    paddingVertical: 0,
    paddingLeft: 10,
    paddingRight: 6,
    boxShadow: `0 8px 20px ${Colors.PRIMARY_COLOR}1A`,
  },
  box: { padding: 6, borderRadius: 12, backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
  icon: { width: 26, height: 26 },
  texts: { flex: 1 },
});
