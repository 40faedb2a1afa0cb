/*
 * Turns the type of a library item into a picture. Both picture functions go through the same
 * lookup, which cuts MIME parameters off and falls back to 'default' for a type that is missing or
 * not in the table, so an unexpected type still gets a picture. Previews are decided apart from
 * this, by comparing the type as it is given.
 */
import { Images } from '@/core/theme';

import { FOLDER } from './types';

/**
 * Built from the keys of the icon set, so a kind without an icon does not compile.
 */
type Kind = Exclude<keyof typeof Images.icons.file_types, 'empty'>;

const kinds: Record<string, Kind | undefined> = {
  [FOLDER]: 'folder',
  'text/csv': 'csv',
  'text/plain': 'txt',
  'application/msword': 'doc',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/vnd.ms-excel': 'xls',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/vnd.ms-powerpoint': 'ppt',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': 'pptx',
  'application/pdf': 'pdf',
  'application/zip': 'zip',
  'application/vnd.rar': 'rar',
  'application/x-rar-compressed': 'rar',
  'application/octet-stream': 'ipa',
  'application/vnd.android.package-archive': 'apk',
  'image/jpg': 'jpg',
  'image/jpeg': 'jpeg',
  'image/png': 'png',
  'image/bmp': 'bmp',
  'image/tiff': 'tiff',
  'audio/mpeg': 'mp3',
  'audio/x-ms-wma': 'wma',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/x-matroska': 'mkv',
  'video/divx': 'divx',
  'video/x-msvideo': 'avi',
  'video/x-ms-wmv': 'wmv',
};

/** A MIME type may have parameters: "text/plain; charset=utf-8". */
const kindOf = (type = ''): Kind => kinds[type.trim().split(/[\s;]/)[0]] ?? 'default';

/** The icon in a row of a list. */
export const getIcon = (type?: string) => Images.icons.file_types[kindOf(type)];

/** The picture on a page about one file. */
export function getImageFile(type?: string) {
  const kind = kindOf(type);
  // A folder takes the default large picture; each other kind uses its own key.
  return Images.icons.file_types_large[kind === 'folder' ? 'default' : kind];
}

/** The backend creates previews only for these. */
export const hasPreview = (type = '') => ['image/jpeg', 'image/jpg', 'image/png'].includes(type);
