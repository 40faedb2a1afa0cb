/*
 * Edits a filter in local state while the original stays in the store. Changes from the sections
 * are merged into the copy; Apply checks its days, closes the sheet and passes the values to the
 * callback that came with the filter. Reset closes and calls the other callback, without handing
 * over the copy.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { showFilterView, type FilterView as Filter } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Button, ButtonRow } from '../buttons/Button';
import { Scroll } from '../layout/Scroll';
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
  // Runs during rendering, so a newly given filter replaces the old copy before anything of it is
  // drawn. The comparison is by reference: another object in the store drops unapplied edits and
  // the error.
  if (opened !== given) {
    setOpened(given);
    setFilter(given);
    setError('');
  }

  const close = () => dispatch(showFilterView({ visible: false }));
  const change = (fields: Partial<Filter>) => {
    // A shallow merge into the latest copy, so several changes in a row add up. A change of order
    // or chips leaves the error standing.
    setFilter((old) => ({ ...old, ...fields }));
    if ('startDate' in fields || 'endDate' in fields) setError('');
  };
  const apply = () => {
    // An empty string means that the days are fine. Otherwise the sheet stays open and no callback
    // runs.
    const wrong = errorOfRange(filter);
    setError(wrong);
    if (wrong) return;
    close();
    const { order, startDate, endDate, chosen } = filter;
    // `given` is still the object of this render, so the dispatch in `close` doesn't take the
    // callback away.
    given.onApplyFilter?.({ order, startDate, endDate, chosen });
  };
  const reset = () => {
    close();
    given.onResetFilter?.();
  };

  // Must stay below the hooks, which have to run in the same order whether or not the sheet shows.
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
      <Scroll style={styles.scroll}>
        <FilterSections filter={filter} error={error} onChange={change} />
      </Scroll>
      <ButtonRow style={styles.bar}>
        <Button onPress={reset}>{t('general.reset')}</Button>
        <Button filled onPress={apply}>
          {t('general.apply')}
        </Button>
      </ButtonRow>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingBottom: 0 },
  scroll: { flexGrow: 0 },
  bar: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: Colors.CARD_BORDER_COLOR,
    // No shadow below: the sheet continues there, beneath the phone's own bar.
    boxShadow: `0 -8px 16px -8px ${Colors.PRIMARY_COLOR}1A`,
  },
});
