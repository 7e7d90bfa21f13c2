import type { Banner } from '../../src/core/shop/records';
import { banner, shelf } from '../pictures';
import { together, type Worded, type Wording, words } from '../words';
import type { Motif } from './motifs';
import type { Product } from './products';

/** Where banners stand, each place with a shape of its own. */
const shapes = { home_page: banner, advocate_shop: shelf };
type Position = keyof typeof shapes;

const everywhere: Position[] = ['home_page', 'advocate_shop'];

const sayingAt =
  (position: Position) =>
  (motif: Motif, colour: string, ...lines: Wording[]) => {
    const picture = shapes[position](motif, colour, ...lines);
    return {
      // What the picture says, for whoever can't see it
      name: together(lines, (told) => told.join(' ')),
      images: [{ origin: picture }],
      images_en: [{ origin: picture.en }],
      images_vi: [{ origin: picture.vi }],
    };
  };

/** One opens a test, one a page of the client, one a web page; not in the order in which they show. */
const all = (products: Product[], saying: ReturnType<typeof sayingAt>): Worded<Banner>[] => [
  {
    id: 603,
    order_number: 3,
    display_positions: everywhere,
    ...saying(
      'dna',
      '193A76',
      words('Reading your report', 'Cách đọc báo cáo', '如何阅读报告'),
      words('A guide in five minutes', 'Hướng dẫn trong năm phút', '五分钟指南'),
    ),
    page_link: 'https://example.com/reading-a-report',
  },
  {
    id: 601,
    order_number: 1,
    display_positions: everywhere,
    ...saying(
      'heartbeat',
      'D31648',
      words('Heart month', 'Tháng của trái tim', '心脏健康月'),
      words('20% off the heart test', 'Giảm 20% xét nghiệm tim mạch', '心脑血管检测八折'),
    ),
    test_category: { id: products.find(({ motif }) => motif === 'heartbeat')?.id ?? 0 },
  },
  {
    id: 602,
    order_number: 2,
    display_positions: ['home_page'],
    ...saying(
      'talk',
      '299FFF',
      words('Questions?', 'Bạn có thắc mắc?', '有疑问？'),
      words('Talk to a counselor', 'Gặp chuyên gia tư vấn', '咨询专家为您解答'),
    ),
    router: 'ContactScreen',
    params: {},
  },
];

export const banners = (products: Product[], position: Position): Worded<Banner>[] =>
  all(products, sayingAt(position)).filter(({ display_positions }) => display_positions?.includes(position));
