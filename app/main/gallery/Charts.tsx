/*
 * Feeds the chart cards and plain charts with constant numbers, so the page looks the same each
 * time it opens. There is no state: data goes one way, from the constants and literals into the
 * props, and presses end in a handler that does nothing. The numbers are chosen to fit together,
 * which makes a wrong sum or share easy to notice.
 */
import { BarChart, LineChart } from '@/components/charts';
import { DonutChartCard } from '@/components/charts/DonutChartCard';
import { SummaryTilesCard } from '@/components/charts/SummaryTilesCard';

import { Specimen, Specimens } from './Specimen';

/**
 * These are amounts, not percentages: they add up to 104, so Office with 31 has a share of about
 * 29.8 percent.
 */
const workplaces = [
  { key: 'Working from home', value: 48 },
  { key: 'Office', value: 31 },
  { key: 'Client or supplier', value: 9 },
  { key: 'Business trip', value: 7 },
  { key: 'On leave', value: 5 },
  { key: 'Sick', value: 4 },
];
/**
 * Labels and values pair up by position, so W3 belongs to 7 and 13 in the bars. A sixth week needs
 * a sixth number in every series below.
 */
const weeks = ['W1', 'W2', 'W3', 'W4', 'W5'];
const open = () => undefined;

/**
 * Where a total is given, it equals the sum of its parts: 30 and 10 make 40. In the first tiles
 * the lower pair splits the upper left one, 28 and 2 making 30. The card with a single value of 0
 * covers the case where a share cannot be had by dividing by the sum.
 */
export default function Charts() {
  return (
    <Specimens>
      <DonutChartCard
        title="Data Kesehatan yang Dikirim Hari Ini"
        subTitle="Today, 05 March 2026"
        total={40}
        values={[
          { key: 'Submitted', value: 30 },
          { key: 'Not submitted', value: 10 },
        ]}
      />
      <DonutChartCard
        title="Working Location's Summary"
        showCount={false}
        innerRadius="0%"
        extraSize={40}
        values={workplaces}
        onPressBtn={open}
      />
      <DonutChartCard title="Nothing yet" values={[{ key: 'Submitted', value: 0 }]} />
      <SummaryTilesCard
        isCallTree
        headingText="Total Team Members"
        totalValue={40}
        typeText="People"
        topLeftText="Anggota yang Sudah Mengirim"
        topLeftValue={30}
        topLeftButtonPress={open}
        topRightText="Anggota yang Belum Mengirim"
        topRightValue={10}
        topRightButtonPress={open}
        bottomLeftText="Healthy Member"
        bottomLeftValue={28}
        bottomLeftButtonPress={open}
        bottomRightText="Unwell Member"
        bottomRightValue={2}
        bottomRightButtonPress={open}
        buttonText="Send Report to ERT Leader"
        onPressButton={open}
      />
      <SummaryTilesCard
        headingText="Siti Rahmawati"
        subTitle="Network Planning"
        typeText="Permanent"
        typeSecondaryText="MR"
        topLeftText="Submit Member"
        topLeftValue={12}
        topLeftSecondaryValue={0}
        topRightText="Not Submit Member"
        topRightValue={3}
        topRightSecondaryValue={1}
      />
      <Specimen title="Bars">
        <BarChart
          labels={weeks}
          series={[
            { name: 'Submitted', values: [12, 19, 7, 15, 9] },
            { name: 'Not submitted', values: [8, 1, 13, 5, 11] },
          ]}
        />
      </Specimen>
      <Specimen title="Lines">
        <LineChart
          labels={weeks}
          series={[
            { name: 'Flu', values: [120, 190, 70, 150, 90] },
            { name: 'Fever', values: [80, 10, 130, 50, 110] },
            { name: 'Other', values: [0, 0, 20, 10, 0] },
          ]}
        />
      </Specimen>
    </Specimens>
  );
}
