/*
 * Frames the form for the home working place in a card and shows ten placeholder rows until its
 * data is there. `useHomePlace` supplies the loading state, and the loaded value is spread into
 * `HomePlaceForm` as its initial draft and choices.
 */
import type { View } from 'react-native';

import { HeaderCard } from '@/components/layout/HeaderCard';
import { Loaded } from '@/components/loading/Loaded';
import { CardTitle } from '@/components/text/CardTitle';
import { useTexts } from '@/i18n';

import { useHomePlace } from '../use-home-place';
import { HomePlaceForm } from './HomePlaceForm';
import { RowsOfCard } from './RowsOfCard';

/** `onReveal` scrolls to the first problem. */
export function HomePlaceCard({ onReveal }: { onReveal: (part: View) => void }) {
  const t = useTexts();
  return (
    <HeaderCard headerTextComponent={<CardTitle>{t('FamilyMember.wfh_location')}</CardTitle>}>
      <Loaded small {...useHomePlace()} placeholder={<RowsOfCard count={10} />}>
        {(loaded) => <HomePlaceForm {...loaded} onReveal={onReveal} />}
      </Loaded>
    </HeaderCard>
  );
}
