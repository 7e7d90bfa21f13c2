import { Language } from '../../foundation/texts/i18n';

/** Pages of the web site, by their numbers there. */
const numbers = {
  terms: { vi: '20010', 'zh-CN': '20011', others: '20210' },
  privacy: { vi: '20001', 'zh-CN': '20002', others: '20207' },
  /** What a test can't tell. */
  disclaimer: { vi: '20302', 'zh-CN': '20303', others: '20301' },
} as const;

/** What the general page takes as its `id`. */
export function sitePage(name: keyof typeof numbers, language: string): string {
  const page = numbers[name];
  return language === Language.VN || language === Language.CN ? page[language] : page.others;
}
