/*
 * Draws the button that leads to a filter. While `isActive` is set it is filled, and its spoken
 * label gains a second word, since a fill can't be heard.
 */
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button } from '../buttons/Button';

interface Props {
  onPress: () => void;
  /** A filter is on. */
  isActive?: boolean;
  testID?: string;
}

/** Opens what a list is filtered by. */
export function FilterButton({ onPress, isActive, testID }: Props) {
  const t = useTexts();
  const label = t('general.filter');
  return (
    <Button
      aria-label={isActive ? `${label}, ${t('general.active')}` : undefined}
      filled={isActive}
      buttonImage={Images.icons.news_articles.filter}
      testID={testID}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}
