import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { html, raw } from 'hono/html';
import type { Content } from '../../src/core/content/records';
import type { GeneticFilm } from '../../src/core/wallet/records';
import { notFound, routes, worldOf } from '../http';
import { content } from '../samples/content';
import { webPage } from '../webPage';
import { inLanguage, languageOf, type Wording } from '../words';

export const DORU_PAGES = '/site/doru';
const FILM = '/site/genetic-film.mp4';

type Pages = Record<string, Wording>;

/** What there is to know about the currency, by the names that the configuration gives the pages. */
export const doruPages = (): Pages =>
  content<{ doc_configs: { doru: Pages } }>('advocate/doru-pages').doc_configs.doru as Pages;

const looks = html`
  h3 { font-size: 20px; line-height: 28px; font-weight: 600; margin: 28px 0 8px }
  p { margin: 0 0 12px }
  ul { padding-left: 18px }
  li { margin-bottom: 8px }
  a { color: #2561d0 }`;

/** So often the service answers that the film is still being made. */
const WAITS = 2;

/** Pages and pictures of the wallet that are opened by their addresses alone. */
export const walletPages = routes()
  .get(`${DORU_PAGES}/:name`, (c) => {
    const text = doruPages()[c.req.param('name')];
    if (!text) throw notFound();
    const language = languageOf(c.req.query('lang'));
    return webPage(c, language, 'DORU', looks, raw(inLanguage(language, text)));
  })
  .get('/web-content/seq-nft/certificates/preview', async (c) => {
    const file = join(__dirname, '../../src/assets/images/genewallet/bg_gene_info@2x.png');
    return c.body(await readFile(file), 200, { 'Content-Type': 'image/png' });
  })
  .get('/web-content/v1/seq-nft/medium/generate-video', (c) => {
    const { ref } = c.req.query();
    const asked = worldOf(c).requests.filter(({ path, query }) => path === c.req.path && query.ref === ref).length;
    if (asked <= WAITS) return c.json({}, 202);
    // Without a server's name: the client plays films on https alone
    return c.json({ data: { url: FILM, width: 300, height: 400 } } satisfies Content<GeneticFilm>);
  })
  .get(FILM, async (c) =>
    c.body(await readFile(join(__dirname, '../samples/geneticFilm.mp4')), 200, { 'Content-Type': 'video/mp4' }),
  );
