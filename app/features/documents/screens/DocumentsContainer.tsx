/*
 * Shows the document categories as tiles in two columns, by name ascending at first. Choosing
 * another order dispatches a new request with that order.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { getAllCategories } from '../actions';
import { CategoryTile } from '../components/CategoryTile';
import { LibraryScreen } from '../components/LibraryScreen';
import type { Order } from '../types';

export default function DocumentsContainer() {
  const t = useTexts();
  const dispatch = useDispatch();
  // Set from the callback of the request, not at the tap, so the order passed to the screen stays
  // the old one until that callback runs.
  const [order, setOrder] = useState<Order>('NAMEASC');
  const { rows, progress, onReload } = useList(getAllCategories, { order });
  useScreenTag('Documents');
  return (
    <LibraryScreen
      title={t('documents.title')}
      {...{ rows, progress, onReload, order }}
      onOrder={(next) =>
        dispatch(getAllCategories({ order: next, callback: () => setOrder(next) }))
      }
      Entry={CategoryTile}
      columns={2}
    />
  );
}
