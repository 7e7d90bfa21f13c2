import type { PersonId } from './persons';

/** A report whose results are kept as a file; whoever has the person and the product sees the same. */
export interface KnownReport {
  id: number;
  /** See `content`. */
  file: string;
  person: PersonId;
  product: number;
  /** Days since then. */
  issued: number;
  /** Of the file these parts alone. */
  sections?: number[];
  /** A preview, until somebody pays for it. */
  isLocked?: boolean;
}

export const knownReports: readonly KnownReport[] = [
  { id: 501, file: 'wellness/report-501-nutrition', person: 9901, product: 211, issued: 4 },
  { id: 502, file: 'cancer/report-502', person: 9901, product: 206, issued: 90 },
  { id: 503, file: 'risk/report-503-combination', person: 9902, product: 214, issued: 200 },
  { id: 504, file: 'cancer/report-504', person: 9901, product: 201, issued: 90 },
  { id: 505, file: 'cancer/report-505', person: 9903, product: 202, issued: 30 },
  { id: 506, file: 'risk/report-506-stroke', person: 9903, product: 203, issued: 30 },
  { id: 507, file: 'wellness/report-507-fitness', person: 9901, product: 212, issued: 12 },
  { id: 508, file: 'wellness/report-508-wellness-sample', person: 9908, product: 240, issued: 60 },
  { id: 513, file: 'wellness/report-501-nutrition', sections: [5014, 5015], person: 9908, product: 2, issued: 60 },
  { id: 514, file: 'wellness/report-501-nutrition', sections: [5011, 5012], person: 9908, product: 215, issued: 60 },
  { id: 515, file: 'wellness/report-501-nutrition', sections: [5016], person: 9908, product: 216, issued: 60 },
  { id: 516, file: 'wellness/report-508-wellness-sample', sections: [5084], person: 9908, product: 213, issued: 60 },
  { id: 517, file: 'wellness/report-508-wellness-sample', sections: [5085], person: 9908, product: 217, issued: 60 },
  { id: 512, file: 'cancer/report-512', person: 9904, product: 202, issued: 20 },
  { id: 521, file: 'profile/mind', person: 9901, product: 218, issued: 30 },
  { id: 522, file: 'profile/mind-kid', person: 9906, product: 224, issued: 30 },
  // From his first year; what was added to it lately is still being made in part
  { id: 523, file: 'profile/baby', person: 9906, product: 221, issued: 1290 },
  { id: 524, file: 'profile/bundle', person: 9906, product: 223, issued: 12 },
  { id: 525, file: 'profile/combo-baby-section', person: 9907, product: 221, issued: 10 },
  { id: 531, file: 'risk/report-stroke', person: 9901, product: 203, issued: 90 },
  { id: 532, file: 'risk/report-imm', person: 9901, product: 205, issued: 90 },
  { id: 533, file: 'risk/report-imm-locked', person: 9903, product: 205, issued: 30, isLocked: true },
  { id: 534, file: 'risk/report-dia', person: 9902, product: 204, issued: 60 },
  { id: 535, file: 'risk/report-adhd', person: 9906, product: 225, issued: 30 },
  { id: 536, file: 'risk/report-all', person: 9905, product: 242, issued: 20 },
  { id: 541, file: 'cancer/report-can+', person: 9902, product: 201, issued: 60 },
  { id: 542, file: 'cancer/report-can-', person: 9903, product: 201, issued: 30 },
  { id: 543, file: 'cancer/report-can-locked', person: 9904, product: 201, issued: 20, isLocked: true },
  { id: 544, file: 'cancer/report-mam+', person: 9901, product: 202, issued: 12 },
  { id: 545, file: 'cancer/report-mam-', person: 9905, product: 202, issued: 20 },
];

/** A person's issued reports, all of them or those of some products, as a sample account lists its tests. */
export const issuedReports = (person: PersonId, ...products: number[]) =>
  knownReports
    .filter((report) => report.person === person)
    .filter(({ product }) => !products.length || products.includes(product))
    .map(({ id, product, issued, isLocked }) => ({ id, product, issued, ...(isLocked && { isLocked }) }));
