/*
 * Lists the user's declarations page by page, with a filter for health, place, leave, permission
 * and scan. `usePageTurning` loads the rows and `useReportFilter` works on the same list. The icon
 * of a row is worked out in the list, because it depends on the known work places, while the
 * colour, the label and the status line come from the helpers in `declaration`. A row without an
 * icon address gets the picture for sick users from the app.
 */
import { useCallback } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { usePageTurning } from '@/components/lists/use-page-turning';
import { Picture } from '@/components/pictures/Picture';
import { dateText } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { dayIn } from '@/today/days';
import { useWorkPlaces } from '@/today/use-work-places';

import { requestHealthWorkingReportData } from '../actions';
import { iconOf, isGood, labelOf, statusLineOf } from '../declaration';
import * as chips from '../filter';
import type { Declaration } from '../types';
import { useReportFilter } from '../use-report-filter';
import { PagedList } from './PagedList';
import { ReportHeader } from './ReportHeader';

export function WorkingStatusReportList() {
  const t = useTexts();
  const { places } = useWorkPlaces();
  const list = usePageTurning(requestHealthWorkingReportData, chips.unfiltered);
  // The ids of the sections match the names that `declarationQuery` reads from `chosen`; chips
  // under another id would be missing from the query. The latest day is `dayIn(-1)`, whereas the
  // time and event reports go up to today.
  const bar = useReportFilter(list, {
    maxDate: dayIn(-1),
    sections: [
      {
        id: 'conditions',
        name: t('general.health_status'),
        chips: chips.REPORTS_HEALTH_STATUS_CHIPS,
      },
      {
        id: 'places',
        name: t('general.working_status'),
        chips: chips.REPORTS_WORKING_STATUS_CHIPS,
      },
      { id: 'leaves', name: t('general.on_leave'), chips: chips.REPORTS_LEAVE_TYPES_CHIPS },
      {
        id: 'permissions',
        name: t('general.wfo_permission'),
        chips: chips.REPORTS_PERMISSIONS_CHIPS,
      },
      { id: 'scans', name: t('general.qr_scanned'), chips: chips.REPORTS_SCANNED_CHIPS },
    ],
  });
  // Changes with the places, so that rows drawn before these arrive can take up their icons
  // afterwards. Until then, `iconOf` builds an address from the code.
  const renderRow = useCallback(
    (row: Declaration) => <DeclarationRow declaration={row} icon={iconOf(row, places)} />,
    [places],
  );
  // The sentence comes in five pieces, since the second and the fourth are bold.
  const about = 'reports.productivity_reports.health_workplace.description';
  return (
    <PagedList
      {...list}
      renderRow={renderRow}
      emptyText={t('reports.productivity_reports.health_workplace.list_empty')}
      header={
        <ReportHeader
          {...bar}
          title={t('reports.productivity_reports.health_workplace.heading')}
          filterText={t('reports.productivity_reports.health_workplace.filter')}
        >
          <Caption>
            {t(`${about}.segment_1`)} <Caption weight="bold">{t(`${about}.segment_2`)}</Caption>{' '}
            {t(`${about}.segment_3`)} <Caption weight="bold">{t(`${about}.segment_4`)}</Caption>{' '}
            {t(`${about}.segment_5`)}
          </Caption>
        </ReportHeader>
      }
    />
  );
}

/**
 * The texts, the label and the fallback picture share one colour, which follows from `isGood`.
 */
function DeclarationRow({ declaration, icon }: { declaration: Declaration; icon?: string }) {
  const t = useTexts();
  const { submitTime, hybridAssessment, healthStatus, division } = declaration;
  const good = isGood(declaration);
  const color = { color: good ? Colors.PRIMARY_COLOR : Colors.TEXT_ERROR_RED_COLOR };
  // Any status other than `GOOD` counts as unwell here, even a missing one, which is why the
  // status is checked again below and then reads "N/A".
  const health = healthStatus === 'GOOD' ? t('general.healthy') : t('general.unwell');
  // Empty for sick users without the hybrid assessment, and then no line is drawn.
  const line = statusLineOf(declaration, t);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Caption weight="bold" style={color}>
          {dateText(submitTime, 'D MMM YYYY')}
        </Caption>
        {!hybridAssessment && <Text style={color}>{healthStatus ? health : 'N/A'}</Text>}
        {!!line && <Text style={color}>{line}</Text>}
        <Text color={Colors.TEXT_ASH}>{division ?? 'N/A'}</Text>
      </View>
      <View style={[styles.tile, !good && styles.bad]}>
        {icon ? (
          <View style={styles.icon}>
            <Picture source={icon} />
          </View>
        ) : (
          <Image
            source={Images.icons.general.ic_sick}
            style={[styles.icon, { tintColor: color.color }]}
          />
        )}
        <Text weight="bold" align="center" style={color}>
          {labelOf(declaration, t)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The background of `bad` appends two hexadecimal digits of opacity to the red: 26 is 38 of 255,
 * about 15%. This works only while the colour is written as "#RRGGBB".
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  tile: {
    width: 76,
    minHeight: 76,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 6,
    borderRadius: 15,
    backgroundColor: Colors.CARD_BORDER_COLOR,
  },
  bad: { backgroundColor: `${Colors.TEXT_ERROR_RED_COLOR}26` },
  icon: { width: 32, height: 32 },
});
