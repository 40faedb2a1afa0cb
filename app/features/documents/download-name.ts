import { FOLDER, type LibraryItem } from './types';

export function getDownloadFileName({ name = '', extension = '' }: LibraryItem) {
  const hasOneDot = name.split('.').length === 2;
  if (hasOneDot || (extension && name.endsWith(extension))) return name;
  return (name || 'Documents') + (extension || '.zip');
}

/** The backend sends a single file as it is, and any other selection as a zip. */
export function downloadOf(selected: LibraryItem[], isAll: boolean, place = '') {
  const only = selected.length === 1 ? selected[0] : undefined;
  if (only && only.type !== FOLDER)
    return { contentName: getDownloadFileName(only), type: only.type };
  const name = only && !isAll ? only.name : place;
  return { contentName: `${name || 'Documents'}.zip`, type: 'Zip Archive (*.zip)' };
}
