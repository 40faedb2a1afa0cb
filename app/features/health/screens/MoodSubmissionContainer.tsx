/*
 * Asks for the user's mood, with a remark and the choice to stay anonymous, and saves it. The form
 * keeps its entries in local state until submit dispatches them together with goOn as the
 * callback. goOn then picks the next step from the route parameters and the mode: closing with a
 * message, the questionnaire for unwell users, or the health submission. The remark may stay
 * empty, but a mood is required.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { CheckboxList } from '@/components/fields/CheckboxList';
import { CustomTextArea } from '@/components/fields/CustomTextArea';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import { SubHeading, Text } from '@/components/text/Typography';
import { popCurrentAndNavigateToUnwellQuestionnaire } from '@/core/navigation/destinations';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { setToaster } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { requestToSaveUserMood } from '@/today/actions';
import { isCallTreeSelector } from '@/today/selectors';
import type { MoodType } from '@/today/types';

import { PictureChoices } from '../components/PictureChoices';
import { popCurrentAndNavigateToHealthSubmission } from '../routes';
import { useModeTitle } from '../use-mode-title';

const LONGEST_REMARK = 300;
const { excited, unmood, sad, angry } = Images.icons.moods;

export default function MoodSubmissionContainer({
  route: { params },
}: ScreenProps<'MoodSubmissionContainer'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const title = useModeTitle();
  // May still be undefined. goOn treats that like the hybrid mode and leads to the health
  // submission.
  const isCallTree = useSelector(isCallTreeSelector);
  // Stays undefined until a picture is pressed, which keeps the submit button disabled.
  const [moodType, setMoodType] = useState<MoodType>();
  const [remark, setRemark] = useState('');
  // Starts as true, so a user has to untick the box for the mood to be sent as NOT_ANONYMOUS.
  const [isAnonymous, setIsAnonymous] = useState(true);
  // A remark of 300 passes, one of 301 does not. The length counts UTF-16 units, so an emoji takes
  // two or more. Nothing is cut off: the text stays, an error shows and the button is disabled.
  const isTooLong = remark.length > LONGEST_REMARK;

  // Handed over as the callback of the save, not called by the form itself. In the call tree,
  // isGood false leads to the questionnaire and true to the health submission; in the hybrid mode
  // both lead to the health submission.
  const goOn = () => {
    // Tests whether the key exists, not its value: a plain test of isGood would mix up an opening
    // from the menu with the answer false.
    if (!('isGood' in params)) {
      // Opened from the menu, there is no next step.
      dispatch(setToaster({ title: t('health_dashboard.mood.saved'), type: 'SUCCESS' }));
      // The message is dispatched before closing, as no later screen would confirm the save.
      close();
    } else if (isCallTree && !params.isGood) popCurrentAndNavigateToUnwellQuestionnaire();
    else popCurrentAndNavigateToHealthSubmission();
  };
  const submit = () => {
    const submitType = isAnonymous ? 'ANONYMOUS' : 'NOT_ANONYMOUS';
    // The check also narrows the type, since moodType may be undefined. The callback keeps the
    // mode and parameters of the render in which the button was pressed.
    if (moodType) dispatch(requestToSaveUserMood({ moodType, submitType, remark, callback: goOn }));
  };

  // The list of checkboxes has a single entry, so its handler ignores what was selected and just
  // flips the flag.
  return (
    <Screen title={title}>
      <Form
        footer={
          <Button filled disabled={!moodType || isTooLong} onPress={submit}>
            {t('general.submit')}
          </Button>
        }
      >
        <SubHeading weight="bold" role="heading" color={Colors.PRIMARY_COLOR}>
          {t('health_dashboard.mood.title')}
        </SubHeading>
        <PictureChoices
          label={t('health_dashboard.mood.title')}
          chosen={moodType}
          onPress={setMoodType}
          choices={[
            {
              code: 'EXCITED',
              name: t('health_dashboard.mood.excited'),
              picture: excited,
              color: Colors.TEXT_GREEN_COLOR,
            },
            { code: 'UNMOOD', name: t('health_dashboard.mood.unmood'), picture: unmood },
            {
              code: 'SAD',
              name: t('health_dashboard.mood.sad'),
              picture: sad,
              color: Colors.TEXT_AMBER_COLOR,
            },
            {
              code: 'ANGRY',
              name: t('health_dashboard.mood.angry'),
              picture: angry,
              color: Colors.ERROR_RED_COLOR,
            },
          ]}
        />
        <Field label={t('health_dashboard.mood.question')}>
          <CustomTextArea
            value={remark}
            onChangeText={setRemark}
            placeholder={t('health_dashboard.mood.placeholder')}
            isError={isTooLong}
            errorText={t('health_dashboard.mood.max_length')}
          />
        </Field>
        <View>
          <CheckboxList
            data={[
              {
                id: 'anonymous',
                name: t('health_dashboard.mood.anonymous'),
                isSelected: isAnonymous,
              },
            ]}
            onChangeSelection={() => setIsAnonymous(!isAnonymous)}
          />
          <Text color={Colors.TEXT_ASH}>{t('health_dashboard.mood.hint')}</Text>
        </View>
      </Form>
    </Screen>
  );
}
