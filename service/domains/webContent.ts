import type { Article, ArticleFeed, Content, Faq } from '../../src/core/content/records';
import { inDays } from '../days';
import { notFound, page, routes, tell } from '../http';
import { picture } from '../pictures';
import { articles, type SampleArticle } from '../samples/articles';
import { faq } from '../samples/faq';
import type { Worded } from '../words';

const ARTICLES_ON_A_PAGE = 4;

const articleRecord = ({ id, title, body, motif, colour, age }: SampleArticle): Worded<Article> => ({
  id,
  title,
  created_at: inDays(-age),
  featured_image: { data: { url: picture(motif, colour) } },
  content: body,
});

/** The public web content, reached without a token. */
export const webContent = routes()
  .get('/web-content/v1/news/articles', (c) => {
    const { results, links } = page(c, articles.map(articleRecord), ARTICLES_ON_A_PAGE);
    return c.json(tell<ArticleFeed>(c, { data: results, meta: { pagination: { links } } }));
  })
  .get('/web-content/v1/news/articles/:id', (c) => {
    const found = articles.find(({ id }) => String(id) === c.req.param('id'));
    if (!found) throw notFound();
    return c.json(tell<Content<Article>>(c, { data: articleRecord(found) }));
  })
  // The whole list: clients ask for it with a limit of 0
  .get('/web-content/v1/faq/items/', (c) => c.json(tell<Content<Faq[]>>(c, { data: faq })));
