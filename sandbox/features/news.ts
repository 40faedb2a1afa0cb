import { readFile } from 'node:fs/promises';

import { articles, type Article } from '../articles';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { day } from '../seeds';

const article = (id: string) => {
  const found = articles.find((each) => each.id === id);
  if (!found) throw new Refusal(400, undefined, 'This article is no longer here.');
  return found;
};

const record = ({ id, age, titleEN, titleID }: Article, { headers, query }: Call) => {
  const language = query.lang === 'ID' ? 'id' : 'en';
  const portal = `http://${headers.host}/prod/portal/${language}`;
  return {
    id,
    title: language === 'id' ? titleID : titleEN,
    titleEN,
    titleID,
    publishDateStart: day(-age).format('YYYY-MM-DD HH:mm:ss'),
    viewDetailUrl: `${portal}/news-article/article-detail/${id}`,
  };
};

export default (): Backend => ({
  'GET /cms/article/latest': (call) =>
    envelope(articles.slice(0, 5).map((each) => record(each, call))),
  'GET /cms/article/:id': (call) => envelope(record(article(call.params.id), call)),
  'GET /cms/article/:id/cover': withoutSignIn(async ({ params, reply }) => {
    const { id } = article(params.id);
    return reply
      .type('image/png')
      .send(await readFile(`sandbox/pictures/sample/articles/${id}.png`));
  }),
});
