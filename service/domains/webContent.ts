/*
 * Serves articles, reading guides, the user manual and the FAQ from sample content. Records are
 * built or read for the request, then passed through `tell`, which settles the language and
 * completes picture addresses. Lists and single records share the same sources, so an id from a
 * list can be opened by itself.
 */
import type { Article, ArticleFeed, Content, Faq, UserManualCategory } from '../../src/core/content/records';
import type { ReadingGuide } from '../../src/core/reports/records';
import { inDays } from '../days';
import { page, routes, tell, withId } from '../http';
import { picture } from '../pictures';
import { articles, type SampleArticle } from '../samples/articles';
import { content } from '../samples/content';
import { faq } from '../samples/faq';
import type { Worded } from '../words';

/**
 * Handed to `page` as a fixed size, so `page_size` in the query is ignored: page 2 holds the fifth
 * to the eighth article.
 */
const ARTICLES_ON_A_PAGE = 4;

/**
 * The date is worked out from the article's age whenever a record is built, not stored with the
 * sample.
 */
const articleRecord = ({ id, title, body, motif, colour, age }: SampleArticle): Worded<Article> => ({
  id,
  title,
  created_at: inDays(-age),
  featured_image: { data: { url: picture(motif, colour) } },
  content: body,
});

const guides = () => content<(ReadingGuide & { service_ids?: number[] })[]>('wellness/reading-guides');

/** The public web content, reached without a token. */
export const webContent = routes()
  .get('/web-content/v1/news/articles', (c) => {
    // The feed nests its links under `meta.pagination`, unlike the pages of other lists, so the
    // result of `page` is taken apart and rebuilt.
    const { results, links } = page(c, articles.map(articleRecord), ARTICLES_ON_A_PAGE);
    return c.json(tell<ArticleFeed>(c, { data: results, meta: { pagination: { links } } }));
  })
  .get('/web-content/v1/news/articles/:id', (c) =>
    c.json(tell<Content<Article>>(c, { data: articleRecord(withId(articles, c.req.param('id'))) })),
  )
  .get('/web-content/v1/report-reading-guides/report-reading-guides/', (c) => {
    // "3,7" becomes [3, 7]. Without the parameter the empty text splits into one empty part, which
    // Number turns into 0, so the list is [0] rather than empty.
    const products = (c.req.query('service_ids') ?? '').split(',').map(Number);
    // Guides without `service_ids` are left out, as the optional call yields undefined.
    const found = guides().filter(({ service_ids }) => service_ids?.some((id) => products.includes(id)));
    // The list tells which ones there are, each by itself what is in it
    return c.json(tell<Content<ReadingGuide[]>>(c, { data: found.map(({ topics: _, ...guide }) => guide) }));
  })
  .get('/web-content/v1/report-reading-guides/report-reading-guides/:id', (c) =>
    c.json(tell<Content<ReadingGuide>>(c, { data: withId(guides(), c.req.param('id')) })),
  )
  .get('/web-content/v1/user-manual/categories', (c) =>
    c.json(tell<Content<UserManualCategory[]>>(c, content<Content<UserManualCategory[]>>('advocate/user-guide'))),
  )
  // The whole list: clients ask for it with a limit of 0
  .get('/web-content/v1/faq/items/', (c) => c.json(tell<Content<Faq[]>>(c, { data: faq })));
