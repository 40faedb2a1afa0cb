/*
 * Collects the photo, caption, figures, duration and location of a new post and sends them as one
 * action. The inputs stay text while the user types and become numbers on submitting. Checks come
 * in two stages: the button opens up once the fields are filled in, and `submit` then looks at
 * what they contain. The post refers to its photo by id, so it can't be sent before the upload has
 * brought one.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Form } from '@/components/fields/Form';
import { Screen } from '@/components/layout/Screen';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { regexNoEmptyString, regexTime, validateDigits } from '@/core/validations';
import { useTexts } from '@/i18n';

import { requestToAddPost } from '../actions';
import { NumberField } from '../components/NumberField';
import { PostPhotoField } from '../components/PostPhotoField';
import type { PostPhoto } from '../types';

export default function NewPostContainer({ route }: ScreenProps<'NewPostContainer'>) {
  const { id, type } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();
  const [photo, setPhoto] = useState<PostPhoto>();
  const [caption, setCaption] = useState('');
  // Figures are kept as typed, so that an empty field differs from a 0 and wrong characters can be
  // reported.
  const [kilometer, setKilometer] = useState('');
  const [meter, setMeter] = useState('');
  const [amount, setAmount] = useState('');
  const [duration, setDuration] = useState('');
  const [location, setLocation] = useState('');

  // A type other than 'distance', even a missing one, is treated as an amount.
  const isDistance = type === 'distance';
  // The order counts: `submit` takes the first figure as `total` and the second as `subTotal`.
  const figures = isDistance ? [kilometer, meter] : [amount];
  const hasFigures = figures.every(validateDigits);
  // True when no figure is above zero: '0' and '500' pass, '0' and '0' don't. `Number('')` is 0
  // too, which is why `hasFigures` is asked first.
  const isZero = hasFigures && !figures.some(Number);
  // Characters other than digits are reported first, so '1.5' gets the message about whole
  // numbers. An empty field contains none and gets no error here.
  const figuresError = figures.some((figure) => /\D/.test(figure))
    ? t('challenge.whole_numbers')
    : isZero && t(isDistance ? 'challenge.distance_zero' : 'challenge.amount_zero');
  const imageId = photo?.imageId;

  const submit = () => {
    // Fields show their errors when they lose the focus.
    Keyboard.dismiss();
    // Stricter than the button: a caption of spaces or a distance of zero enables it but is
    // stopped here. It returns without a message of its own, because the fields show what is
    // wrong.
    if (!imageId || !caption.trim() || !location.trim() || !regexTime.test(duration) || isZero)
      return;
    // A distance of '5' and '250' gives `total` 5 and `subTotal` 250. An amount of '12' gives
    // `total` 12 and leaves `subTotal` undefined.
    const [total, subTotal] = figures.map(Number);
    const data = { description: caption, duration, imageId, location, subTotal, total };
    // Closes the form and the posts, back to the ranking.
    const callback = () => close({ below: 1 });
    dispatch(requestToAddPost({ id, data, callback }));
  };

  return (
    <Screen title={t('challenge.new_post_title')}>
      <Form
        footer={
          <ButtonRow>
            <Button onPress={() => close()}>{t('general.cancel')}</Button>
            <Button
              filled
              disabled={!imageId || !caption || !hasFigures || !duration || !location}
              onPress={submit}
            >
              {t('challenge.submit')}
            </Button>
          </ButtonRow>
        }
      >
        <PostPhotoField photo={photo} onChange={setPhoto} />
        <Field label={t('challenge.caption')} required>
          <CustomTextInput
            value={caption}
            onChangeText={setCaption}
            placeholder={t('challenge.type_here')}
            regexExpression={regexNoEmptyString}
            errorMessage={t('challenge.validation')}
          />
        </Field>
        {isDistance ? (
          <Field label={t('challenge.distance')} error={figuresError}>
            <NumberField
              label={`${t('challenge.kilometer')}*`}
              value={kilometer}
              onChange={setKilometer}
              unit="Km"
              placeholder="0"
            />
            <NumberField
              label={`${t('challenge.meter')}*`}
              value={meter}
              onChange={setMeter}
              unit="m"
              placeholder="0"
            />
          </Field>
        ) : (
          <Field label={t('challenge.amount_many')} required error={figuresError}>
            <NumberField
              aria-label={t('challenge.amount')}
              value={amount}
              onChange={setAmount}
              unit="Times"
              placeholder={t('challenge.amount')}
            />
          </Field>
        )}
        <Field label={t('challenge.duration')} required>
          <CustomTextInput
            value={duration}
            onChangeText={setDuration}
            placeholder="hh:mm:ss"
            regexExpression={regexTime}
            errorMessage={t('challenge.validation_duration')}
          />
        </Field>
        <Field label={t('challenge.location')} required>
          <CustomTextInput
            value={location}
            onChangeText={setLocation}
            placeholder={t('challenge.your_location')}
            regexExpression={regexNoEmptyString}
            errorMessage={t('challenge.validation')}
          />
        </Field>
      </Form>
    </Screen>
  );
}
