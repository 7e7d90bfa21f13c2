/**
 * Data of the company that operates this build: examples, to be replaced before a release.
 * Texts name an entry as [[hotline]]; an entry that reads differently in each language is a record.
 */
type Entry = string | { en: string; vi: string; zh: string };

const exampleBranch = { en: 'Example Branch', vi: 'Chi nhánh Ví Dụ', zh: '示例分行' };

export const operator = {
  companyName: 'Tessaron Example Co., Ltd.',
  website: 'https://example.com',
  supportEmail: 'support@example.com',
  /** Ten digits; blanks of this kind keep them on one line. */
  hotline: '1900\u00a0000\u00a0000',
  taxNumber: '0000000000',
  iosStoreLink: 'https://example.com/ios',
  androidStoreLink: 'https://example.com/android',
  messengerPage: 'https://example.com/messenger',
  facebookPage: 'https://example.com/facebook',
  zaloAccount: 'https://example.com/zalo',
  /** The app's entry on the government's portal for online sales. */
  salesNotice: 'https://example.com/sales-notice',
  retailPartnerWebsite: 'www.example.com',
  officeHours: '8:30 – 17:30',
  hoChiMinhOffice: {
    en: '1 Example Street, Example Ward, Ho Chi Minh City, Vietnam',
    vi: 'Số 1 đường Ví Dụ, phường Ví Dụ, TP. Hồ Chí Minh',
    zh: '越南胡志明市示例坊示例街 1 号',
  },
  hanoiOffice: {
    en: '2 Example Street, Example Ward, Hanoi, Vietnam',
    vi: 'Số 2 đường Ví Dụ, phường Ví Dụ, Hà Nội',
    zh: '越南河内市示例坊示例街 2 号',
  },
  singaporeOffice: '3 Example Road, Singapore 000000',
  usOffice: '4 Example Avenue, Example City, CA 00000, USA',
  vietcombankAccount: '0000000001',
  rivoruvAccount: '0000000002',
  vozAccount: '0000000004',
  /** Where customers of VOZ make their transfers. */
  vozInternetBanking: 'https://example.com/voz-banking',
  /** Where card payments arrive. */
  cardPaymentsAccount: '0000000003',
  vietcombankBranch: exampleBranch,
  vozBranch: exampleBranch,
  acbBranch: exampleBranch,
  abbBranch: exampleBranch,
  msbBranch: exampleBranch,
  rivoruvBranch: exampleBranch,
} satisfies Record<string, Entry>;
