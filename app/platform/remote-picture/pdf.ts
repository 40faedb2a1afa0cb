/** Every PDF begins with this. */
export const PDF = '%PDF-';
