export const FOLDER = 'FOLDER';

export interface LibraryItem {
  id: string;
  name?: string;
  /** "FOLDER", or the MIME text of a file. */
  type?: string;
  /** Its size in bytes. */
  size?: number;
  downloadCount?: number;
  createdTime?: string;
  /** ".pdf" */
  extension?: string;
}

/** A folder with those of its files that were found. */
export interface SearchGroup {
  folderId: string;
  name?: string;
  fileData?: Pick<LibraryItem, 'id' | 'name' | 'type'>[];
}

export type Order = 'NAMEASC' | 'NAMEDESC' | 'CREATEDATEASC' | 'CREATEDATEDESC';
