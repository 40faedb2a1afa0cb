/*
 * Serves a library of folders and files: browsing, search, single files and downloads. Listings
 * start from the root entries, while a lookup by id goes through the flat list of all entries.
 * Contents and children are stripped before an entry is sent as data; only the image and download
 * routes send the contents.
 */
import { envelope, paged, refuse, withoutSignIn, type Backend } from '../backend';
import { seedLibrary, type Entry } from '../seeds/library';
import { readToken } from '../tokens';
import { zip, type Packed } from '../zip';

const toSend = ({ content, entries, ...entry }: Entry) => entry;

/**
 * An order that doesn't start with NAME sorts by creation time, and one that doesn't end in DESC
 * rises. The sort makes a new array, so reversing it leaves the seeded order alone.
 */
function sorted(entries: Entry[], order = 'NAMEASC') {
  const key = order.startsWith('NAME') ? 'name' : 'createdTime';
  const rising = entries.toSorted((a, b) => a[key].localeCompare(b[key]));
  return envelope((order.endsWith('DESC') ? rising.reverse() : rising).map(toSend));
}

/** Lists a file, or all that lies in a folder, with the names of the folders around it. */
const packed = ({ name, content, entries }: Entry, around = ''): Packed[] =>
  content
    ? [{ name: around + name, content }]
    : entries.flatMap((entry) => packed(entry, `${around}${name}/`));

export default (): Backend => {
  const { root, all } = seedLibrary();
  const find = (id: string) =>
    all.find((entry) => entry.id === id) ?? refuse(400, 'It is no longer there');
  return {
    'GET /doc/folder': ({ query }) => sorted(root, query.order),
    'GET /doc/folder/:id': ({ params, query }) => sorted(find(params.id).entries, query.order),
    'GET /doc/file/:id': ({ params }) => envelope(toSend(find(params.id))),
    'GET /doc/file/:id/image': withoutSignIn(({ params, reply }) => {
      const { type, content } = find(params.id);
      return reply.type(type).send(content);
    }),

    /** A page has ten files, each under its folder. */
    'GET /doc/file/search-file': ({ query }) => {
      const keyword = query.keyword.toLowerCase();
      // Goes through each entry as a possible folder, so that a hit is kept together with the
      // folder that holds it. Folders have no content and are not hits themselves.
      const found = all.flatMap((folder) =>
        folder.entries
          .filter(({ content, name }) => content && name.toLowerCase().includes(keyword))
          .map((file) => ({ folder, file })),
      );
      // Cut into pages before grouping, so a folder whose hits cross a page border appears on both
      // pages.
      const { data = [], pageNo } = paged(found, query);
      if (data.length === 0) refuse(400, 0, 'No file found');
      const folders = [...new Set(data.map(({ folder }) => folder))];
      const filesIn = (wanted: Entry) =>
        data.filter(({ folder }) => folder === wanted).map(({ file }) => toSend(file));
      return envelope(
        folders.map((folder) => ({ id: folder.id, name: folder.name, fileData: filesIn(folder) })),
        { pageNo },
      );
    },

    /** The token is in the address, since the phone's download manager sends no headers. */
    'GET /doc/download': withoutSignIn(({ query, reply }) => {
      const { employee, hasEnded } = readToken(query.token);
      if (!employee || hasEnded) refuse(401);
      // One unknown id refuses the whole download, before any count has gone up.
      const entries = query.ids.split('|').map(find);
      // Counts the entries asked for. Files inside a chosen folder are not counted themselves.
      for (const entry of entries) entry.downloadCount += 1;
      const [{ type, content }] = entries;
      // Only a single file goes out as it is. A single folder has no content and is zipped like a
      // choice of several entries.
      if (entries.length === 1 && content) return reply.type(type).send(content);
      return reply.type('application/zip').send(zip(entries.flatMap((entry) => packed(entry))));
    }),
  };
};
