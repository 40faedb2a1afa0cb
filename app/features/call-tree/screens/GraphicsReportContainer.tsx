/*
 * Lists the working places, and a tap on one opens the members who work there. The places come
 * from useWorkPlaces with their progress, and its load function serves as the reload of the list.
 */
import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { navigateToSearchMembersList } from '@/core/navigation/destinations';
import { Colors, Images } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';
import { useWorkPlaces } from '@/today/use-work-places';

/**
 * Derived from the hook, so it follows any change there. NonNullable is needed because places can
 * be absent, and an absent value has no element type.
 */
type Place = NonNullable<ReturnType<typeof useWorkPlaces>['places']>[number];

export default function GraphicsReportContainer() {
  const t = useTexts();
  const serverText = useServerText();
  const { places, progress, load } = useWorkPlaces();
  useScreenTag('Working LocationReport Type Selection');

  // Memoised so that the list gets the same function until the texts change. Without serverText in
  // the dependencies, rows could keep names from an earlier version of it.
  const renderPlace = useCallback(
    (place: Place) => {
      const name = serverText(place, 'description');
      // The name is only for display, as the title of the next screen; the filter sends
      // place.code, which does not depend on the texts.
      const open = () =>
        navigateToSearchMembersList({
          navigationTitle: name,
          pageTitle: t('general.list_of_member'),
          paramsData: { workplace: place.code },
        });
      return (
        <Card style={styles.card} onPress={open}>
          <Image source={Images.icons.graphics.ic_house} style={styles.icon} />
          <Caption weight="bold" style={styles.name}>
            {name}
          </Caption>
          <Chevron to="right" />
        </Card>
      );
    },
    [t, serverText],
  );
  return (
    <Screen title={t('graphic_dashboard.working_location.heading')}>
      <List
        rows={places}
        progress={progress}
        renderRow={renderPlace}
        onReload={load}
        emptyText={t('general.no_data')}
      />
    </Screen>
  );
}

/**
 * With flex 1 the name takes the free width between the fixed icon and the chevron, which pushes
 * the chevron to the right edge.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  name: { flex: 1, color: Colors.TEXT_EBONY_CLAY_COLOR },
});
