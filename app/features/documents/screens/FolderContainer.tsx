/*
 * Shows the content of one folder as a list in the chosen order. What was loaded before is kept in
 * the store by folder id, so opening the folder again in the order that was kept needs no request.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';

import { forgetFolder, getFolderContent } from '../actions';
import { FolderItemRow } from '../components/FolderItemRow';
import { LibraryScreen } from '../components/LibraryScreen';
import type { Order } from '../types';

export default function FolderContainer({ route }: ScreenProps<'FolderContainer'>) {
  const { folderId, folderName } = route.params;
  const dispatch = useDispatch();
  const [order, setOrder] = useState<Order>('NAMEASC');
  const { rows, progress, onReload } = useList(getFolderContent, { folderId, order });
  useScreenTag('Documents Folder View');

  // The folder must be forgotten before the reload: otherwise the saga finds the kept content in
  // the same order and returns it without asking the backend.
  const reload = () => {
    dispatch(forgetFolder(folderId));
    onReload();
  };
  return (
    <LibraryScreen
      title={folderName || 'FOLDER'}
      place={folderName}
      {...{ rows, progress, order }}
      onReload={reload}
      onOrder={(next) =>
        dispatch(getFolderContent({ folderId, order: next, callback: () => setOrder(next) }))
      }
      Entry={FolderItemRow}
      lined
    />
  );
}
