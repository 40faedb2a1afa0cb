/*
 * Lets the user name the kind of leave and submits it as today's working status. The radio list
 * reports either an index into the leaves or OTHER, which goes with a typed reason. Status and
 * reason are derived from that on each render, so the check on the button and the submission use
 * the same values.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { OTHER } from '@/components/fields/Choices';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { RadioList } from '@/components/fields/RadioList';
import { Screen } from '@/components/layout/Screen';
import { SubHeading } from '@/components/text/Typography';
import { navigateToQRStatusDetailContainer } from '@/core/navigation/destinations';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import { submitWorkingStatus } from '@/today/actions';
import { locationSelector } from '@/today/selectors';

const LONGEST_REASON = 300;

/**
 * Refuses blank text and text that starts with a line break, even if words follow: "\nflu" fails,
 * " flu" passes.
 */
const isReason = (text: string) => text.trim() !== '' && !/^[\r\n]/.test(text);

export default function OnLeaveSubmissionContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const location = useSelector(locationSelector);
  // Index 0 selects the annual leave at the start, so the form can be sent without a further
  // choice.
  const [selected, setSelected] = useState(0);
  const [reason, setReason] = useState('');

  const leaves = [
    {
      id: 'annual_leave',
      status: 'LEAVE' as const,
      name: t('health_dashboard.hybrid_assessment.holiday.radio.one'),
    },
    {
      id: 'sick_leave',
      status: 'SICK' as const,
      name: t('health_dashboard.hybrid_assessment.holiday.radio.two'),
    },
  ];
  // OTHER has to be handled before the index is used, as it has no entry in the list. A listed
  // leave sends its translated name as the reason, so that text follows the app's language.
  const leave =
    selected === OTHER
      ? { status: 'OTHER' as const, reason }
      : { status: leaves[selected].status, reason: leaves[selected].name };

  // The stored location is spread in as it is: with an empty location, no coordinates are added to
  // the action.
  const submit = () =>
    dispatch(
      submitWorkingStatus({
        method: 'POST',
        ...leave,
        ...location,
        callBack: () => navigateToQRStatusDetailContainer(),
      }),
    );

  return (
    <Screen title={t('health_dashboard.hybrid_assessment.title')}>
      <Form
        footer={
          <Button filled disabled={!isReason(leave.reason)} onPress={submit}>
            {t('health_dashboard.hybrid_assessment.holiday.submit')}
          </Button>
        }
      >
        <SubHeading weight="bold" role="heading" color={Colors.PRIMARY_COLOR}>
          {t('health_dashboard.hybrid_assessment.holiday.title')}
        </SubHeading>
        <Field label={t('health_dashboard.hybrid_assessment.holiday.description')}>
          <RadioList
            isCards
            data={leaves}
            initialSelection={selected}
            onChangeSelection={setSelected}
            hasOther
            otherAnswer={reason}
            onPressOtherSubmit={setReason}
            maxLength={LONGEST_REASON}
          />
        </Field>
      </Form>
    </Screen>
  );
}
