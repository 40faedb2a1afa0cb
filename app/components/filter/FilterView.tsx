import { useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { showFilterView, type FilterView as Filter } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button, ButtonRow } from '../buttons/Button';
import { Reveal } from '../fields/Field';
import { Handle, Sheet } from '../overlays/Sheet';
import { errorOfRange } from './DateRange';
import { FilterSections } from './FilterSections';

/** Shows what `showFilterView` has put into the store, and changes a copy of it until the user applies that. */
export default function FilterView() {
  const t = useTexts();
  const dispatch = useDispatch();
  const given = useSelector((state) => state.appReducer.filterView);
  const [opened, setOpened] = useState(given);
  const [filter, setFilter] = useState(given);
  const [error, setError] = useState('');
  if (opened !== given) {
    setOpened(given);
    setFilter(given);
    setError('');
  }

  const close = () => dispatch(showFilterView({ visible: false }));
  const change = (fields: Partial<Filter>) => {
    setFilter((old) => ({ ...old, ...fields }));
    if ('startDate' in fields || 'endDate' in fields) setError('');
  };
  const apply = () => {
    const wrong = errorOfRange(filter);
    setError(wrong);
    if (wrong) return;
    close();
    const { order, startDate, endDate, chosen } = filter;
    given.onApplyFilter?.({ order, startDate, endDate, chosen });
  };
  const reset = () => {
    close();
    given.onResetFilter?.();
  };

  const scroll = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const position = useRef(0);
  // The calendar opens below the fold, and an error may stand above it.
  const reveal = useCallback((part: View) => {
    part.measureInWindow((_x, top, _width, height) =>
      frame.current?.measureInWindow((_frameX, frameTop, _frameWidth, frameHeight) => {
        const above = Math.min(0, top - GAP - frameTop);
        const below = Math.max(0, top + height + GAP - frameTop - frameHeight);
        if (above || below) scroll.current?.scrollTo({ y: position.current + (above || below) });
      }),
    );
  }, []);
  if (!given.visible) return null;
  return (
    <Sheet
      ignoresBackKey
      scrollsItself
      header={<Handle />}
      onClose={close}
      label={t('general.filter')}
      childrenStyle={styles.sheet}
    >
      <View ref={frame} style={styles.frame}>
        <ScrollView
          ref={scroll}
          onScroll={({ nativeEvent }) => {
            position.current = nativeEvent.contentOffset.y;
          }}
          scrollEventThrottle={16}
        >
          <Reveal value={reveal}>
            <FilterSections filter={filter} error={error} onChange={change} />
          </Reveal>
        </ScrollView>
      </View>
      <ButtonRow style={styles.bar}>
        <Button onPress={reset}>{t('general.reset')}</Button>
        <Button filled onPress={apply}>
          {t('general.apply')}
        </Button>
      </ButtonRow>
    </Sheet>
  );
}

const GAP = 20;

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingBottom: 0 },
  frame: { flexShrink: 1 },
  bar: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: Colors.CARD_BORDER_COLOR,
    // No shadow below: the sheet continues there, beneath the phone's own bar.
    boxShadow: `0 -8px 16px -8px ${Colors.PRIMARY_COLOR}1A`,
  },
});
