/*
 * Joins a list of library entries with sorting, selection and download. The caller loads the rows
 * and chooses how an entry looks through `Entry`, while `useSelection` keeps track of what is
 * selected. Once something is selected, the selection bar takes the place of the sort button and
 * the download button gets its handler. A download is dispatched only after the user has confirmed
 * it in an alert.
 */
import { useCallback, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { List, type ListProps } from '@/components/lists/List';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { downloadFiles } from '../actions';
import { downloadOf } from '../download-name';
import { navigateToDocumentSearch, navigateToFile, navigateToFolder } from '../routes';
import { FOLDER, type LibraryItem, type Order } from '../types';
import { useSelection } from '../use-selection';
import { DownloadQuestion } from './DownloadQuestion';
import { SelectionBar, SortButton } from './LibraryToolbar';
import type { EntryProps } from './SelectableItem';

interface Props extends Pick<
  ListProps<LibraryItem>,
  'rows' | 'progress' | 'onReload' | 'columns' | 'lined'
> {
  title: string;
  /** The name for a download of several entries. */
  place?: string;
  order: Order;
  /** Loads the entries in another order. `order` changes once they have loaded. */
  onOrder: (order: Order) => void;
  Entry: ComponentType<EntryProps>;
}

/**
 * Folders get their name along with the id, while a file is opened by its id alone.
 */
const open = ({ id, name, type }: LibraryItem) =>
  type === FOLDER
    ? navigateToFolder({ folderId: id, folderName: name })
    : navigateToFile({ fileId: id });

/** Shows the whole library or one of its folders. */
export function LibraryScreen({ title, place, order, onOrder, Entry, ...list }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Both stay in `list` too, which is spread into `List` below. There `onReload={reload}` must
  // come after the spread, or the plain `onReload` would win.
  const { rows, onReload } = list;
  const { selected, isAll, select, toggle } = useSelection(rows);
  const isSelecting = selected.length > 0;

  // `includes` compares by reference, so `selected` must hold the same objects as `rows`. The
  // first selected entry changes `isSelecting`, and with it what a tap does on each of the others,
  // so the callback has to be renewed then.
  const renderEntry = useCallback(
    (item: LibraryItem) => (
      <Entry
        item={item}
        isSelected={isSelecting ? selected.includes(item) : undefined}
        onOpen={() => open(item)}
        onToggle={() => toggle(item)}
      />
    ),
    [Entry, isSelecting, selected, toggle],
  );
  // The name and the ids are fixed when the alert opens, and the primary button uses exactly
  // these. With the files x and y selected out of three entries in the folder "a", `fileIds` is
  // "x|y" and `contentName` is "a.zip".
  const download = () => {
    const { contentName, type } = downloadOf(selected, isAll, place);
    const fileIds = selected.map(({ id }) => id).join('|');
    dispatch(
      showCustomAlert({
        type: 'DOWNLOAD_FILE_ALERT',
        title: t('documents.download.confirm'),
        customBody: <DownloadQuestion name={contentName} type={type} />,
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        onPressPrimaryButton: () => dispatch(downloadFiles({ fileIds, contentName })),
      }),
    );
  };
  /** Pull to refresh goes back to the order by name. */
  const reload = () => (rows && order !== 'NAMEASC' ? onOrder('NAMEASC') : onReload());

  // `download` is passed on only during a selection, so it is not called with an empty one.
  return (
    <Screen
      title={title}
      rightButtonText={t('search_documents.title')}
      rightButtonImage={Images.icons.general.ic_search}
      onPressRightButton={() => navigateToDocumentSearch()}
      rightSecondaryButtonText={t('documents.file.download')}
      rightSecondaryButtonImage={Images.icons.general.ic_download}
      onPressRightSecondaryButton={isSelecting ? download : undefined}
    >
      {isSelecting ? (
        <SelectionBar
          count={selected.length}
          isAll={isAll}
          onSelectAll={() => select(rows ?? [])}
          onClear={() => select([])}
        />
      ) : (
        <SortButton order={order} onOrder={onOrder} />
      )}
      <List
        // Without the key the list would scroll to the new position of its first row.
        key={order}
        {...list}
        onReload={reload}
        renderRow={renderEntry}
        emptyText={t('documents.empty_folder')}
      />
    </Screen>
  );
}
