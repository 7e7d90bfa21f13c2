import type { Banner } from '../../src/core/shop/records';
import { banner } from '../pictures';
import type { Worded } from '../words';
import type { Motif } from './motifs';
import type { Product } from './products';

const everywhere = ['home_page', 'advocate_shop'];

const inLanguages = (motif: Motif, colour: string, english: string[], vietnamese: string[]) => ({
  images: [{ origin: banner(motif, colour, ...english) }],
  images_en: [{ origin: banner(motif, colour, ...english) }],
  images_vi: [{ origin: banner(motif, colour, ...vietnamese) }],
});

/** One opens a test, one a page of the client, one a web page; not in the order in which they show. */
export const banners = (products: Product[]): Worded<Banner>[] => [
  {
    id: 603,
    name: 'Guide to reports',
    order_number: 3,
    display_positions: everywhere,
    ...inLanguages(
      'dna',
      '193A76',
      ['Reading your report', 'A guide in five minutes'],
      ['Cách đọc báo cáo', 'Hướng dẫn trong năm phút'],
    ),
    page_link: 'https://example.com/reading-a-report',
  },
  {
    id: 601,
    name: 'Heart month',
    order_number: 1,
    display_positions: everywhere,
    ...inLanguages(
      'heartbeat',
      'D31648',
      ['Heart month', '20% off the heart test'],
      ['Tháng của trái tim', 'Giảm 20% xét nghiệm tim mạch'],
    ),
    test_category: { id: products.find(({ motif }) => motif === 'heartbeat')?.id ?? 0 },
  },
  {
    id: 602,
    name: 'Talk to us',
    order_number: 2,
    display_positions: ['home_page'],
    ...inLanguages(
      'talk',
      '299FFF',
      ['Questions?', 'Talk to a counselor'],
      ['Bạn có thắc mắc?', 'Gặp chuyên gia tư vấn'],
    ),
    router: 'ContactScreen',
    params: {},
  },
];
