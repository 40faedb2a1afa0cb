/*
 * Shows the conditions of the open form as a timeline and adds new ones through a modal. Both need
 * the list of symptoms, so the button stays disabled until it has loaded. A new condition is
 * dispatched to the store, and the selector brings the changed list back into the timeline.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Caption } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { today } from '@/today/days';

import { addDetailedCondition, requestSymptomsList } from '../actions';
import { AddDetailConditionModal, type SymptomsDraft } from '../components/AddDetailConditionModal';
import { ConditionsTimeline } from '../components/ConditionsTimeline';

export default function DetailedConditionsContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const conditions = useSelector((state) => state.familyCovidInfoReducer.detailConditions);
  const list = useList(requestSymptomsList, {}, { reload: 'never' });
  // Only missing rows keep the button disabled and the modal away; an empty list is truthy and
  // lets both through.
  const symptoms = list.rows;
  // The modal is unmounted whenever this is false, so whatever must outlast it, such as the day
  // and the drafts, is held by this screen.
  const [isAdding, setIsAdding] = useState(false);
  // Kept here, so that the next entry starts with the date of the last one.
  const [day, setDay] = useState<string>();
  // The initialiser runs once, so the modal gets the same map each time it opens while this screen
  // is mounted. Changes inside the map do not render the screen again.
  const [drafts] = useState(() => new Map<'new', SymptomsDraft>());
  useScreenTag('Family Member Detailed Conditions');

  return (
    <Screen title={t('detailed-conditions.title')}>
      <ScrollPage>
        <Card style={styles.card}>
          <Caption color={Colors.TEXT_ASH}>{t('detailed-conditions.card-description')}</Caption>
          <Button
            filled
            disabled={!symptoms}
            onPress={() => setIsAdding(true)}
            testID="FAMILY_COVID_INFORMATION.DETAILED_CONDITIONS_CONTAINER.ADD_DETAIL_CONDITIONS_NEW_CONDITION"
          >
            {t('detailed-conditions.card-button')}
          </Button>
        </Card>
        <Loaded small {...list} value={symptoms} placeholder={null}>
          {(known) => <ConditionsTimeline conditions={conditions} symptoms={known} />}
        </Loaded>
      </ScrollPage>
      {isAdding && symptoms && (
        <AddDetailConditionModal
          symptoms={symptoms}
          day={day ?? today()}
          onChangeDay={setDay}
          drafts={drafts}
          onAdd={(condition) => dispatch(addDetailedCondition(condition))}
          onClose={() => setIsAdding(false)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
