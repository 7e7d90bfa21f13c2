import type { Article, ArticleFeed, Content } from '../../src/core/content/records';
import { inDays } from '../days';
import { notFound, page, routes, tell } from '../http';
import { picture } from '../pictures';
import { articles, type SampleArticle } from '../samples/articles';
import { inLanguage, type Worded, words } from '../words';

const ARTICLES_ON_A_PAGE = 4;

function articleRecord({ id, title, paragraphs, motif, colour, age }: SampleArticle): Worded<Article> {
  const html = (language: 'en' | 'vi' | 'zh') =>
    paragraphs.map((paragraph) => `<p>${inLanguage(language, paragraph)}</p>`).join('');
  return {
    id,
    title,
    created_at: inDays(-age),
    featured_image: { data: { url: picture(motif, colour) } },
    content: words(html('en'), html('vi'), html('zh')),
  };
}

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
  });
