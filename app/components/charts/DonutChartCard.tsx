/*
 * Shows values as a ring in a collapsible card, with a percentage in the middle where one applies,
 * a legend, and a button if there is something to open. The ring and its percentage need at least
 * one value above zero, whereas the legend lists the entries either way.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, scale } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';
import { CollapsibleCard } from '../layout/CollapsibleCard';
import { Divider } from '../layout/Divider';
import { TopHeading } from '../text/Typography';
import { PieChart } from './';
import { Legend } from './Legend';

interface Props {
  title?: string;
  subTitle?: string;
  values: { key: string; value: number }[];
  /** What the first of two values is a share of. */
  total?: number;
  /** Repeats each value in parentheses below its line. */
  showCount?: boolean;
  /** The hole of the ring; "0%" draws a full pie. */
  innerRadius?: `${number}%`;
  extraSize?: number;
  /** Adds the button to a detailed report. */
  onPressBtn?: () => void;
  testID?: string;
}

export function DonutChartCard({ title, subTitle, values, total = 0, ...props }: Props) {
  // The default "85%" reaches `PieChart` as 0.85, because `parseFloat` drops the percent sign.
  const { showCount = true, innerRadius = '85%', extraSize = 0, onPressBtn, testID } = props;
  const t = useTexts();
  const size = scale(180 + extraSize);
  const hasValues = values.some(({ value }) => value > 0);
  // Either a whole number or `false`. Values of 30 and 10 with a total of 40 give 75; a total of 0
  // gives `false` before anything is divided by it. The check below compares with `false` because
  // 0 is a share worth showing.
  const share = values.length === 2 && total > 0 && Math.round((values[0].value / total) * 100);
  return (
    <CollapsibleCard heading={title} subHeading={subTitle} testID={testID}>
      <Divider />
      {hasValues && (
        <View style={[styles.chart, { height: size }]}>
          <PieChart values={values} size={size} hole={parseFloat(innerRadius) / 100} />
          {share !== false && (
            <TopHeading weight="bold" align="center" style={styles.share}>
              {share}%
            </TopHeading>
          )}
        </View>
      )}
      <Legend
        entries={values.map(({ key, value }) =>
          showCount ? `${key} : ${value}\n(${value})` : `${key} : ${value}`,
        )}
      />
      {onPressBtn && (
        <Button filled onPress={onPressBtn}>
          {t('general.view_report')}
        </Button>
      )}
    </CollapsibleCard>
  );
}

/**
 * The absolute position takes the percentage out of the flow, so it lies over the centre of the
 * ring and does not push it aside.
 */
const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center', marginTop: 20 },
  share: { position: 'absolute', color: Colors.PRIMARY_COLOR },
});
