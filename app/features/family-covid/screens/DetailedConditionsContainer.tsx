import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Scroll } from '@/components/layout/Scroll';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { now } from '@/core/clock';
import { useList } from '@/core/loaded';
import { useSelector } from '@/core/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { addDetailedCondition, requestSymptomsList } from '../actions';
import { AddDetailConditionModal } from '../components/AddDetailConditionModal';
import { ConditionsTimeline } from '../components/ConditionsTimeline';

export default function DetailedConditionsContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const conditions = useSelector((state) => state.familyCovidInfoReducer.detailConditions);
  const { rows, progress, onReload } = useList(requestSymptomsList, {}, { stays: true });
  const [isAdding, setIsAdding] = useState(false);
  // The screen keeps the day, so that the next entry begins with that of the last one.
  const [day, setDay] = useState(() => now().format('YYYY-MM-DD'));
  useScreenTag('Family Member Detailed Conditions');

  return (
    <Screen title={t('detailed-conditions.title')}>
      <Loaded shape="facts" value={rows} progress={progress} onRetry={onReload}>
        {(symptoms) => (
          <>
            <Scroll contentContainerStyle={styles.content}>
              <Card style={styles.card}>
                <Caption color={Colors.TEXT_ASH}>
                  {t('detailed-conditions.card-description')}
                </Caption>
                <Button
                  filled
                  onPress={() => setIsAdding(true)}
                  testID="FAMILY_COVID_INFORMATION.DETAILED_CONDITIONS_CONTAINER.ADD_DETAIL_CONDITIONS_NEW_CONDITION"
                >
                  {t('detailed-conditions.card-button')}
                </Button>
              </Card>
              <ConditionsTimeline conditions={conditions} symptoms={symptoms} />
            </Scroll>
            {isAdding && (
              <AddDetailConditionModal
                symptoms={symptoms}
                day={day}
                onChangeDay={setDay}
                onAdd={(condition) => dispatch(addDetailedCondition(condition))}
                onClose={() => setIsAdding(false)}
              />
            )}
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  card: { gap: 16 },
});
