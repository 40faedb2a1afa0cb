/*
 * Serves news articles from the seeds, as lists, single records, covers and search results. The
 * list narrows by category, tags and dates, while both search routes share `search` and differ
 * only in what they show of each hit. The `lang` of the query picks the texts and the page
 * address, with English for anything but 'ID'. Nothing is changed by a request.
 */
import {
  baseOf,
  envelope,
  paged,
  refuse,
  withoutSignIn,
  type Backend,
  type Call,
} from '../backend';
import { articles, tags, type Article } from '../seeds/articles';
import { day } from '../seeds/values';
import { sendPicture } from '../send-picture';

const article = (id: string) =>
  articles.find((each) => each.id === id) ?? refuse(400, 'This article is no longer here.');

const textsOf = (each: Article, language?: string) =>
  language === 'ID'
    ? { title: each.titleID, text: each.textID.join(' ') }
    : { title: each.titleEN, text: each.textEN.join(' ') };

/**
 * The date leads the text, so `listed` can cut off the first ten characters and compare them as
 * text.
 */
const dateOf = ({ age }: Article) => day(-age).format('YYYY-MM-DD HH:mm:ss');

const pageOf = ({ id }: Article, call: Call) => {
  const language = call.query.lang === 'ID' ? 'id' : 'en';
  return `${baseOf(call)}/portal/${language}/news-article/article-detail/${id}`;
};

const record = (each: Article, call: Call) => ({
  id: each.id,
  title: textsOf(each, call.query.lang).title,
  titleEN: each.titleEN,
  titleID: each.titleID,
  publishDateStart: dateOf(each),
  viewDetailUrl: pageOf(each, call),
});

/**
 * Both languages are included, so a tag is found by either name, whatever the language of the
 * request.
 */
const tagNames = (each: Article) =>
  each.tags.flatMap((id) => [tags[id].nameEN, tags[id].nameID] as string[]);

/** Everything is news. Any other category is the name of a tag. */
const isIn = (category: string) => (each: Article) =>
  ['', 'News & Articles'].includes(category) || tagNames(each).includes(category);

function listed({ query }: Call) {
  // The defaults leave the range open: the empty text sorts before every date, and '9' after any
  // year that starts with a lower digit.
  const { category = '', order, startDate = '', endDate = '9' } = query;
  // Tag names come in one text, split at each bar. An article needs only one of them.
  const wanted = query.tags ? query.tags.split('|') : [];
  const found = articles
    .filter(isIn(category))
    .filter((each) => !wanted.length || tagNames(each).some((name) => wanted.includes(name)))
    .filter((each) => {
      const date = dateOf(each).slice(0, 10);
      return startDate <= date && date <= endDate;
    });
  // `reverse` changes its array in place, but this one was made by `filter`, so `articles` keeps
  // its order.
  return order === 'PUBLISHASC' ? found.reverse() : found;
}

/** Looks into titles, texts and tags. */
function search({ query }: Call) {
  // An empty filter, or one of blanks, finds every article, since any text contains the empty one.
  const wanted = query.filter.trim().toLowerCase();
  return articles.filter((each) => {
    const { title, text } = textsOf(each, query.lang);
    return [title, text, ...tagNames(each)].some((words) => words.toLowerCase().includes(wanted));
  });
}

/** Writes the first place where the words stand in bold. */
function marked(text: string, words: string) {
  // For 'Big News' and 'news', `at` is 4 and the end is 8, so 'News' turns bold with its own
  // capital. The text comes back unchanged if the words are not in it, as when only the title or a
  // tag matched.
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
  'GET /cms/article/:id/cover': withoutSignIn(({ params, reply }) =>
    sendPicture(reply, `sample/articles/${params.id}.png`),
  ),

  'GET /cms/searchSuggest': (call) => {
    const titles = search(call).map((each) => textsOf(each, call.query.lang).title);
    // No hits are answered with null instead of an empty list.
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
          image: `${baseOf(call)}/cms/article/${each.id}/cover`,
          publishDate: dateOf(each),
          url: pageOf(each, call),
        };
      }),
    ),
});
