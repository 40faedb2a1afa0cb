export const FOLDER = 'FOLDER';

export interface LibraryItem {
  id: string;
  name?: string;
  /** "FOLDER", or the MIME type of a file. */
  type?: string;
  /** Its size in bytes. */
  size?: number;
  downloadCount?: number;
  createdTime?: string;
  /** ".pdf" */
  extension?: string;
}

/** A folder with its files that match the search. */
export interface SearchGroup {
  folderId: string;
  name?: string;
  fileData?: Pick<LibraryItem, 'id' | 'name' | 'type'>[];
}

export type Order = 'NAMEASC' | 'NAMEDESC' | 'CREATEDATEASC' | 'CREATEDATEDESC';
