/*
 * Shows the terms of the points: the levels first, then the rules in force. Both lists come in one
 * reply and either may be missing. A notice appears only if neither has anything to show.
 */
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { Scroll } from '@/components/layout/Scroll';
import { Loaded } from '@/components/loading/Loaded';
import { Notice } from '@/components/loading/Notice';
import { Subtitle } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestTerms } from '../actions';
import { PointLevelsList } from '../components/PointLevelsList';
import { PointRulesList } from '../components/PointRulesList';

export default function PointTermsContainer() {
  const t = useTexts();
  const terms = useRecord(requestTerms);
  return (
    <Screen title={t('points.terms.title')}>
      <Loaded {...terms}>
        {({ pointLevels = [], rulesAndRewards = [] }) => {
          // Keeps the rules with a truthy status, so false, 0 and a missing status all hide a
          // rule. This has to come before the counting below: with no levels and only inactive
          // rules the sum is 0 and the notice appears.
          const rules = rulesAndRewards.filter(({ status }) => status);
          // The level heading is always there, even above the notice, while the heading of the
          // rules comes and goes with them.
          return (
            <Scroll contentContainerStyle={styles.content}>
              <Heading>{t('general.level')}</Heading>
              <PointLevelsList levels={pointLevels} />
              {pointLevels.length + rules.length === 0 && (
                <Notice picture={Images.icons.empty_folder} text={t('general.no_data')} />
              )}
              {rules.length > 0 && (
                <>
                  <Heading>{t('points.terms.point_rules')}</Heading>
                  <PointRulesList rules={rules} />
                </>
              )}
            </Scroll>
          );
        }}
      </Loaded>
    </Screen>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Subtitle role="heading" weight="bold" align="center" style={styles.heading}>
    {children}
  </Subtitle>
);

/**
 * The gap also separates the level cards, which have no wrapper of their own.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  heading: { marginTop: 20 },
});
