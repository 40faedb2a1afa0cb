/*
 * Records the negative test of a known case. The route brings the id and the personal data, which
 * are shown read-only; the user supplies the type, date and photo of the swab. `confirm`
 * dispatches them in one action, and the saga answers through `told` or `tellRefused`. If only the
 * photo fails, the screen stays open with its draft, so that the user can press the button again.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { HeaderCard } from '@/components/layout/HeaderCard';
import { Screen } from '@/components/layout/Screen';
import { Loaded } from '@/components/loading/Loaded';
import { CardTitle } from '@/components/text/CardTitle';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { useTexts } from '@/i18n';

import { changeToNegative, getSwabList } from '../actions';
import { ReadOnly } from '../components/ReadOnly';
import { SwabFields, type SwabDraft } from '../components/SwabFields';
import type { Arrived } from '../types';
import { useNotices } from '../use-notices';

const testID = (field: string) => `FAMILY_COVID_INFORMATION.CHANGE_TO_NEGATIVE_CONTAINER.${field}`;

export default function FamilyCovidInformationChangeToNegative({
  route,
}: ScreenProps<'FamilyCovidInformationChangeToNegative'>) {
  const { userId, relationship, fullName, address } = route.params.updateUser;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const { tellDone, tellRefused, tellPhotoIsMissing } = useNotices();
  const list = useList(getSwabList, {}, { reload: 'never' });
  // The empty date counts as missing and keeps the button disabled, just like an absent type or
  // photo.
  const [draft, setDraft] = useState<SwabDraft>({ swabTestDate: '' });
  // Set while the record is stored but its photo is not. `confirm` passes it back, and the saga
  // then sends an unchanged record no second time.
  const [arrived, setArrived] = useState<Arrived>();
  const { swabType, swabTestDate, photo } = draft;
  useScreenTag('Family Member Condition Change to Negative View');

  // Called once the record is stored. With `left`, the photo is still missing and the screen
  // stays; without it, both steps are done, and the value of an earlier try is cleared.
  const told = (left?: Arrived, message?: string) => {
    setArrived(left);
    if (left) return tellPhotoIsMissing(message);
    // Also the form of the case: back to the family.
    close({ below: 1 });
    return tellDone();
  };
  const confirm = () => {
    // The button is disabled without a type, but the compiler cannot see that; this check lets
    // `swabType.code` be read below.
    if (!swabType) return;
    // The photo is kept out of `data`, whose JSON the saga compares between tries. Choosing
    // another photo after a failed upload therefore sends just the photo, while a new date or type
    // sends the record again too.
    const data = { swabTestType: swabType.code, swabTestDate };
    const answers = { callback: told, onRefused: tellRefused };
    dispatch(changeToNegative({ id: userId, data, photo, arrived, ...answers }));
  };

  return (
    <Screen title={t('FamilyCovidInformation.header')}>
      <Loaded shape="formInCard" {...list} value={list.rows}>
        {(swabTypes) => (
          <Form
            footer={
              <Button
                filled
                disabled={!swabType || !swabTestDate || !photo}
                onPress={confirm}
                testID={testID('CONFIRM_ACTION')}
              >
                {t('general.confirm')}
              </Button>
            }
          >
            <HeaderCard
              headerTextComponent={
                <CardTitle>{t('FamilyCovidInformation.change_status_negative')}</CardTitle>
              }
            >
              <ReadOnly label={t('general.relationship')} value={relationship} />
              <ReadOnly label={t('general.full_name')} value={fullName} />
              <ReadOnly label={t('general.address')} value={address} />
              <SwabFields
                draft={draft}
                swabTypes={swabTypes}
                onEdit={(change) => setDraft((before) => ({ ...before, ...change }))}
                testIDs={{
                  type: testID('SWAB_TEST_TYPES_LIST'),
                  date: testID('SWAB_TEST_DATE'),
                  upload: testID('SWAB_TEST_UPLOAD_IMAGE'),
                  remove: testID('SWAB_TEST_REMOVE_IMAGE'),
                }}
              />
            </HeaderCard>
          </Form>
        )}
      </Loaded>
    </Screen>
  );
}
