/*
 * Turns a draft into the parts of a form, keeping photos that the backend already has, known by
 * their `id`, apart from new files.
 */
import type { Part } from '@/platform/files/types';

import type { ProductDraft } from './types';

/** A product as the backend takes it. The parts must be in this order. */
export function partsOf({ photos, channels, tags, ...draft }: ProductDraft): Part[] {
  // Needs at least one photo, since `in` throws on undefined; the form requires one. For a stored
  // cover 7, a new file and a stored photo 9, the parts are `coverId` 7, `imageIds` "9" and one
  // `images` with the file.
  const [cover, ...others] = photos;
  return [
    ['name', draft.name],
    ['category', draft.category],
    ['channels', JSON.stringify(channels.map(({ id, url }) => ({ id, url })))],
    'id' in cover ? ['coverId', cover.id] : ['cover', cover],
    ['imageIds', others.flatMap((photo) => ('id' in photo ? photo.id : [])).join(',')],
    ...others.flatMap((photo): Part[] => ('id' in photo ? [] : [['images', photo]])),
    ['condition', draft.condition],
    ['price', String(Number(draft.price))],
    ['tags', tags.join(',')],
    ['description', draft.description],
  ];
}
