/*
 * Lets the user pick a language and applies it only on the button. The choice stays in local state
 * until then, so trying the radio buttons changes neither the store nor the texts. Applying stores
 * the language, leads home and reports the click.
 */
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Form } from '@/components/fields/Form';
import { RadioList } from '@/components/fields/RadioList';
import { Screen } from '@/components/layout/Screen';
import { buttonClick, useScreenTag } from '@/core/analytics';
import { selectedLanguage } from '@/core/session/app-selectors';
import { changeSelectedLanguage } from '@/core/session/session-actions';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts, type Language } from '@/i18n';

import { navigateToHomeAfterChangeLanguage } from '../routes';

const { ic_indonesia, ic_english } = Images.icons.settings;

/** Each language is shown by its own name, in whatever language the app is. */
const languages: { id: Language; name: string; icon: ImageSourcePropType }[] = [
  { id: 'ID', name: 'Bahasa', icon: ic_indonesia },
  { id: 'EN', name: 'English', icon: ic_english },
];

export default function ChangeLanguageContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  const stored = useSelector(selectedLanguage);
  // Starts at the stored language, which is therefore preselected. Later changes of the store do
  // not move it.
  const [chosen, setChosen] = useState(stored);
  useScreenTag('Change Language');

  // Reachable only when the choice differs from the stored language, as the button is disabled
  // otherwise. Once the new language is stored the two are equal again, which disables the button
  // against a second press.
  const apply = () => {
    dispatch(changeSelectedLanguage(chosen));
    navigateToHomeAfterChangeLanguage();
    buttonClick('CHANGE_LANGUAGE_CONFIRM_BUTTON', 'submit');
  };
  return (
    <Screen title={t('general.change_language')}>
      <Form
        footer={
          <Button
            filled
            testID="CHANGE_LANGUAGE_CONFIRM_BUTTON"
            disabled={chosen === stored}
            onPress={apply}
          >
            {t('general.apply')}
          </Button>
        }
      >
        <RadioList
          isCards
          inverted
          data={languages}
          initialSelection={languages.findIndex(({ id }) => id === chosen)}
          onChangeSelection={(index) => setChosen(languages[index].id)}
        />
      </Form>
    </Screen>
  );
}
