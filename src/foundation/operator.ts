/**
 * Data of the company that operates this build: examples, to be replaced before a release.
 * Texts name an entry as [[hotline]]; an entry that reads differently in each language is a record.
 */
type Entry = string | { en: string; vi: string; zh: string };

export const operator = {
  companyName: 'Tessaron Example Co., Ltd.',
  supportEmail: 'support@example.com',
  hotline: '1900 0000',
} satisfies Record<string, Entry>;
