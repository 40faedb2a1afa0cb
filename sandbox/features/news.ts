import { readFile } from 'node:fs/promises';

import { articles, tags, type Article } from '../articles';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { day, paged } from '../seeds';

const article = (id: string) => {
  const found = articles.find((each) => each.id === id);
  if (!found) throw new Refusal(400, undefined, 'This article is no longer here.');
  return found;
};

const textsOf = (each: Article, language?: string) =>
  language === 'ID'
    ? { title: each.titleID, text: each.textID.join(' ') }
    : { title: each.titleEN, text: each.textEN.join(' ') };

const dateOf = ({ age }: Article) => day(-age).format('YYYY-MM-DD HH:mm:ss');

const pageOf = ({ id }: Article, { headers, query }: Call) => {
  const language = query.lang === 'ID' ? 'id' : 'en';
  return `http://${headers.host}/prod/portal/${language}/news-article/article-detail/${id}`;
};

const record = (each: Article, call: Call) => ({
  id: each.id,
  title: textsOf(each, call.query.lang).title,
  titleEN: each.titleEN,
  titleID: each.titleID,
  publishDateStart: dateOf(each),
  viewDetailUrl: pageOf(each, call),
});

const tagNames = (each: Article) =>
  each.tags.flatMap((id) => [tags[id].nameEN, tags[id].nameID] as string[]);

/** Everything is news; other categories are those of the tag with that name. */
const isIn = (category: string) => (each: Article) =>
  ['', 'News & Articles'].includes(category) || tagNames(each).includes(category);

function listed({ query }: Call) {
  const { category = '', order, startDate = '', endDate = '9' } = query;
  const wanted = query.tags ? query.tags.split('|') : [];
  const found = articles
    .filter(isIn(category))
    .filter((each) => !wanted.length || tagNames(each).some((name) => wanted.includes(name)))
    .filter((each) => {
      const date = dateOf(each).slice(0, 10);
      return startDate <= date && date <= endDate;
    });
  return order === 'PUBLISHASC' ? found.reverse() : found;
}

/** In titles, texts and tags. */
function search({ query }: Call) {
  const wanted = query.filter.trim().toLowerCase();
  return articles.filter((each) => {
    const { title, text } = textsOf(each, query.lang);
    return [title, text, ...tagNames(each)].some((words) => words.toLowerCase().includes(wanted));
  });
}

/** With the first place where the words stand in bold. */
function marked(text: string, words: string) {
  const at = text.toLowerCase().indexOf(words.toLowerCase());
  if (at < 0) return text;
  const end = at + words.length;
  return `${text.slice(0, at)}<b>${text.slice(at, end)}</b>${text.slice(end)}`;
}

export default (): Backend => ({
  'GET /cms/article/latest': (call) =>
    envelope(articles.slice(0, 5).map((each) => record(each, call))),
  'GET /cms/article': (call) =>
    paged(
      listed(call).map((each) => record(each, call)),
      call.query,
    ),
  'GET /cms/tags': () => envelope(Object.entries(tags).map(([id, names]) => ({ id, ...names }))),
  'GET /cms/article/:id': (call) => envelope(record(article(call.params.id), call)),
  'GET /cms/article/:id/cover': withoutSignIn(async ({ params, reply }) => {
    const { id } = article(params.id);
    return reply
      .type('image/png')
      .send(await readFile(`sandbox/pictures/sample/articles/${id}.png`));
  }),

  'GET /cms/searchSuggest': (call) => {
    const titles = search(call).map((each) => textsOf(each, call.query.lang).title);
    return envelope(titles.length ? titles : null);
  },
  'GET /cms/quickSearch': (call) =>
    envelope(
      search(call).map((each) => {
        const { title, text } = textsOf(each, call.query.lang);
        return {
          id: each.id,
          title,
          excerpt: marked(text, call.query.filter),
          image: `http://${call.headers.host}/prod/cms/article/${each.id}/cover`,
          publishDate: dateOf(each),
          url: pageOf(each, call),
        };
      }),
    ),
});
